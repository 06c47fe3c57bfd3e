using Zt;

namespace Rv;

/// <summary>The game's statistics events. A bad one is dropped, and nobody is told whether a good one arrived.</summary>
public static class MyGameTj
{
    static bool homeshow;

    public static void LoadingShow() => CustomEvent("app_loading_show", "");

    /// <summary>The restaurant can be seen: once for each run, and with it come the adverts that stay on the screen.</summary>
    public static void HomeShow()
    {
        if (homeshow)
            return;
        AD.OpenBanner();
        homeshow = true;
        CustomEvent("app_home_show", "");
        AD.ShowHutui();
    }

    /// <summary>A button for this video is shown.</summary>
    public static void VideoShow(string? adName) => SendIfGiven("ad_video_ready", "ad_pos", adName);

    /// <summary>A restaurant was entered for a video.</summary>
    public static void unlock(string? value) => SendIfGiven("unlock", "unlock", value);

    public static void self_Start(string level, params string?[] keysAndValues) => CustomEvent("self_Start", "level", level, keysAndValues);

    public static void self_InGame(string level, params string?[] keysAndValues) => CustomEvent("self_InGame", "level", level, keysAndValues);

    public static void CustomEvent(string eventId, string? label)
    {
        Log.Info($"=======> CustomEvent {eventId} - {label}");
        if (string.IsNullOrWhiteSpace(label))
            TjManager.Instance?.TJCustomEvent(eventId);
        else
            TjManager.Instance?.TJCustomEvent(eventId, label);
    }

    /// <param name="keysAndValues">More pairs. A last key without a value is left out.</param>
    public static void CustomEvent(string eventId, string? key, string? value, params string?[] keysAndValues)
    {
        Dictionary<string, string?> attributes = new() { [key ?? ""] = value };
        for (int i = 0; i + 1 < keysAndValues.Length; i += 2)
            attributes[keysAndValues[i] ?? ""] = keysAndValues[i + 1];
        CustomEvent(eventId, attributes);
    }

    public static void CustomEvent(string eventId, IReadOnlyDictionary<string, string?>? attributes)
    {
        if (attributes is not { Count: > 0 })
            return;
        bool isValid = !attributes.Keys.Any(string.IsNullOrWhiteSpace);
        string pairs = string.Join(',', attributes.Select(static pair => $"{pair.Key}:{pair.Value}"));
        Log.Info($"=======> {(isValid ? "" : "[Invliad] ")}CustomEvent {eventId} - {pairs}");
        if (isValid)
            TjManager.Instance?.TJCustomEvent(eventId, attributes.ToDictionary(static pair => pair.Key, static pair => pair.Value ?? ""));
    }

    internal static void Reset() => homeshow = false;

    static void SendIfGiven(string eventId, string key, string? value)
    {
        if (!string.IsNullOrEmpty(value))
            CustomEvent(eventId, key, value);
    }
}
