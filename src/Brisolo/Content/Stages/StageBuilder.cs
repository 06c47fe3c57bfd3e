namespace Brisolo.Content;

/// <summary>Turns a layout into scene objects: "Scenery" with a child for each section, and the floor to walk on.</summary>
public static class StageBuilder
{
    const float FloorThickness = 0.1f;
    const float ZoneHeight = 3;

    public static void Build(StageLayout layout, SceneObject stage)
    {
        var scenery = new SceneObject("Scenery", stage);
        foreach (Section section in layout.Scenery)
            section.Build(new Scenery(new SceneObject(section.Name, scenery, section.IsShown), layout.Theme));

        var surface = stage.Add<NavSurface>();
        foreach (WalkArea area in layout.Walkable)
        {
            (Vector3 middle, Vector3 size) = area.BoxTo(-FloorThickness);
            surface.AddFloor(middle, size, "Walkable");
        }

        for (int i = 0; i < layout.Zones.Length; i++)
            BuildZone((Zone)i, layout.Zones[i], stage);
    }

    /// <summary>Puts up what can be built and used. The stage is still switched off.</summary>
    public static void Furnish(StageLayout layout, Stage stage, int stageId)
    {
        stage.firstPosition = layout.FirstPosition.Position;
        layout.Furnish(new Furnisher(layout, stage.Object, stageId), stage);
    }

    /// <summary>Where the zone's music plays and its guests are heard.</summary>
    static void BuildZone(Zone zone, WalkArea area, SceneObject stage)
    {
        var place = new SceneObject(zone.ToString(), stage);
        place.Add<BoxVolume>(room => (room.Center, room.Size) = area.BoxTo(ZoneHeight));
        place.Add<BGMArea>(music => music.Zone = zone);
        place.Add<AmbientArea>(guests => guests.Zone = zone);
    }
}
