namespace Worker_State;

/// <summary>Throws whatever he carries into the nearest bin. Where there is none, he keeps it.</summary>
public sealed class DumpTrash : WorkerState
{
    public static DumpTrash instance { get; } = new();

    protected override async Steps Run(Worker worker)
    {
        if (FindTrashBox(worker) is not { } bin)
            return;
        await worker.WalkTo(bin.ItemParent.Position, bin, static bin => !bin.IsLive);

        // A bin serves several at once, and whoever came in one throng would stand in each other until their hands are empty.
        if (worker.StepAside() is { } step)
            await step;
        if (!bin.IsLive)
            return;
        worker.TurnTo(bin.ItemParent.Position);
        await bin.Swallow(worker, ItemRun.OfWorker());
        await Yielders.WaitForSeconds(SecondsToSettle);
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
