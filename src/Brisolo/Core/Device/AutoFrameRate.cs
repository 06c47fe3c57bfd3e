namespace Brisolo;

/// <summary>Spares machines with little memory: they get simpler pictures, and no more frames than they can keep up with.</summary>
public sealed class AutoFrameRate : Component
{
    const int targetMaxFrameRate = 60;
    const int targetMinFrameRate = 30;
    const int upperThreshold = 50;          // measured frames a second above which more are tried
    const int lowerThreshold = 40;          // and below which fewer must do
    const int adjustmentAmount = 5;
    const float updateInterval = 1;         // seconds

    const float WeakMachine = 3;            // gigabytes of memory, the limit included
    const float ModestMachine = 6;

    public float MemoryGigabytes { get; set; } = Machine.MemoryGigabytes;

    /// <summary>The rate to aim at next, after a measurement.</summary>
    public static int NextTarget(int target, float average) => average switch
    {
        < lowerThreshold => Math.Max(target - adjustmentAmount, targetMinFrameRate),
        > upperThreshold => Math.Min(target + adjustmentAmount, targetMaxFrameRate),
        _ => target,
    };

    protected override void OnStart()
    {
        Clock.TargetFrameRate = targetMaxFrameRate;
        if (MemoryGigabytes > ModestMachine)
            return;
        Screen.Quality = MemoryGigabytes > WeakMachine ? PictureQuality.Good : PictureQuality.Plain;
        if (MemoryGigabytes > WeakMachine)
            return;
        Clock.TargetFrameRate = targetMinFrameRate;
        StartRoutine(FrameUpdate());
    }

    static async Steps FrameUpdate()
    {
        while (true)
        {
            int frames = 0;
            double begun = Clock.UnscaledNow;
            for (float left = updateInterval; left > 0; left -= Clock.Delta)
            {
                await Wait.NextFrame;
                frames++;
            }

            Clock.TargetFrameRate = NextTarget(Clock.TargetFrameRate, (float)(frames / (Clock.UnscaledNow - begun)));
        }
    }
}
