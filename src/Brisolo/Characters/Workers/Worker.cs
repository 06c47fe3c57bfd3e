namespace Brisolo;

/// <summary>Somebody who was hired.</summary>
public class Worker : Character
{
    public override int MaxCount => 1;

    public override ItemRun RunOf(int count, int scale) => ItemRun.OfWorker();

    public override void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false)
    {
    }
}
