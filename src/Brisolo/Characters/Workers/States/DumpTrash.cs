using System.Collections;

namespace Worker_State;

/// <summary>Throws whatever he carries into the nearest bin. Where there is none, he keeps it.</summary>
public sealed class DumpTrash : WorkerState
{
    public static DumpTrash instance { get; } = new();

    protected override IEnumerator Run(Worker worker)
    {
        if (FindTrashBox(worker) is not { } bin)
            yield break;
        yield return worker.WalkTo(bin.ItemParent.Position, () => !bin.IsLive);
        if (!bin.IsLive)
            yield break;
        worker.TurnTo(bin.ItemParent.Position);
        yield return bin.Swallow(worker, ItemRun.OfWorker());
        yield return Yielders.WaitForSeconds(SecondsToSettle);
    }

    static TrashBox? FindTrashBox(Worker worker)
    {
        TrashBox? nearest = null;
        foreach ((TrashBox bin, _) in Workplaces.TrashBoxes.Built())
        {
            if (nearest == null || worker.SquaredDistanceTo(bin.Object.Position) < worker.SquaredDistanceTo(nearest.Object.Position))
                nearest = bin;
        }

        return nearest;
    }
}
