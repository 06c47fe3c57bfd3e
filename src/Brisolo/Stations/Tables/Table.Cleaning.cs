using System.Collections;

namespace Brisolo;

/// <summary>
/// The player clears a table by standing beside it; workers do the same with <see cref="TakeCup"/>. Who has begun goes on
/// until the last cup, even if he walks away.
/// </summary>
public sealed partial class Table
{
    /// <summary>Who clears the table.</summary>
    public Claim Cleaning { get; } = new();

    /// <summary>The cleaning robot that is on its way here.</summary>
    public Cleaner? cleanerTarget;

    static bool MayTakeCups => Player.GetItems is [] or [{ itemType: ItemType.EmptyCup }, ..];

    IEnumerator WaitForCups()
    {
        while (!garbage.Exists() || customerSleep)
            yield return null;
        StopRoutine(nameof(CleaningTable));
        StartRoutine(CleaningTable());
    }

    IEnumerator CleaningTable()
    {
        if (Cleaning.IsWorkerHere)
            yield break;
        Cleaning.IsPlayerHere = true;
        if (!MayTakeCups)
            yield break;

        GuideManager.Finish(GuideIndex.Clean_Table);
        var run = new ItemRun(cupCount);
        while (cupCount > 0)
        {
            run.Knock();
            Player.Catch(TakeCup());
            while (!run.IsDue())
                yield return null;
        }

        Cleaning.IsPlayerHere = false;
    }
}
