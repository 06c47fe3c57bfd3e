namespace Brisolo;

/// <summary>The stations of one kind in the open restaurant, the first zone's first. Reading it allocates nothing.</summary>
public sealed class StationList<T>
    where T : class
{
    readonly List<(T Station, int Zone)> found = [];
    readonly Func<GameManager, IReadOnlyList<T>[]>? byZone;
    readonly Func<GameManager, T?>? single;

    public StationList(Func<GameManager, IReadOnlyList<T>[]> byZone) => this.byZone = byZone;

    /// <summary>For a station of which a restaurant has one at most. It counts as one of the first zone.</summary>
    public StationList(Func<GameManager, T?> single) => this.single = single;

    /// <summary>Those that are built. The list is used again by the next call.</summary>
    public List<(T Station, int Zone)> Built()
    {
        found.Clear();
        Add(single?.Invoke(Singletons.gameManager), zone: 0);
        IReadOnlyList<T>[] zones = byZone?.Invoke(Singletons.gameManager) ?? [];
        for (int zone = 0; zone < zones.Length; zone++)
        {
            for (int i = 0; i < zones[zone].Count; i++)
                Add(zones[zone][i], zone);
        }

        return found;
    }

    void Add(T? station, int zone)
    {
        if (station is Component { IsLive: true })
            found.Add((station, zone));
    }
}
