namespace Brisolo;

/// <summary>Builds the dressing room.</summary>
public sealed class SkinRoomArea : OfficePad
{
    public SkinRoom skinRoom = null!;

    protected override Office Office => skinRoom;

    /// <summary>After the first restaurant the player knows what a dressing room is for.</summary>
    protected override bool ShowsOffice => gameManager.StageId == 0;
}
