using System.Globalization;

namespace Vantrel.Util;

/// <summary>Templates by type and number. Each is built once, below an object that is switched off, and only copied from there.</summary>
public sealed class PrefabLoader
{
    static PrefabLoader? instance;

    readonly SceneObject shelf = new(nameof(PrefabLoader), active: false);
    readonly Dictionary<Type, Dictionary<int, Component>> _resourceSetSet = [];
    readonly Dictionary<Type, string> _resourcePathSet = [];

    PrefabLoader() => shelf.KeepAcrossScenes();

    public static PrefabLoader Instance => instance is { shelf.IsDestroyed: false } ? instance : instance = new PrefabLoader();

    /// <summary>For each type the path of its templates, with "{0}" for the number.</summary>
    public void AddResourcePathes(IReadOnlyList<Type>? types, IReadOnlyList<string>? pathFormats)
    {
        if (types.IsNullOrEmpty() || types.Count != pathFormats?.Count)
        {
            Log.Error("[PrefabLoader.AddResourcePathes] 매개변수가 정상적이지 않습니다.");
            return;
        }

        foreach ((Type type, string format) in types.Zip(pathFormats))
            _resourcePathSet[type] = format;
    }

    public T? GetPrefab<T>(int id)
        where T : Component
    {
        Dictionary<int, Component> loaded = _resourceSetSet.GetOrNew(typeof(T));
        if (!loaded.ContainsKey(id) && Load<T>(id) is { } prefab)
            loaded[id] = prefab;
        return (T?)loaded.GetValueOrDefault(id);
    }

    /// <summary>Whoever still holds one of them may go on using it.</summary>
    public void ClearAllPrefabs<T>() => _resourceSetSet.Remove(typeof(T));

    T? Load<T>(int id)
        where T : Component
    {
        if (!_resourcePathSet.TryGetValue(typeof(T), out string? format))
        {
            Log.Error($"[PrefabLoader.GetPrefab] pathFormat 이 지정되지 않은 리소스를 로드하려 합니다. type: {typeof(T).Name}");
            return null;
        }

        string path = string.Format(CultureInfo.InvariantCulture, format, id);
        T? prefab = Assets.Find<Template>(path)?.Invoke(shelf).Get<T>();
        if (prefab == null)
            Log.Error($"[PrefabLoader.GetPrefab] 프리팹 로드에 실패했습니다. type: {typeof(T).Name},  path: {path}");
        return prefab;
    }
}
