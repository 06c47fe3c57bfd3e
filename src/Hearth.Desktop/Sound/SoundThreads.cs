using System.Globalization;
using System.Runtime.InteropServices;

namespace Hearth.Desktop;

/// <summary>
/// The sound library's own threads. On Linux they sleep until the sound server has news, and only then notice that they
/// should end. A server that has gone has no news any more, but a signal wakes every sleeper.
/// </summary>
sealed unsafe class SoundThreads
{
    const int WindowChanged = 28;       // SIGWINCH: of all signals, the game minds this one least

    static readonly delegate* unmanaged[Cdecl]<int, int, int, int> SendSignal = FindSendSignal();

    // A signal that nobody listens to wakes nobody, and a listener that nobody keeps is collected.
    static readonly PosixSignalRegistration? Listener =
        OperatingSystem.IsWindows() ? null : PosixSignalRegistration.Create(PosixSignal.SIGWINCH, static _ => { });

    readonly int[] numbers;

    /// <param name="start">Starts them. Others that begin meanwhile are woken as well, and go back to sleep.</param>
    internal SoundThreads(Action start)
    {
        int[] others = FindAll();
        start();
        numbers = [.. FindAll().Except(others)];
    }

    internal void Wake()
    {
        foreach (int number in numbers)
            SendSignal(Environment.ProcessId, number, WindowChanged);
    }

    static int[] FindAll() => SendSignal == null
        ? []
        : Array.ConvertAll(
            Directory.GetDirectories("/proc/self/task"),
            static thread => int.Parse(Path.GetFileName(thread), CultureInfo.InvariantCulture));

    static delegate* unmanaged[Cdecl]<int, int, int, int> FindSendSignal() =>
        OperatingSystem.IsLinux()
        && NativeLibrary.TryLoad("libc.so.6", out nint library)
        && NativeLibrary.TryGetExport(library, "tgkill", out nint send)
            ? (delegate* unmanaged[Cdecl]<int, int, int, int>)send
            : null;
}
