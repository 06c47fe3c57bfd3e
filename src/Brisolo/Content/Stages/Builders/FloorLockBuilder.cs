namespace Brisolo.Content;

/// <summary>A gate to the second zone that costs nothing: a goal opens it. Until then the scenery "Zone2Closed" keeps everybody out.</summary>
sealed class FloorLockBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(plan.Size.Width, plan.Size.Depth) { IsLand = true };

    public override void Build(Site site)
    {
        SceneObject gate = site.AddRoot(site.Name + "Pad");
        gate.Active = true;
        AppearLook.AddToLand(site.Section(site.Name + "Open"));
        gate.Add<FloorLock>(floor =>
        {
            floor.thisTransform = new SceneObject("Body", gate);
            floor.lockIconObject = Models.AddTo(gate, "LockSign");
            floor.obstacles = [site.Section(site.Name + "Closed")];
        });
    }
}
