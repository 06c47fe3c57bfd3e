namespace Brisolo.Content;

/// <summary>The drive-through window. Cars pass its front; the cook works behind it.</summary>
sealed class DriveWindowBuilder : StationBuilder
{
    static readonly Vector3 Body = new(2.4f, 1, 0.8f);
    static readonly Vector3 Post = new(0, 0, -1.05f);
    static readonly Vector3 CarStop = new(0, 0, 2.2f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(Body.X, Body.Z)
    {
        UpgradePad = new(0, 0, -2.8f),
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
            window.gradeObjects = StationLooks.DriveWindow(look);
            (window.sellBoard, window.sellBoardAnimator) = PostBuilder.AddBoard(thing, site.Name + "Post", Post);
            (window.workerObject, window.workerAnimator) = PostBuilder.AddWorker(thing, site.Name + "Clerk", Post);
            window.moneyArea = site.AddPile(thing);
        });
    });
}
