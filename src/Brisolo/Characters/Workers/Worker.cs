namespace Brisolo;

/// <summary>Somebody who was hired.</summary>
public sealed class Worker : Character
{
    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
    }
}
