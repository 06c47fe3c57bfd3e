namespace Brisolo.Content;

/// <summary>
/// A counter. Guests queue at its front. Behind it the cook puts his food down, and sells from the sell point beside
/// the register.
/// </summary>
sealed class CounterBuilder : StationBuilder
{
    const float Top = 0.95f;                // metres
    static readonly Vector3 Body = new(3.2f, Top, 0.9f);

    static readonly Vector3 Register = new(1, 0, -0.95f);
    static readonly Vector3 SellPoint = new(1, 0, -1.35f);     // far enough back to be seen over the counter
    static readonly Vector3 SellPointReach = new(0.9f, 1, 0.9f);
    static readonly Vector3 Behind = new(0, 0.5f, -0.95f);
    static readonly Vector3 BehindReach = new(3.2f, 1, 1);

    /// <summary>Where the foods stand, the first in the middle.</summary>
    static readonly float[] Foods = [0, -0.6f, -1.2f];

    public override StationPlaces PlacesOf(StationPlan plan) => new(Body.X, Body.Z)
    {
        UpgradePad = new(2.5f, 0, 0),
        Pile = new(-3.1f, 0.6f, 0, 1.2f, 1.2f),
        QueueFront = new(0, 0, 1.2f),

        // His order hangs over him: he stands beside the counter on the screen, never below it.
        RiderSpot = new(plan.Facing == Looking.DownLeft ? 3.1f : -2.3f, 2.4f),
    };

    public override void Build(Site site) => site.AddSlot<CounterNode>(slot =>
    {
        slot.counterData = new CounterData(site.Key) { EmploySprites = Hires, UpgradeSprites = Gains("IconSpeed") };
        slot.counter = AddCounter(slot.Object, site.Name, site.Plan.Queue, site.Layout);
        slot.createObject = slot.counter.Object;
        slot.counter.moneyArea = site.AddPile(slot.createObject);
        if (site.IsEvent)
            StallWings.AddTo(slot.counter._appearanceChanger, Body, slot.counter.gradeObjects, slot.counter.counterStorage, slot.counter.moneyArea);
        if (site.Stage.deliveryCustomerDestination.Count == (int)site.Zone)
            site.Stage.deliveryCustomerDestination.Add(site.Plan.OnStage(site.Plan.Places.RiderSpot!.Value).Position);
    });

    /// <summary>The counter's parts bear its name: "Counter1" has a "Counter1Storage".</summary>
    static Counter AddCounter(SceneObject parent, string name, Vector3[] queue, StageLayout layout)
    {
        var thing = new SceneObject(name, parent, active: false);
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, Top / 2, 0), Body));
        thing.Add<BoxVolume>(spot => (spot.Center, spot.Size) = (SellPoint with { Y = 0.5f }, SellPointReach));
        SceneObject look = AppearLook.AddTo(thing);
        AppearanceChanger looks = thing.Add<AppearanceChanger>();
        looks._foodParents = [.. Foods.Select((x, food) => new SceneObject($"Food{food + 1}", thing) { LocalPosition = new Vector3(x, Top, 0) })];
        return thing.Add<Counter>(counter =>
        {
            counter._appearanceChanger = looks;
            counter.gradeObjects = Counters.Looks.AddTo(look, layout.Theme);
            (counter.sellBoard, counter.sellBoardAnimator) = PostBuilder.AddBoard(thing, name + "SellPoint", SellPoint);
            (counter.workerObject, counter.workerAnimator) = PostBuilder.AddWorker(layout.Theme, thing, name + "Cashier", Register);
            counter.counterStorage = PostBuilder.AddFloor<StorageZone>(thing, name + "Storage", Behind, BehindReach);
            counter.storageGuideObject = StorageMarkerBuilder.AddTo(looks._foodParents[0]);
            counter.customerOutPoint = layout.GuestExit.Position;
            counter.Line.Path = queue;
        });
    }
}
