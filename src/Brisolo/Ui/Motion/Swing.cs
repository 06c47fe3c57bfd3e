namespace Brisolo;

/// <summary>Swings something away from its rest and back at an even pace, with a pause now and then if asked to.</summary>
public abstract class Swing : Component
{
    Routine? swinging;

    public float _pauseTime;

    /// <summary>Seconds of swinging between two pauses; 0 for none.</summary>
    public float _pauseTimeGap;

    /// <summary>Begins whenever its thing appears. Otherwise it rests until it is asked to play.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>For one way.</summary>
    protected abstract float Seconds { get; }

    public void Play() => Begin(once: false);

    public void Stop()
    {
        swinging?.Stop();
        Show(0);
    }

    /// <summary>Swings up to the first pause, and comes to rest.</summary>
    public void PlayOnce() => Begin(once: true);

    /// <param name="share">Of the whole swing; 0 is the rest.</param>
    protected abstract void Show(float share);

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
        else
            Stop();
    }

    void Begin(bool once)
    {
        Stop();
        if (IsLive)
            swinging = StartRoutine(Go(once));
    }

    async Steps Go(bool once)
    {
        do
        {
            for (float passed = 0; _pauseTimeGap <= 0 || passed <= _pauseTimeGap; passed += Clock.Delta)
            {
                // Without pauses the count would grow until it is too coarse for a frame.
                if (_pauseTimeGap <= 0)
                    passed %= 2 * Seconds;
                Show(1 - MathF.Abs((passed / Seconds % 2) - 1));
                await Wait.NextFrame;
            }

            Show(0);
            await Wait.Seconds(_pauseTime);
        }
        while (!once);
    }
}
