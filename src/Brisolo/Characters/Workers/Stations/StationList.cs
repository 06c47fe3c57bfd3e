namespace Brisolo;

/// <summary>
/// The stations of one kind in the open restaurant, the first zone's first. It outlives the restaurant, so it keeps none of
/// them; and reading it allocates nothing.
/// </summary>
public sealed class StationList<T>
    where T : class
{
    readonly Func<GameManager, IReadOnlyList<T>[]>? byZone;
    readonly Func<GameManager, T?>? single;

    public StationList(Func<GameManager, IReadOnlyList<T>[]> byZone) => this.byZone = byZone;

    /// <summary>For a station of which a restaurant has one at most. It counts as one of the first zone.</summary>
    public StationList(Func<GameManager, T?> single) => this.single = single;

    /// <summary>Those that are built, for a <c>foreach</c>.</summary>
    public Walk Built() => new(single?.Invoke(gameManager), byZone?.Invoke(gameManager) ?? []);

    public struct Walk(T? single, IReadOnlyList<T>[] zones)
    {
        int zone;
        int next;

        public (T Station, int Zone) Current { get; private set; }

        public readonly Walk GetEnumerator() => this;

        public bool MoveNext()
        {
            if (single != null)
                return next++ == 0 && StopsAt(single);
            for (; zone < zones.Length; (zone, next) = (zone + 1, 0))
            {
                while (next < zones[zone].Count)
                {
                    if (StopsAt(zones[zone][next++]))
                        return true;
                }
            }

            return false;
        }

        bool StopsAt(T station)
        {
            Current = (station, zone);
            return station is Component { IsLive: true };
        }
    }
}
