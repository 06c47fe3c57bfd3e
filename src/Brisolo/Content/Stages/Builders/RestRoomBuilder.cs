/*
 * Sets up a rest room and appends its pad to the stage's restRoomArea. The pad's callback makes
 * the room, gives it a RestRoom with pile, hidden mess and queue, and then has AddToilet fit out
 * each stall. A stall gets a cleaning point, a seat with its hidden mess, and a door from AddDoor.
 * Seats hang from the room's object, doors from its look.
 */
namespace Brisolo.Content;

/// <summary>The rest room, with three stalls. Only their customers go in; the cook cleans from the doorway.</summary>
sealed class RestRoomBuilder : StationBuilder
{
    const float Doorstep = RestRooms.Front + 0.6f;      // metres before the room's middle
    const float LineFront = 3;

    /// <summary>
    /// Centred on the door line, this reaches 0.6 to either side, in front just as far as Doorstep.
    /// </summary>
    static readonly Vector3 Doorway = new(0.4f, 1, 1.2f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(5, 2.2f) { Pile = new(-2, 3) };

    public override void Build(Site site) => site.Stage.restRoomArea = [.. site.Stage.restRoomArea, site.AddPad<RestRoomArea>(pad =>
    {
        SceneObject thing = RoomBuilder.Single(pad.Object, site);
        RestRoom room = pad.restroom = thing.Add<RestRoom>(stalls => stalls.moneyArea = site.AddPile(thing));
        room.Mess = new SceneObject(site.Name + "Mess", thing, active: false);
        room.Line.Path = ServicePointBuilder.LineBefore(site.Plan, LineFront);
        for (int stall = 0; stall < RestRooms.Stalls; stall++)
            AddToilet(room, AppearLook.Of(thing)!.Object, stall, site.Layout.Theme);
        return thing;
    })];

    static void AddToilet(RestRoom room, SceneObject look, int stall, Theme theme)
    {
        Vector3 seat = RestRooms.SeatOf(stall);
        // The first point keeps the stall's X but moves out to Doorstep, so the cook need not
        // enter; the second stays at the seat, 0.9 up.
        room.AddPoint<RestRoomTrashBox>("Toilet", seat with { Z = Doorstep }, seat with { Y = 0.9f }, "IconBroom", toilet =>
        {
            toilet.fixture = new SceneObject("Seat", room.Object) { LocalPosition = seat };
            toilet.dirtyToilet = Models.AddTo(toilet.fixture, "ToiletMess", isShown: false);
            toilet.toiletDoor = AddDoor(look, seat with { Z = RestRooms.Front }, stall, theme);
        });
    }

    static ToiletDoor AddDoor(SceneObject look, Vector3 place, int stall, Theme theme)
    {
        var frame = new SceneObject("Doorway", look) { LocalPosition = place };
        frame.Add<BoxVolume>(way => (way.Center, way.Size) = (new Vector3(0, Doorway.Y / 2, 0), Doorway));
        // Half a door's width aside, so that the door turns about its edge and not its middle. The
        // lock sign hangs here too and moves along with it.
        var hinge = new SceneObject("StallDoor", frame) { LocalPosition = new Vector3(RestRooms.DoorWidth / 2, 0, 0) };
        return frame.Add<ToiletDoor>(door =>
        {
            door.doorAnimator = DoorLook.Stall(RestRooms.DoorOf(stall)).AddTo(hinge, theme);
            door.lockSign = Models.AddTo(hinge, "StallLock", isShown: false);
        });
    }
}
