using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Whoever logs out or shuts the computer down leaves like a player: the game saves. It need not get a signal for that:
/// Windows tells the window, and X11 takes the screen away. Both end the program as soon as these calls return.
/// </summary>
static unsafe partial class SessionEnd
{
    const int WindowProcedure = -4;
    const uint SessionEnds = 0x16;

    static nint usualProcedure;

    internal static void Watch()
    {
        if (OperatingSystem.IsLinux())
            XSetIOErrorHandler(&LoseScreen);
        else if (OperatingSystem.IsWindows())
            usualProcedure = SetWindowLongPtrW((nint)Raylib.GetWindowHandle(), WindowProcedure, &Receive);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int LoseScreen(nint display)
    {
        GameLoop.Quit();
        return 0;
    }

    [UnmanagedCallersOnly]
    static nint Receive(nint window, uint message, nint isCertain, nint reason)
    {
        if (message == SessionEnds && isCertain != 0)
            GameLoop.Quit();
        return CallWindowProcW(usualProcedure, window, message, isCertain, reason);
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport("user32")]
    private static partial nint SetWindowLongPtrW(
        nint window, int index, delegate* unmanaged<nint, uint, nint, nint, nint> value);

    [LibraryImport("user32")]
    private static partial nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
