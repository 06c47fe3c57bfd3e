/*
 * Fetches texts, pictures and assets, either at once or through a callback. The callback forms
 * wait in a routine built by After, but blank file paths and cached assets are answered inside the
 * call itself, so callers must be ready for both. Web loads, blocking or not, pass through
 * Succeeded, which also hands good answers to the network clock.
 */
using Brisolo.Content;
using Zt;

namespace Rv;

/// <summary>Loading from beside the program, from the web and from the assets. What can't be had arrives as an empty text, or null.</summary>
public sealed partial class GameCtrl
{
    /// <summary>
    /// Filled only by LoadResourceAsync, and only with what was found, so a path that gave null is
    /// looked up again.
    /// </summary>
    readonly Dictionary<string, object> resourceCache = [];

    public static string LoadStreamingAsset(string path) => string.IsNullOrWhiteSpace(path) ? "" : ContentFiles.ReadFile(path) ?? "";

    public static T? LoadResource<T>(string path)
        where T : class => Assets.Find<T>(path);

    /// <summary>What was loaded before is handed over at once.</summary>
    public static void LoadResource<T>(string path, Action<T?> onLoaded)
        where T : class
    {
        if (inst.resourceCache.TryGetValue(path, out object? known))
            onLoaded(known as T);
        else
            LoadResourceAsync(path, onLoaded);
    }

    /// <summary>
    /// Looks the asset up even when it is cached, and replaces the cached one with what it finds.
    /// </summary>
    public static void LoadResourceAsync<T>(string path, Action<T?> onLoaded)
        where T : class => inst.StartRoutine(After(Wait.EndOfFrame, () =>
        {
            T? loaded = LoadResource<T>(path);
            if (loaded != null)
                inst.resourceCache[path] = loaded;
            onLoaded(loaded);
        }));

    public void LoadStreamingAsset(string path, Action<string> onLoaded)
    {
        Log.Info("loading streaming asset : " + path);
        if (string.IsNullOrWhiteSpace(path))
            onLoaded("");
        else
            StartRoutine(After(Wait.NextFrame, () => onLoaded(LoadStreamingAsset(path))));
    }

    public void LoadStreamingTexture(string path, Action<Picture?> onLoaded)
    {
        if (string.IsNullOrWhiteSpace(path))
            onLoaded(null);
        else
            StartRoutine(After(Wait.NextFrame, () => onLoaded(PngFile.ToPicture(ContentFiles.ReadBytes(path)))));
    }

    /// <summary>
    /// Holds up the caller until the request is done; the form with a callback does not.
    /// </summary>
    public string LoadWebText(string url) => LoadWebNow(url)?.Text ?? "";

    public Picture? LoadWebTexture(string url) => PngFile.ToPicture(LoadWebNow(url)?.Bytes);

    public void LoadWebTexture(string url, Action<Picture?> onLoaded) => LoadWebResource(url, file => onLoaded(PngFile.ToPicture(file)));

    public void LoadWebText(string url, Action<string> onLoaded) => LoadWeb(url, request => onLoaded(request?.Text ?? ""));

    public void LoadWebResource(string url, Action<byte[]?> onLoaded) => LoadWeb(url, request => onLoaded(request?.Bytes));

    static async Steps After(Wait wait, Action action)
    {
        await wait;
        action();
    }

    /// <summary>
    /// The outcome is judged inside the routine, once the request is done: before that, a missing
    /// error would not mean success.
    /// </summary>
    void LoadWeb(string url, Action<WebRequest?> onLoaded)
    {
        var request = WebRequest.Get(url);
        StartRoutine(After(Wait.Until(() => request.IsDone), () => onLoaded(Succeeded(request) ? request : null)));
    }

    WebRequest? LoadWebNow(string url)
    {
        var request = WebRequest.Get(url);
        request.Block();
        return Succeeded(request) ? request : null;
    }

    /// <summary>
    /// More than a test: an answer without an error goes to onWebResponse, which takes the network
    /// time from its date if none is known yet.
    /// </summary>
    bool Succeeded(WebRequest request)
    {
        if (request.Error == null)
            onWebResponse(request);
        else
            Log.Warning($"request failed from url : {request.UrlWithoutQuery} {request.Error}");
        return request.Error == null;
    }
}
