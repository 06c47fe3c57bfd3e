namespace Brisolo.Content;

/// <summary>A bin. It takes whatever the cook carries, so he has to step right up to it.</summary>
sealed class TrashBoxBuilder : StationBuilder
{
    static readonly Vector3 Body = new(0.8f, 1, 0.7f);
    static readonly Vector3 Mouth = new(0, 0.7f, 0);
    static readonly Vector3 Front = new(0, 0.5f, 0.3f);
    static readonly Vector3 FrontReach = new(1.5f, 1, 1.3f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(1, 1);

    public override void Build(Site site)
    {
        SceneObject thing = site.AddRoot(site.Name);
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, Body.Y / 2, 0), Body));
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (Front, FrontReach));
        site.InZone.trashBoxs.Add(thing.Add<TrashBox>(bin =>
        {
            bin.Look = Models.AddTo(thing, "TrashBox");
            bin.ItemParent = new SceneObject(site.Name + "Mouth", thing) { LocalPosition = Mouth };
        }));
    }
}
