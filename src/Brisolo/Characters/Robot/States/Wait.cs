/*
 * Parks the robot: Run switches the agent off, tweens the body home and polls the charge each
 * frame, and only then does Next lead to Idle.
 */
namespace Cleaner_State;

/// <summary>Parks on the charging spot, and stays there until the battery holds something.</summary>
public sealed class Wait : CleanerState
{
    const float initDuration = 0.5f;        // seconds

    public static Wait instance { get; } = new();

    protected override async Steps Run(Cleaner robot)
    {
        robot.ThisAgent.Enabled = robot.Garbage.Active = false;
        robot.Object.TweenPosition(robot.cleanerInitPosition, initDuration);
        robot.Object.TweenRotation(robot.cleanerInitRotation, initDuration);
        robot.ShowBody(Cleaner.HasCharge);
        await Yielders.WaitForSeconds(initDuration);

        // The charge may have changed during the half second of the tween, so the body is set
        // again.
        robot.ShowBody(Cleaner.HasCharge);
        while (!Cleaner.HasCharge)
            await Hearth.Wait.NextFrame;
        robot.ShowBody(isCharged: true);
        robot.ThisAgent.Enabled = true;
    }

    protected override CleanerState Next(Cleaner robot) => Idle.instance;
}
