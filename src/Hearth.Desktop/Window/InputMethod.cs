using System.Runtime.InteropServices;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// Keeps the player's input method out of the window. The game takes no text, and a Chinese one would make words of the
/// keys that he walks with: its candidates would lie over the picture, and on Windows the game would never see the keys.
/// </summary>
static unsafe partial class InputMethod
{
    const string Choice = "XMODIFIERS";
    const string NoChoice = "@im=none";

    /// <summary>Opens the window as one that takes no text.</summary>
    internal static void OpenWithout(Action openWindow)
    {
        if (OperatingSystem.IsLinux())
            OpenUnderX11(openWindow);
        else
            openWindow();
        if (OperatingSystem.IsWindows() && Raylib.IsWindowReady())
            ImmAssociateContext((nint)Raylib.GetWindowHandle(), 0);
    }

    // X11 reads the variable while the window opens. What .NET changes in the environment, no library sees.
    static void OpenUnderX11(Action openWindow)
    {
        string? players = Environment.GetEnvironmentVariable(Choice);
        SetVariable(Choice, NoChoice, 1);
        openWindow();

        // A browser that the game opens inherits the variable, and there he may want to write.
        if (players == null)
            ClearVariable(Choice);
        else
            SetVariable(Choice, players, 1);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetVariable(string name, string value, int replaces);

    [LibraryImport("libc", EntryPoint = "unsetenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ClearVariable(string name);

    [LibraryImport("imm32")]
    private static partial nint ImmAssociateContext(nint window, nint context);
}
