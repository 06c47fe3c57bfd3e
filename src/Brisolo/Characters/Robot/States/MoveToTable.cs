namespace Cleaner_State;

/// <summary>Drives to the reserved table, as long as it is dirty and the battery holds.</summary>
public sealed class MoveToTable : CleanerState
{
    public static MoveToTable instance { get; } = new();

    protected override Steps Run(Cleaner robot) => DriveTo(robot, robot.targetTable!.PlaceBeside(robot.Object.Position), IsCalledOff);

    protected override CleanerState Next(Cleaner robot) => IsCalledOff(robot) ? base.Next(robot) : CleanTable.instance;

    static bool IsCalledOff(Cleaner robot) => !Cleaner.HasCharge || robot.targetTable is not { IsLive: true, NeedsCleaning: true };
}
