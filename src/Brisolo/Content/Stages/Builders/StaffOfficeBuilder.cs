/*
 * Builds the staff office behind a pad and adds that pad to its zone's list. The callback
 * furnishes the room, seats a clerk in it, connects the HRUpgradeArea and returns the room, which
 * AddPad then ties to the pad.
 */
namespace Brisolo.Content;

/// <summary>The office where workers are hired and trained.</summary>
sealed class StaffOfficeBuilder() : OfficeBuilder(2.6f, "StaffOfficeFloor", "StaffOfficeMat")
{
    const float ChairX = 0.35f;             // beside the screen, where the clerk can be seen

    static readonly PersonLook Clerk = new() { Face = "Glasses", Top = Palette.Purple, HairColor = "#3A2A28" };

    public override void Build(Site site) => site.InZone.hrUpgradeAreaOpenAreas.Add(site.AddPad<HRUpgradeAreaOpenArea>(pad =>
    {
        SceneObject office = Furnish(pad.Object, site, ("OfficeChair", ChairX, ChairZ, 0), ("Partition", -1.25f, -0.7f, 90),
            ("OfficePlanter", 1.25f, BesideMatZ, 90));
        // The clerk hangs below the object of the office's AppearLook and not below the office
        // itself, so it moves and shows with that look. It shares the chair's X and Z, so both
        // must change together.
        var clerk = new SceneObject("Clerk", AppearLook.Of(office)!.Object) { LocalPosition = new Vector3(ChairX, 0, ChairZ) };
        People.Add(clerk, Clerk).SetBool("Sit", true);
        var onWall = new Vector3(-0.3f, 0, WallZ);
        SceneObject portraits = Put(office, "PortraitBoard", onWall);
        pad.hrUpgradeArea = office.Add<HRUpgradeArea>(room =>
        {
            room.Zone = site.Zone;
            // Three entries but two objects: the portrait board fills the second and the third.
            // Both boards have the same place on the wall.
            room.HrRoomObjects = [Put(office, "Whiteboard", onWall), portraits, portraits];
            room.StaffSpawnTransform = new SceneObject("StaffSpawn", office) { LocalPosition = MatPlace + Vector3.UnitZ };
        });
        return office;
    }));
}
