/*
 * Sets up a pad that holds two scenery sections, one to show and one to take away, and the falling
 * wall that goes with the latter. Both are looked up by the station's name, so renaming the
 * station means renaming its scenery.
 */
namespace Brisolo.Content;

/// <summary>The pad that opens the second zone: it swaps the scenery "Zone2Closed", which has a "SideWall", for "Zone2Open".</summary>
sealed class ExpansionBuilder : StationBuilder
{
    public override StationPlaces PlacesOf(StationPlan plan) => new(2, 2);

    public override void Build(Site site) => site.InZone.expandStageAreas.Add(site.AddRoot(site.Name + "Pad").Add<ExpandStageArea>(pad =>
    {
        PadBuilder.Dress(pad);
        (pad._upgradableObjectDataKey, pad.StartZone) = (site.Key, site.Zone);
        pad.createObject = site.Section(site.Name + "Open");
        pad.disableObject = site.Section(site.Name + "Closed");
        AppearLook.AddToLand(pad.createObject);
        // These belong to the zone after the pad's own, so StageObjects must already have an entry
        // there.
        pad.trashBoxs = site.Stage.StageObjects[(int)site.Zone + 1].trashBoxs;
        // Searches the closed section, so disableObject has to be set first.
        pad.wall = AddWallFall(site, pad.disableObject.Find("SideWall")!);
        pad.conditionObject = PadBuilder.AddSign(pad.thisTransform, "Condition", "IconLock");
        pad.conditionObject.Active = false;
        pad.conditionText = PadBuilder.AddNumber(pad.conditionObject);
        pad._icon = pad.conditionText.Object.Parent!.Find("Icon")!.Get<Image>()!;
    }));

    static WallFall AddWallFall(Site site, SceneObject wall)
    {
        // The mesh itself carries the wall's place on the stage: if it runs in Z from -2 to 6, the
        // fall is centred at 2 with a length of 8.
        Bounds extent = wall.Get<ModelView>()!.Mesh!.Bounds;
        return new SceneObject(site.Name + "Wall", site.Stage.Object) { LocalPosition = extent.Center with { Y = 0 } }
            .Add<WallFall>(fall => (fall.Standing, fall.Theme, fall.Length) = (wall, site.Layout.Theme, extent.Size.Z));
    }
}
