using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Leads what the window library has to say into the game's log, from warnings upwards. By itself it would write to
/// standard output, which belongs to the answers for scripts.
/// </summary>
static unsafe class LibraryLog
{
    // What GLFW reports when there is no OpenGL, none new enough, or no screen to be reached.
    static readonly string[] WhyNoWindow = ["Error: 65542", "Error: 65543", "Error: 65550"];

    // The speaker itself says what matters of these, and only once.
    static readonly string[] SoundTopics = ["AUDIO:", "miniaudio:"];

    static bool isOpening;

    internal static void Redirect()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Write);
    }

    /// <summary>
    /// Opens the window. Where there can be none the library would crash a moment after it has said so, and no
    /// exception gets past it: the program ends here, with a sentence for the player.
    /// </summary>
    internal static void OpenWindow(int width, int height, string title)
    {
        isOpening = true;
        Raylib.InitWindow(width, height, title);
        isOpening = false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Write(int level, sbyte* format, sbyte* values)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)values);
        if (SoundTopics.Any(topic => text.StartsWith(topic, StringComparison.Ordinal)))
            return;
        if (isOpening && WhyNoWindow.Any(text.Contains))
        {
            Console.Error.WriteLine(NoScreenException.NoWindow);
            Environment.Exit(1);
        }

        if (level >= (int)TraceLogLevel.Error)
            Log.Error(text);
        else
            Log.Warning(text);
    }
}
