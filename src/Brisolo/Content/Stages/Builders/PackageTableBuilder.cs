/*
 * Sets up a packing station in a slot: post, packer, a zone for incoming food, a zone for finished
 * boxes, and the places on the table top where things lie. PlacesOf gives the plan the footprint,
 * pad and button. Build makes the station first, because the rest hangs from it, and AddPlaces
 * then fills in the spots for food, tray and boxes. On event sites StallWings is added last, from
 * parts set before it.
 */
namespace Brisolo.Content;

/// <summary>The table where boxes are packed. The cook works along its front: food goes in at one end, boxes come out at the other.</summary>
sealed class PackageTableBuilder : StationBuilder
{
    const float Top = Benches.Height;
    static readonly Vector3 Body = new(3.2f, 1, 1);
    static readonly Vector3 Post = new(-0.45f, 0, 1.15f);
    static readonly Vector3 Packer = new(0.45f, 0, 1.1f);
    static readonly Vector3 Tray = new(0.05f, Top, 0);
    static readonly Vector3 Boxes = new(1.15f, Top + 0.03f, 0);
    /// <summary>
    /// The order counts: the first place also carries the storage guide.
    /// </summary>
    static readonly Vector3[] Foods = [new(-0.72f, Top, -0.18f), new(-1.3f, Top, -0.18f), new(-1, Top, 0.28f)];

    // Food can be put down from the post, too. Boxes are not taken from there: full hands pack nothing.
    static readonly Vector3 Storage = new(-0.75f, 0.5f, 1);
    /// <summary>
    /// Spans X from -1.6, the table's end, to 0.1, which takes in Post at -0.45.
    /// </summary>
    static readonly Vector3 StorageReach = new(1.7f, 1, 0.9f);

    // Past the end of the table the player still sees the cook behind the boxes.
    static readonly Vector3 Pickup = new(1.55f, 0.5f, 1);
    /// <summary>
    /// Spans X from 1.05 to 2.05, that is 0.45 past the table's end. It must stay clear of Post,
    /// and of the storage zone that ends at 0.1.
    /// </summary>
    static readonly Vector3 PickupReach = new(1, 1, 0.9f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(Body.X, Body.Z) { UpgradePad = new(0, 0, 2.9f), LookButton = new(0, 0, 0.7f) };

    public override void Build(Site site) => site.AddSlot<PackageTableNode>(slot =>
    {
        SceneObject thing = slot.createObject = PostBuilder.AddStation(slot.Object, site.Name, Body, Post, out SceneObject look);
        slot.packageTableData = new PackageTableData(site.Key) { EmploySprites = Hires, UpgradeSprites = Gains("IconSpeed", "IconCapacity") };
        slot.packageTable = thing.Add<PackageTable>(table =>
        {
            table.gradeObjects = PackingTables.Looks.AddTo(look, site.Layout.Theme);
            (table.sellBoard, table.sellBoardAnimator) = PostBuilder.AddBoard(thing, site.Name + "Post", Post);
            (table.workerObject, table.workerAnimator) = PostBuilder.AddWorker(site.Layout.Theme, thing, site.Name + "Packer", Packer, 180);
            table.packageTableStorage = PostBuilder.AddFloor<StorageZone>(thing, site.Name + "Storage", Storage, StorageReach);
            table.packageTablePickup = PostBuilder.AddFloor<PickupZone>(thing, site.Name + "Pickup", Pickup, PickupReach);
            // Creates _appearanceChanger, which the event branch below passes on, so it cannot
            // move after that.
            AddPlaces(table, thing);
            if (site.IsEvent)
                StallWings.AddTo(table._appearanceChanger, Body with { Y = Top }, table.gradeObjects, table.packageTableStorage);
            new SceneObject("Mats", look).Add<ModelView>(view => view.Mesh = Models.Get("PackingMats"));
        });
    });

    static void AddPlaces(PackageTable table, SceneObject thing)
    {
        table._appearanceChanger = thing.Add<AppearanceChanger>();
        // Names count from one while the array counts from zero: index 0 is "Food1".
        table._appearanceChanger._foodParents = [.. Foods.Select((place, food) => new SceneObject($"Food{food + 1}", thing) { LocalPosition = place })];
        table.storageGuideObject = StorageMarkerBuilder.AddTo(table._appearanceChanger._foodParents[0]);
        table.Tray = new PackingTray(new SceneObject("Tray", thing) { LocalPosition = Tray });
        table.Output.Place = new SceneObject("Boxes", thing) { LocalPosition = Boxes };
        // Hangs from the boxes' place, so Output.Place must be set before it.
        table._maxItemObject = FullMarker.AddTo(table.Output.Place, default);
    }
}
