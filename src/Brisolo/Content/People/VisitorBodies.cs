/*
 * Teaches the pools to build the visitors and the trouble circle, and draws the models these need.
 * Define registers the models and hands each pool key its builder; a builder puts together a body,
 * hangs signs, props and order circle on it, and returns its root object. The rider and the
 * streamer start from Guests.Build, while the estate agent is assembled here piece by piece.
 * AddCircle serves both the order circles and the troublemaker's, so they share one mesh.
 */
namespace Brisolo.Content;

/// <summary>The rider, the streamer and the estate agent as the pools make them, and the circle around a troublemaker.</summary>
static class VisitorBodies
{
    const float OrderReach = 0.95f;     // metres, short of the counter's money; at a table it must reach past the chairs
    const float TableReach = 1.6f;
    const float AgentSpeed = 6;         // metres a second: the player is waiting

    static readonly Vector3 OverTiles = new(0, 0.02f, 0);
    static readonly Vector3 TrayPlace = new(0, 0.8f, 0.78f);

    internal static void Define()
    {
        // Sixteen dashes make a circle of radius 1: each is centred 0.94 out and 0.11 deep, so it
        // ends at 0.995. AddCircle relies on this when it uses a radius as the scale.
        Models.Add("StandCircle", static shape => shape.Paint(Palette.Blue).Around(16, static dash => dash
            .Box(new Vector3(0, 0, 0.94f), new Vector3(0.26f, 0.025f, 0.11f), 0.012f)));
        Models.Add("PartyTray", static shape => shape
            .Paint(Palette.Red).Box(new Vector3(0, -0.07f, 0), new Vector3(1.02f, 0.06f, 1.02f), 0.025f)
            .Paint(Palette.Coral).Box(new Vector3(0, -0.035f, 0), new Vector3(0.9f, 0.03f, 0.9f), 0.01f)
            .Paint(Palette.White).Cylinder(new Vector3(0, -0.03f, 0), 0.41f, 0.03f, 0.01f));
        Models.Add("Folder", static shape => shape
            .Paint(Palette.DarkWood).Box(default, new Vector3(0.42f, 0.04f, 0.32f), 0.015f)
            .Paint(Palette.White).Box(new Vector3(0, 0.03f, 0), new Vector3(0.34f, 0.02f, 0.26f), 0.005f));
        PoolTemplate.Define(OrderCustomerType.DeliveryCustomer, Rider);
        PoolTemplate.Define(OrderCustomerType.TableCustomer, Streamer);
        PoolTemplate.Define(DirectionCharacterType.EstateAgent, EstateAgent);
        // The radius is read from Trouble, so the drawn circle follows that distance when it is
        // changed.
        PoolTemplate.Define(
            SinglePoolType.TroubleCircle, static parent => AddCircle(new SceneObject("TroubleCircle", parent), Trouble.TroublePlayerCheckDistance));
    }

    static SceneObject Rider(SceneObject? parent)
    {
        SceneObject body = Guests.Build<DeliveryCustomer>("Rider", parent, Visitors.Rider);
        // Works because Guests.Build puts the component of its type argument on the body.
        DeliveryCustomer rider = body.Get<DeliveryCustomer>()!;
        rider.PhoneOrder = AddOrder(body, OrderReach);
        rider.Tray = Models.AddTo(body, "PartyTray", isShown: false);
        // Tray and platter are placed separately at the same spot; move one without the other and
        // they come apart.
        rider.Tray.LocalPosition = TrayPlace;
        rider.Platter = new Platter(body, TrayPlace);
        return body;
    }

    static SceneObject Streamer(SceneObject? parent)
    {
        SceneObject body = Guests.Build<TableCustomer>("Streamer", parent, Visitors.Streamer);
        TableCustomer streamer = body.Get<TableCustomer>()!;
        // The wider reach, 1.6 against the rider's 0.95, applies to the circle on the floor and to
        // the volume alike.
        streamer.PhoneOrder = AddOrder(body, TableReach);
        streamer.PS_Talk = Guests.AddMood(body, "TalkDish", Guests.OverHead);
        streamer.PS_Like = Guests.AddMood(body, "LikeEffect", Guests.OverHead);
        streamer.PS_UnLike = Guests.AddMood(body, "UnLikeEffect", Guests.OverHead);
        streamer.GO_live = body.AddWorldCanvas("Live", new Vector3(0, 2.4f, 0));
        streamer.GO_live.Add<LookAtTheCamera>();
        streamer.GO_live.AddPicture("Sign", "IconLive", 84);
        return body;
    }

    static SceneObject EstateAgent(SceneObject? parent)
    {
        // No guest component here: he gets his own feet, his own volume and a DirectionCharacter.
        var body = new SceneObject("EstateAgent", parent);
        // The masks are joined, so he may walk where the cook goes as well as where guests go.
        body.Add<NavAgent>(static feet => (feet.AreaMask, feet.Speed) = (StageBuilder.CookAreas | StageBuilder.GuestAreas, AgentSpeed));
        body.Add<BallVolume>(static room => (room.Radius, room.IsBody) = (0.3f, true));
        SceneObject folder = Models.AddTo(body, "Folder");
        folder.LocalPosition = People.HandsAhead;
        People.Add(body, Visitors.EstateAgent).Holds = folder;
        return body.Add<DirectionCharacter>().Object;
    }

    /// <summary>
    /// One reach sets both the circle that is drawn and the volume around it, so the player sees
    /// the true size. The object starts switched off and has to be activated before an order can be
    /// taken.
    /// </summary>
    static PhoneOrder AddOrder(SceneObject body, float reach)
    {
        SceneObject floor = AddCircle(new SceneObject("PhoneOrder", body, active: false), reach);
        floor.Add<BallVolume>(room => room.Radius = reach);
        return floor.Add<PhoneOrder>();
    }

    /// <summary>
    /// Returns the floor object and not the circle, so that callers can go on adding components to
    /// the root.
    /// </summary>
    static SceneObject AddCircle(SceneObject floor, float radius)
    {
        // Only width and depth are scaled: a radius of 1.6 gives a circle 1.6 metres out whose
        // dashes are no thicker than before.
        SceneObject circle = Models.AddTo(floor, "StandCircle");
        (circle.LocalPosition, circle.LocalScale) = (OverTiles, new Vector3(radius, 1, radius));
        circle.Get<ModelView>()!.CastsShadow = false;
        return floor;
    }
}
