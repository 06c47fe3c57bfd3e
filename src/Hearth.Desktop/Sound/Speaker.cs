namespace Hearth.Desktop;

/// <summary>
/// Makes heard what the scene's sources play. The game only tells it once a frame what sounds; the sound card fetches
/// the mixed samples on a thread of its own, so that a slow frame is seen but never heard.
/// </summary>
public sealed class Speaker : IDisposable
{
    const float Short = 5; // seconds: such sounds are ready before anybody needs them

    // A sound server that starts again is back by then. Sooner, the game would take the card itself, and lock it out.
    static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(5);

    // Each try without a sound server costs a file handle and 64 MB of addresses, which the sound library never gives back.
    static readonly TimeSpan LongestPause = TimeSpan.FromMinutes(5);
    static readonly TimeSpan LongestClosing = TimeSpan.FromSeconds(0.5);

    readonly ManualResetEventSlim isClosing = new();
    readonly Thread thread;
    bool isPrepared;

    public Speaker()
    {
        AlsaErrors.Silence();
        thread = new Thread(KeepSounding) { IsBackground = true };
        thread.Start();
    }

    /// <summary>What the sound card fetches its samples from.</summary>
    public static Mixer Mixer { get; } = new();

    /// <summary>Takes over what sounds now.</summary>
    public void Follow()
    {
        if (!isPrepared)
            PrepareShortSounds();
        Mixer.Follow(SoundVoice.Playing);
    }

    /// <summary>A sound server that hangs must not keep the game from ending.</summary>
    public void Dispose()
    {
        isClosing.Set();
        thread.Join(LongestClosing);
    }

    /// <summary>Opens the sound card, and again whenever it has fallen silent. While there is none, it tries less and less often.</summary>
    void KeepSounding()
    {
        bool hasComplained = false;
        TimeSpan pause = LongestSilence;
        while (!isClosing.IsSet)
        {
            using SoundCard? card = SoundCard.Open();
            if (card != null)
                pause = LongestSilence;
            else if (!hasComplained)
            {
                hasComplained = true;
                Log.Warning("There is no sound device: the game plays without sound.");
            }

            while (!isClosing.Wait(pause) && SoundCard.HasFetched())
            {
            }

            if (pause < LongestPause)
                pause *= 2;
        }
    }

    void PrepareShortSounds()
    {
        isPrepared = true;
        foreach (string path in Assets.PathsOf<SoundClip>())
        {
            if (Assets.Get<SoundClip>(path) is { Seconds: < Short } clip)
                Mixer.Prepare(clip);
        }
    }
}
