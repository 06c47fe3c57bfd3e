namespace Cleaner_State;

/// <summary>Swallows the cups of its table. Once begun it finishes, even when the battery runs out.</summary>
public sealed class CleanTable : CleanerState
{
    const float SecondsToSettle = 0.3f;

    public static CleanTable instance { get; } = new();

    protected override Steps Run(Cleaner robot) => robot.targetTable!.Cleaning.Do(robot, Clear(robot.targetTable, robot));

    static async Steps Clear(Table table, Cleaner robot)
    {
        await table.ClearInto(robot.Mouth);
        robot.Garbage.Active = true;
        await Yielders.WaitForSeconds(SecondsToSettle);
    }
}
