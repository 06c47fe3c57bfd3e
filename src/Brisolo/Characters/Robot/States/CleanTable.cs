using System.Collections;

namespace Cleaner_State;

/// <summary>Swallows the cups of its table. Once begun it finishes, even when the battery runs out.</summary>
public sealed class CleanTable : CleanerState
{
    const float SecondsToSettle = 0.3f;

    public static CleanTable instance { get; } = new();

    protected override IEnumerator Run(Cleaner robot) => robot.targetTable!.Cleaning.Do(robot, Clear(robot.targetTable, robot));

    static IEnumerator Clear(Table table, Cleaner robot)
    {
        yield return table.ClearInto(robot.Mouth);
        robot.Garbage.Active = true;
        yield return Yielders.WaitForSeconds(SecondsToSettle);
    }
}
