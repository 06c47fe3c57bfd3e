/*
 * Gives one timed wave, after which the inherited Next leads to Idle.
 */
namespace Worker_State;

/// <summary>Somebody new turns to the camera and waves.</summary>
public sealed class Greet : WorkerState
{
    const float Seconds = 2.25f;

    public static Greet instance { get; } = new();

    protected override async Steps Run(Worker worker)
    {
        // A point against the camera's line of sight; TurnTo ignores its height.
        worker.TurnTo(worker.Object.Position - followCamera.Object.Forward);
        worker.ThisAnimator?.Play("Waving");
        await Yielders.WaitForSeconds(Seconds);
    }
}
