namespace Brisolo.Content;

/// <summary>The front door. Its pad lies outside and is on offer from the start; the scenery "DoorClosed" blocks the house until then.</summary>
sealed class DoorBuilder : StationBuilder
{
    /// <summary>Scenery of a door whose gateway comes only after the opening.</summary>
    internal const string LowPosts = "GatewayClosed", LateGateway = "GatewayOpen";

    const float PadDistance = 1.8f;         // metres
    static readonly Vector3 Doorway = new(Doors.Width, 1, 2);
    static readonly Vector3 BeforeLeaves = new(0, 0, 0.1f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(Doors.Width, 0.4f) { Pad = new(0, PadDistance, 0, 2, 2) };

    public override void Build(Site site) => site.InZone.doorCreateAreas.Add(site.AddPad<DoorCreateArea>(pad =>
    {
        pad.Object.Active = true;
        var door = new SceneObject(site.Name, pad.Object, active: false) { LocalPosition = new Vector3(0, 0, -PadDistance) };
        door.Add<BoxVolume>(way => (way.Center, way.Size) = (new Vector3(0, Doorway.Y / 2, 0), Doorway));
        SceneObject look = AppearLook.AddTo(door);
        var leaves = new SceneObject("Leaves", look);
        door.Add<Door>(swing => swing.doorAnimator = DoorLook.Front.AddTo(leaves, site.Layout.Theme));
        pad._ribon = Models.AddTo(door, "Ribbon");
        (pad._ribon.Active, pad._ribon.LocalPosition) = (false, BeforeLeaves);
        SeasonThings.AddBeside(door, aside: (Doors.Width / 2) + 0.8f, ahead: 0.9f);
        pad.block = site.Section("DoorClosed");
        pad.block.Active = !site.Plan.StandsFromStart;
        if (site.Layout.Scenery.Any(static section => section.Name == LateGateway))
            (pad.lowPosts, pad.lateGateway) = (site.Section(LowPosts), site.Section(LateGateway));
        return pad.door = door;
    }));
}
