namespace Brisolo.Content;

/// <summary>
/// A counter. Customers queue at its front. Behind it the cook puts his food down, and sells from the sell point,
/// beside which the cashier will stand at the register.
/// </summary>
sealed class CounterBuilder : StationBuilder
{
    const float Top = 0.95f;                // metres
    static readonly Vector3 Body = new(3.2f, Top, 0.9f);

    static readonly Vector3 Cashier = new(1.35f, 0, -1.05f);
    static readonly Vector3 SellPoint = new(0.3f, 0, -1.3f);     // far enough back to be seen over the counter
    static readonly Vector3 SellPointReach = new(0.9f, 1, 0.9f);
    static readonly Vector3 Behind = new(0, 0.5f, -0.95f);
    static readonly Vector3 BehindReach = new(3.2f, 1, 1);

    /// <summary>Where the foods stand, the first in the middle.</summary>
    static readonly float[] Foods = [0, -0.6f, -1.2f];

    public override StationPlaces PlacesOf(StationPlan plan) => new(Body.X, Body.Z)
    {
        UpgradePad = new(2.35f * SideOf(plan), 0, 0.45f),
        Pile = new(-3.1f * SideOf(plan), 0.6f, 0, 1.2f, 1.2f),

        // An order hangs over who wants it. From here it covers neither food nor register.
        QueueFront = new(-0.45f * SideOf(plan), 0, 1.2f),
        RiderSpot = new(-2.3f * SideOf(plan), 2.5f),
    };

    static int SideOf(StationPlan plan) => plan.IsMirrored ? -1 : 1;

    public override void Build(Site site) => site.AddSlot<CounterNode>(slot =>
    {
        slot.counterData = new CounterData(site.Key) { EmploySprites = Hires, UpgradeSprites = Gains("IconSpeed") };
        slot.counter = AddCounter(slot.Object, site.Plan, site.Layout);
        slot.createObject = slot.counter.Object;
        slot.counter.moneyArea = site.AddPile(slot.createObject);
        if (site.IsEvent)
            StallWings.AddTo(slot.counter._appearanceChanger, Body, slot.counter.gradeObjects, slot.counter.counterStorage, slot.counter.moneyArea);
        if (site.Stage.deliveryCustomerDestination.Count == (int)site.Zone)
            site.Stage.deliveryCustomerDestination.Add(site.Plan.OnStage(site.Plan.Places.RiderSpot!.Value).Position);
    });

    /// <summary>The counter's parts bear its name: "Counter1" has a "Counter1Storage".</summary>
    static Counter AddCounter(SceneObject parent, StationPlan plan, StageLayout layout)
    {
        string name = plan.Name;
        var side = new Vector3(SideOf(plan), 1, 1);
        SceneObject thing = PostBuilder.AddStation(parent, name, Body, SellPoint * side, out SceneObject look, SellPointReach);
        AppearanceChanger looks = thing.Add<AppearanceChanger>();
        looks._foodParents = [.. Foods.Select((x, food) => new SceneObject($"Food{food + 1}", thing) { LocalPosition = new Vector3(x, Top, 0) * side })];
        return thing.Add<Counter>(counter =>
        {
            counter._appearanceChanger = looks;
            counter.gradeObjects = (plan.IsMirrored ? Counters.MirroredLooks : Counters.Looks).AddTo(look, layout.Theme);
            (counter.sellBoard, counter.sellBoardAnimator) = PostBuilder.AddBoard(thing, name + "SellPoint", SellPoint * side);
            (counter.workerObject, counter.workerAnimator) = PostBuilder.AddWorker(layout.Theme, thing, name + "Cashier", Cashier * side);
            counter.counterStorage = PostBuilder.AddFloor<StorageZone>(thing, name + "Storage", Behind, BehindReach);
            counter.storageGuideObject = StorageMarkerBuilder.AddTo(looks._foodParents[0]);
            counter.customerOutPoint = layout.GuestExit.Position;
            counter.Line.Path = plan.Queue;
        });
    }
}
