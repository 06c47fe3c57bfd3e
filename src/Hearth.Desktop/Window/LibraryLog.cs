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
    internal static void Redirect()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Write);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Write(int level, sbyte* format, sbyte* values)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)values);
        if (level >= (int)TraceLogLevel.Error)
            Log.Error(text);
        else
            Log.Warning(text);
    }
}
