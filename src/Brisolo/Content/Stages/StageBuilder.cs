namespace Brisolo.Content;

/// <summary>Turns a layout into scene objects: "Scenery" with a child for each section, the floor, and "Stations".</summary>
public static class StageBuilder
{
    const string Walkable = "Walkable";
    const string ForCook = "ForCook";
    const string Street = "Street";
    const float FloorThickness = 0.1f;
    const float ZoneHeight = 3;

    /// <summary>The navigation areas to which workers and robots keep.</summary>
    public static uint CommonAreas => Navigation.AreaBit(Walkable);

    /// <summary>The same for customers, who leave by the street.</summary>
    public static uint GuestAreas => CommonAreas | Navigation.AreaBit(Street);

    /// <summary>The navigation areas on which the cook may walk.</summary>
    public static uint CookAreas => CommonAreas | Navigation.AreaBit(ForCook);

    /// <summary>The restaurant with that id, still without its cook. It is switched off: nothing may wake before <see cref="Stage.Init"/>.</summary>
    public static Stage Build(int stageId)
    {
        StageLayout layout = StageLayouts.Of(stageId);
        Moods.TalkOfDishIn(stageId);
        Stage stage = new SceneObject(StageLayouts.NameOf(stageId), active: false).Add<Stage>();
        BuildGrounds(layout, stage.Object);
        BuildStations(layout, stage, stageId);
        BuildStructures(stage);
        WorkerBodies.AddAll(layout, stage, stageId);
        StaffBodies.AddAll(layout, stage, stageId);

        var things = new ThingFinder(stage.Object);
        stage.StageFlows = new GoalWriter(things).Write(layout.Wishes);
        stage.Guide = layout.Guide(things);
        stage.firstPosition = layout.FirstPosition.Position;
        stage.directionStartPosition = layout.GuestExit.Position;
        stage.StreetEnd = layout.StreetEnd.Position;
        stage.stageDecoObject = stage.Object.Find("Scenery/Decoration");
        stage.DoorDirectionType = layout.DoorDirection;
        stage.customerType.Add(CustomerType.Customer);
        stage.customerVIPType.Add(CustomerVIPType.VIPCustomer);
        stage.driveCarType.AddRange(layout.Theme.Cars);
        stage.driveCarVIPType.AddRange([CarVIPType.CarVIP01, CarVIPType.CarVIP02]);
        stage.customerVIPRate = stage.driveCarVIPRate = layout.VipPercent;
        return stage;
    }

    /// <summary>Scenery, floor and zones: all but the stations.</summary>
    public static void BuildGrounds(StageLayout layout, SceneObject stage)
    {
        var scenery = new SceneObject("Scenery", stage);
        foreach (Section section in layout.Scenery)
            section.Build(new Scenery(new SceneObject(section.Name, scenery, section.IsShown), layout.Theme));

        var surface = stage.Add<NavSurface>();
        AddFloors(surface, layout.Walkable, Walkable);
        AddFloors(surface, layout.ForCook, ForCook);
        AddFloors(surface, layout.ForGuests, Street);

        for (int i = 0; i < layout.Zones.Length; i++)
            BuildZone((Zone)i, layout.Zones[i], stage);
    }

    static void BuildStations(StageLayout layout, Stage stage, int stageId)
    {
        _ = new SceneObject("Stations", stage.Object);
        stage.StageObjects.AddRange(layout.Zones.Select(_ => new StageObjects()));
        GiftBuilder.BeginLists(stage, layout.Zones.Length);
        foreach (StationPlan station in layout.Stations)
            StationBuilders.Of(station).Build(new Site(layout, station, stage, stageId));

        foreach (PaidArea pad in stage.Object.GetAllInChildren<PaidArea>(includeHidden: true))
            PadBuilder.FaceScreen(pad, layout.Turn);
        foreach (FloorGift gift in stage.Object.GetAllInChildren<FloorGift>(includeHidden: true))
            PadBuilder.ReachTag(gift.Object.Get<BoxVolume>()!, layout.Turn, GiftBuilder.TagScale);
    }

    /// <summary>Each thing in the section "Structures" is hidden until a star level brings it, in their order.</summary>
    static void BuildStructures(Stage stage)
    {
        if (stage.Object.Find("Scenery/Structures") is not { } section)
            return;
        Structure[] structures = [.. section.Children.Select(static thing => thing.Add<Structure>())];
        Array.ForEach(structures, static structure => structure.Object.Active = false);
        stage.StructuralController = section.Add<StructuralController>(controller => controller._structures = structures);
    }

    static void AddFloors(NavSurface surface, WalkArea[] floors, string area)
    {
        foreach (WalkArea floor in floors)
        {
            (Vector3 middle, Vector3 size) = floor.BoxTo(-FloorThickness);
            surface.AddFloor(middle, size, area);
        }
    }

    /// <summary>Where the zone's music plays and its customers are heard.</summary>
    static void BuildZone(Zone zone, WalkArea area, SceneObject stage)
    {
        var place = new SceneObject(zone.ToString(), stage);
        place.Add<BoxVolume>(room => (room.Center, room.Size) = area.BoxTo(ZoneHeight));
        place.Add<BGMArea>(music => music.Zone = zone);
        place.Add<AmbientArea>(guests => guests.Zone = zone);
    }
}
