/*
 * Picks the table that the robot reserves next: Run ends with a table, an empty battery or a
 * fruitless look away from home, and Next reads targetTable to choose the drive.
 */
namespace Cleaner_State;

/// <summary>Looks for a dirty table: at home until there is one, elsewhere only once.</summary>
public sealed class Idle : CleanerState
{
    const float SecondsToLook = 0.1f;
    const float SecondsBetweenLooks = 0.5f;

    public static Idle instance { get; } = new();

    protected override async Steps Run(Cleaner robot)
    {
        do
        {
            await Yielders.WaitForSeconds(SecondsToLook);
            // An empty battery reserves null, so Next sends the robot home.
            robot.Reserve(Cleaner.HasCharge ? robot.FindTable() : null);
            if (robot.targetTable != null || !Cleaner.HasCharge)
                return;
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }
        while (robot.IsNear(robot.cleanerInitPosition));
    }

    protected override CleanerState Next(Cleaner robot) => robot.targetTable != null ? MoveToTable.instance : MoveToCharge.instance;
}
