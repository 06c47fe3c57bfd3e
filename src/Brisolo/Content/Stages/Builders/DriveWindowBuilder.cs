/*
 * Sets up a window whose two sides are told apart by the sign of Z: cars stop at positive Z, while
 * post, clerk and storage lie at negative Z. PlacesOf tells the plan where pad, button, pile and
 * queue belong. Build fills a slot with the station, its data and a DriveCarCounter, which takes
 * its queue and its way out from the plan.
 */
namespace Brisolo.Content;

/// <summary>The drive-through window. Cars pass its front; behind it the cook puts his boxes down, and sells them.</summary>
sealed class DriveWindowBuilder : StationBuilder
{
    static readonly Vector3 Body = new(2.4f, 1, 0.8f);
    static readonly Vector3 Post = new(0.4f, 0, -1.05f);
    static readonly Vector3 Clerk = new(-0.45f, 0, -1);
    static readonly Vector3 Boxes = new(0.68f, Benches.Height, -0.08f);
    /// <summary>
    /// With BehindReach this spans X from -0.9 to 1.3, so both Post at 0.4 and Clerk at -0.45 lie
    /// within it.
    /// </summary>
    static readonly Vector3 Behind = new(0.2f, 0.5f, -0.95f);
    static readonly Vector3 BehindReach = new(2.2f, 1, 1);
    /// <summary>
    /// Used for QueueFront and WayOutStart alike, so that the way out begins where the queue ends.
    /// </summary>
    static readonly Vector3 CarStop = new(0, 0, 2.2f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(Body.X, Body.Z)
    {
        UpgradePad = new(0.3f, 0, -2.85f),
        LookButton = new(0, 0, -0.7f),
        Pile = new(-1.3f, -1.6f, 0, 0.7f, 1.2f),
        QueueFront = CarStop,
        WayOutStart = CarStop,
    };

    public override void Build(Site site) => site.AddSlot<DriveCarCounterNode>(slot =>
    {
        SceneObject thing = slot.createObject = PostBuilder.AddStation(slot.Object, site.Name, Body, Post, out SceneObject look);
        slot.driveCarCounterData = new DriveCarCounterData(site.Key) { EmploySprites = Hires, UpgradeSprites = Gains("IconPriceUp") };
        slot.driveCarCounter = thing.Add<DriveCarCounter>(window =>
        {
            window.gradeObjects = DriveWindows.Looks.AddTo(look, site.Layout.Theme);
            (window.sellBoard, window.sellBoardAnimator) = PostBuilder.AddBoard(thing, site.Name + "Post", Post);
            (window.workerObject, window.workerAnimator) = PostBuilder.AddWorker(site.Layout.Theme, thing, site.Name + "Clerk", Clerk);
            // Must be set before the storage guide below, which hangs from it.
            window.ItemParent = new SceneObject("Boxes", thing) { LocalPosition = Boxes };
            window.storage = PostBuilder.AddFloor<StorageZone>(thing, site.Name + "Storage", Behind, BehindReach);
            window.storageGuideObject = StorageMarkerBuilder.AddTo(window.ItemParent);
            window.moneyArea = site.AddPile(thing);
            (window.Zone, window.Line.Path, window.driveOutPath) = (site.Zone, site.Plan.Queue, site.Plan.WayOut);
        });
    });
}
