using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Makes heard what the scene's sources play. The game only tells it once a frame what sounds; the sound card fetches
/// the mixed samples on a thread of its own, so that a slow frame is seen but never heard.
/// </summary>
public sealed unsafe class Speaker : IDisposable
{
    const float Short = 5; // seconds: such sounds are ready before anybody needs them

    AudioStream stream;
    bool isPrepared;

    /// <summary>Without a sound card the game is silent, and says so once.</summary>
    public Speaker()
    {
        AlsaErrors.Silence();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Warning("There is no sound device: the game plays without sound.");
            return;
        }

        stream = Raylib.LoadAudioStream(Mixer.Rate, sampleSize: 32, channels: 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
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

    public void Dispose()
    {
        if (!Raylib.IsAudioDeviceReady())
            return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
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

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames) => Mixer.Mix(new Span<float>(samples, (int)frames * 2));
}
