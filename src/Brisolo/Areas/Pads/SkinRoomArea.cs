namespace Brisolo;

/// <summary>Builds the dressing room.</summary>
public sealed class SkinRoomArea : BuildPad
{
    public SkinRoom skinRoom = null!;

    protected override SceneObject Built => skinRoom.Object;
}
