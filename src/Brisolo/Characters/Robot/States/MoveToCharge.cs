namespace Cleaner_State;

/// <summary>Drives home, and turns round when there is work that it can do.</summary>
public sealed class MoveToCharge : CleanerState
{
    public static MoveToCharge instance { get; } = new();

    protected override Steps Run(Cleaner robot) => DriveTo(robot, robot.cleanerInitPosition, HasWork);

    protected override CleanerState Next(Cleaner robot) => HasWork(robot) ? Idle.instance : Wait.instance;
}
