namespace Brisolo.Content;

/// <summary>The table where boxes are packed. The cook works at its front.</summary>
sealed class PackageTableBuilder : StationBuilder
{
    static readonly Vector3 Body = new(2.6f, 1, 1);
    static readonly Vector3 Post = new(0, 0, 1.05f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(Body.X, Body.Z) { UpgradePad = new(0, 0, 2.2f) };

    public override void Build(Site site) => site.AddSlot<PackageTableNode>(slot =>
    {
        SceneObject thing = slot.createObject = PostBuilder.AddStation(slot.Object, site.Name, Body, Post, out SceneObject look);
        slot.packageTableData = new PackageTableData(site.Key) { EmploySprites = Hires, UpgradeSprites = Gains("IconSpeed", "IconCapacity") };
        slot.packageTable = thing.Add<PackageTable>(table =>
        {
            table.thisTransform = thing;
            table.gradeObjects = StationLooks.PackageTable(look);
            (table.sellBoard, table.sellBoardAnimator) = PostBuilder.AddBoard(thing, site.Name + "Post", Post);
            (table.workerObject, table.workerAnimator) = PostBuilder.AddWorker(thing, site.Name + "Packer", Post, 180);
        });
    });
}
