namespace Brisolo.Content;

/// <summary>A bin. It takes whatever the cook carries, so he has to step right up to it.</summary>
sealed class TrashBoxBuilder : StationBuilder
{
    static readonly Vector3 Body = new(0.8f, 1, 0.7f);
    static readonly Vector3 Mouth = new(0, 0.7f, 0);

    // Whoever walks up to its back need not go round it, but nobody loses anything who only passes there.
    static readonly Vector3 Floor = new(0, 0.5f, 0.2f);
    static readonly Vector3 Reach = new(1.5f, 1, 1.5f);

    public override StationPlaces PlacesOf(StationPlan plan) => new(1, 1);

    public override void Build(Site site)
    {
        SceneObject thing = site.AddRoot(site.Name);
        thing.Add<NavObstacle>(block => (block.Center, block.Size) = (new Vector3(0, Body.Y / 2, 0), Body));
        thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (Floor, Reach));
        site.InZone.trashBoxs.Add(thing.Add<TrashBox>(bin =>
        {
            bin.Look = Models.AddTo(thing, "TrashBox");
            bin.ItemParent = new SceneObject(site.Name + "Mouth", thing) { LocalPosition = Mouth };
        }));
    }
}
