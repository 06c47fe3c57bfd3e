using System.Collections;

namespace Vantrel;

/// <summary>Assets of one type that belong together, such as the thumbnails of a list, found by place or by name.</summary>
public abstract class AssetGroupBase<T> : AssetGroupEditBase, IReadOnlyList<T>
    where T : class
{
    readonly List<(string Name, T Asset)> asset = [];
    readonly Dictionary<string, T> Cache = [];

    /// <summary>For long lists. Of two assets with one name the later one is found then.</summary>
    public bool useFindCaching { get; set; }

    public IReadOnlyList<T> Asset => this;

    public int Count => asset.Count;

    public T this[int index] => asset[index].Asset;

    /// <summary>Assets don't know their own names.</summary>
    public void Add(string name, T item) => asset.Add((name, item));

    public T? Find(string name, bool ignoreCase = false)
    {
        if (Cache.TryGetValue(name, out T? cached))
            return cached;
        StringComparison comparison = ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        T? found = asset.Find(entry => entry.Name.Equals(name, comparison)).Asset;
        if (found != null && useFindCaching)
            Cache[name] = found;
        return found;
    }

    public bool TryGet(int index, out T? assets) => (assets = asset.ElementAtOrDefault(index).Asset) != null;

    public Dictionary<string, T> ToDictionary()
    {
        var map = new Dictionary<string, T>(Count);
        SetDictionaryJob(map);
        return map;
    }

    public void SetDictionaryJob(Dictionary<string, T> map) => asset.ForEach(entry => map[entry.Name] = entry.Asset);

    public void DestroyObject() => Object.Destroy();

    public override void OnEdit()
    {
        asset.Clear();
        Cache.Clear();
    }

    public IEnumerator<T> GetEnumerator() => asset.Select(static entry => entry.Asset).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    protected override void OnWake()
    {
        if (useFindCaching)
            SetDictionaryJob(Cache);
    }

    protected override void OnDestroy()
    {
        asset.ForEach(entry => Unload(entry.Asset));
        OnEdit();
    }

    protected abstract void Unload(T item);
}
