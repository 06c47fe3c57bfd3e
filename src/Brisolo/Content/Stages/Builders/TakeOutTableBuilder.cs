namespace Brisolo.Content;

/// <summary>The table where customers pick up a bag. Food is put down at the end next to the door; the bags stand at the other.</summary>
sealed class TakeOutTableBuilder : SelfServiceBuilder
{
    const float Top = 0.9f;                 // metres

    static readonly Vector3[][] Foods = [[new(0.72f, Top, 0)], [new(0.72f, Top, -0.27f), new(0.72f, Top, 0.29f)]];
    static readonly Vector3 Bags = new(-0.4f, Top, 0.1f);
    static readonly Vector3 OverBags = new(0, 1, 0);
    static readonly Vector3 Beside = new(1.6f, 0.5f, 0);
    static readonly Vector3 Reach = new(1.6f, 1, 0.8f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(2.2f, 1.2f) { Pile = new(1.05f, 2.4f), QueueFront = new(0, 0, 1.25f) };

    public override void Build(Site site) => site.Stage.takeOutTableArea = site.AddPad<TakeOutTableArea>(pad =>
    {
        pad.takeOutTable = AddStation<TakeOutTable>(site, pad.Object, Foods, table =>
        {
            StorageZone floor = PostBuilder.AddFloor<StorageZone>(table.Object, site.Name + "Storage", Beside, Reach);
            floor.Object.LocalAngles = new Vector3(0, 90, 0);
            table.storages = [floor];
            table.GetFoodList.Place = new SceneObject("Bags", table.Object) { LocalPosition = Bags };
            table.maxItemObject = FullMarker.AddTo(table.GetFoodList.Place, OverBags);
        });
        return pad.takeOutTable.Object;
    });
}
