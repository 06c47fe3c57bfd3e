namespace Brisolo;

/// <summary>Builds the dressing room.</summary>
public sealed class SkinRoomArea : OfficePad
{
    public SkinRoom skinRoom = null!;

    protected override Office Office => skinRoom;
}
