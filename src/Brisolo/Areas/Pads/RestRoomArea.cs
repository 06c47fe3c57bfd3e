namespace Brisolo;

/// <summary>Builds a rest room.</summary>
public sealed class RestRoomArea : BuildPad
{
    public RestRoom restroom = null!;

    protected override SceneObject Built => restroom.Object;
}
