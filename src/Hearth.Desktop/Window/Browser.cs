using System.ComponentModel;
using System.Diagnostics;

namespace Hearth.Desktop;

/// <summary>Hands a web page to the system's opener as one argument. No shell sees it, so nothing in an address can become a command.</summary>
static class Browser
{
    static string[] Opener =>
        OperatingSystem.IsWindows() ? [Path.Join(Environment.SystemDirectory, "rundll32.exe"), "url.dll,FileProtocolHandler"]
        : OperatingSystem.IsMacOS() ? ["/usr/bin/open"]
        : ["xdg-open"];

    internal static void Open(Uri page)
    {
        try
        {
            Process.Start(Opener[0], [.. Opener.Skip(1), page.AbsoluteUri]).Dispose();
        }
        catch (Win32Exception failure)
        {
            Log.Warning($"There is no browser for {page}: {failure.Message}");
        }
    }
}
