namespace Rv;

/// <summary>Videos that players may watch for a reward. On the desktop there are none.</summary>
public static class AD
{
    public static bool IsVideoReady(string name) => false;

    /// <summary>Shows a video. <paramref name="played"/> is called only once it has been watched to its end.</summary>
    public static void OpenVideo(string name, Action played) => Log.Warning($"There is no video for {name}.");
}
