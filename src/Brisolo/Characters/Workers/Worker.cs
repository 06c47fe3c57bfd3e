namespace Brisolo;

/// <summary>Somebody who was hired.</summary>
public sealed class Worker : Character
{
    public NavAgent ThisAgent { get; set; } = null!;

    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
    }
}
