using System.Collections;

namespace Cleaner_State;

/// <summary>Parks on the charging spot, and stays there until the battery holds something.</summary>
public sealed class Wait : CleanerState
{
    const float initDuration = 0.5f;        // seconds

    public static Wait instance { get; } = new();

    protected override IEnumerator Run(Cleaner robot)
    {
        robot.ThisAgent.Enabled = robot.Garbage.Active = false;
        robot.Object.TweenPosition(robot.cleanerInitPosition, initDuration);
        robot.Object.TweenRotation(robot.cleanerInitRotation, initDuration);
        robot.ShowBody(Cleaner.HasCharge);
        yield return Yielders.WaitForSeconds(initDuration);

        robot.ShowBody(Cleaner.HasCharge);
        while (!Cleaner.HasCharge)
            yield return null;
        robot.ShowBody(isCharged: true);
        robot.ThisAgent.Enabled = true;
    }

    protected override CleanerState Next(Cleaner robot) => Idle.instance;
}
