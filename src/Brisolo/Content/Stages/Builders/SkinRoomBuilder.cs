namespace Brisolo.Content;

/// <summary>The dressing room: a booth, a rail of clothes and a mirror behind a bench with hats.</summary>
sealed class SkinRoomBuilder() : OfficeBuilder(3.2f, "DressingRoomFloor", "DressingRoomMat", desk: "HatBench")
{
    public override void Build(Site site) => site.Stage.skinRoomArea = site.AddPad<SkinRoomArea>(pad =>
    {
        // The mirror looks at the player, whichever wall is behind the room.
        int side = site.Plan.Facing - site.Layout.Turn == Looking.DownLeft ? 1 : -1;
        SceneObject room = Furnish(
            pad.Object, site, ("FittingBooth", -0.95f, -1.05f, 0), ("Wardrobe", 0.65f, -1.25f, 0), ("Mirror", 1.35f * side, 0.6f, -80 * side),
            ("OfficePlanter", -1.5f * side, BesideMatZ, 90));
        pad.skinRoom = room.Add<SkinRoom>();
        return room;
    });
}
