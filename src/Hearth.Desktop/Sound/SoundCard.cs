using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// The one way to the player's ears, while it is open. Opening and closing take as long as a sound server pleases:
/// nobody should wait for the thread that does them.
/// </summary>
sealed unsafe class SoundCard : IDisposable
{
    static readonly TimeSpan WakingPause = TimeSpan.FromSeconds(0.05);

    static volatile bool hasFetched;

    readonly SoundThreads threads;
    readonly AudioStream stream;

    SoundCard(SoundThreads threads)
    {
        this.threads = threads;
        stream = Raylib.LoadAudioStream(Mixer.Rate, sampleSize: 32, channels: 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Null when the computer has none.</summary>
    internal static SoundCard? Open()
    {
        var threads = new SoundThreads(Raylib.InitAudioDevice);
        return Raylib.IsAudioDeviceReady() ? new SoundCard(threads) : null;
    }

    /// <summary>Whether samples were fetched since this was last asked.</summary>
    internal static bool HasFetched()
    {
        bool answer = hasFetched;
        hasFetched = false;
        return answer;
    }

    public void Dispose()
    {
        using var waking = new Timer(_ => threads.Wake(), null, TimeSpan.Zero, WakingPause);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames)
    {
        hasFetched = true;
        Speaker.Mixer.Mix(new Span<float>(samples, (int)frames * 2));
    }
}
