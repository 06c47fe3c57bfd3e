using System.Runtime.InteropServices;
using System.Text;
using Hearth;
using Microsoft.Win32.SafeHandles;

namespace Brisolo.Desktop;

/// <summary>Where log and answers leave the program. Neither holds the game up, also while a terminal pauses.</summary>
static class StandardStreams
{
    const int Error = 2;
    const int ParentProcess = -1;
    const int LongestLog = 10_000_000;      // characters that wait for a terminal
    static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(0.5);

    static bool HasStreams =>
        Console.OpenStandardOutput() != Stream.Null || Console.OpenStandardError() != Stream.Null;

    /// <summary>Has the log written in the background, and every complaint of the program with it.</summary>
    public static void Prepare()
    {
        // On Windows a program with a window has no console, not even the one that it was started from.
        if (OperatingSystem.IsWindows() && !HasStreams)
            AttachConsole(ParentProcess);

        // Log and answers have Chinese texts, which the old code page of a Windows console has no letters for.
        Console.OutputEncoding = Encoding.UTF8;

        var log = new BackgroundWriter(OpenLog(), LongestLog);
        Console.SetError(log);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => log.Finish(LongestFarewell);

        // By itself .NET writes the last words of a program, and waits for the terminal to take them.
        AppDomain.CurrentDomain.UnhandledException += static (_, crash) =>
        {
            Log.Error("The game can't go on: ", (Exception)crash.ExceptionObject);
            Storage.Stop();     // an orderly exit would save what another thread has only half done
            Environment.Exit(1);
        };
    }

    /// <summary>Each answer leaves at once: whoever drives the game may wait for it before the next command.</summary>
    public static BackgroundWriter OpenAnswers() => new(Console.OpenStandardOutput()) { NewLine = "\n" };

    // The console's own streams wait for one another: no answer would come while the log pauses. So the log has a stream of
    // its own, which drops what a pipe refuses to take at once: no answer may be lost like that. A file never pauses.
    static Stream OpenLog()
    {
        if (OperatingSystem.IsWindows())
            return Console.OpenStandardError();
        var direct = new FileStream(new SafeFileHandle(Error, ownsHandle: false), FileAccess.Write, bufferSize: 0);
        return direct.CanSeek ? Console.OpenStandardError() : direct;
    }

    [DllImport("kernel32")]
    static extern int AttachConsole(int process);
}
