/*
 * Furnishes the cook's office through the shared Furnish and appends its pad to the stage's list.
 */
namespace Brisolo.Content;

/// <summary>The office where the cook buys his own upgrades.</summary>
sealed class PlayerOfficeBuilder() : OfficeBuilder(3.2f, "PlayerOfficeFloor", "PlayerOfficeMat")
{
    /// <summary>
    /// X and Z also place the safe itself, so changing them moves safe and trophy together; Y lifts
    /// only the trophy.
    /// </summary>
    static readonly Vector3 OnSafe = new(-1.15f, 1.01f, -1.25f);

    public override void Build(Site site) =>
        site.Stage.playerUpgradeAreaOpenAreas = [.. site.Stage.playerUpgradeAreaOpenAreas, site.AddPad<PlayerUpgradeAreaOpenArea>(pad =>
        {
            SceneObject office = Furnish(
                pad.Object, site, ("OfficeChair", -0.2f, ChairZ, 0), ("Safe", OnSafe.X, OnSafe.Z, 0),
                ("Shelf", 0.75f, WallZ, 0), ("Partition", 1.55f, -0.7f, 90),
                ("OfficePlanter", 1.55f, BesideMatZ, 90), ("OfficePlanter", -1.5f, BesideMatZ, 90));
            Put(office, "Trophy", OnSafe);
            pad.playerUpgradeArea = office.Add<PlayerUpgradeArea>();
            return office;
        })];
}
