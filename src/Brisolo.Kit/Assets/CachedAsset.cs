/*
 * Loads assets on first demand and keeps them under the path exactly as the caller wrote it, not
 * under the full path. Get fills the dictionary, and Remove, which Clear uses for each entry,
 * empties it and unloads.
 */
namespace Vantrel.Util;

/// <summary>The assets that somebody has asked for, by their path within a folder. What is dropped here is unloaded.</summary>
public sealed class CachedAsset<T>(string pathBase = "")
    where T : class
{
    readonly Dictionary<string, T> assets = [];

    public string PathBase => pathBase;

    public bool IsCached(string? path) => path != null && assets.ContainsKey(path);

    public T? Get(string? path)
    {
        if (string.IsNullOrEmpty(path))
            return Refuse($"Get : {path}가 Empty 입니다.");
        if (assets.TryGetValue(path, out T? cached))
            return cached;
        // A leading slash leaves the folder out: with the base "UI/", "Icon" becomes "UI/Icon",
        // but "/Icon" stays as it is.
        string fullPath = pathBase.Length == 0 || path.StartsWith('/') ? path : $"{pathBase.TrimEnd('/')}/{path}";
        // A failure is not remembered, so the next Get looks for the asset again.
        return Assets.Find<T>(fullPath) is { } found ? assets[path] = found : Refuse($"Get : {fullPath}는 존재하지 않는 Asset 입니다.");
    }

    public void Caching(params string[]? paths)
    {
        if (paths == null)
            Log.Error("Caching : paths가 null 입니다.");
        Array.ForEach(paths ?? [], path => Get(path));
    }

    public bool Remove(string? path)
    {
        if (string.IsNullOrEmpty(path))
        {
            Log.Warning("Remove : path가 Empty 입니다.");
            return false;
        }

        if (assets.Remove(path, out T? dropped))
            Assets.Unload(dropped);
        return dropped != null;
    }

    /// <summary>
    /// Goes through a copy of the keys, because Remove changes the dictionary meanwhile.
    /// </summary>
    public void Clear() => Array.ForEach([.. assets.Keys], path => Remove(path));

    static T? Refuse(string reason)
    {
        Log.Error(reason);
        return null;
    }
}
