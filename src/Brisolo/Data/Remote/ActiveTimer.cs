namespace Vantrel.Statics;

/// <summary>The days of an event, and a while after them in which its rewards can still be fetched. All ends are included.</summary>
public sealed class ActiveTimer(DateTime start, DateTime end, long extraMinutes, Func<DateTime> getLocalNow)
{
    DateTime extraEnd = end.AddMinutes(extraMinutes);

    public ActiveTimer(DateTime start, DateTime end, Func<DateTime> getLocalNow)
        : this(start, end, 0, getLocalNow)
    {
    }

    /// <summary>An event that is long over. Made anew for each who asks, since a cheat may open it.</summary>
    public static ActiveTimer MIN_TIMER => new(DateTime.MinValue, DateTime.MinValue, static () => Calendar.LocalNow);

    public bool IsLivePeriod => IsBetweenStartAnd(end);

    public bool IsGracePeriod => IsBetweenStartAnd(extraEnd);

    /// <summary>Negative once the event is over.</summary>
    public TimeSpan RemainTime => end - getLocalNow();

    public static ActiveTimer CreateFromRemoteConfig(string enableKey, string startKey, string endKey, Func<DateTime> getLocalNow) =>
        CreateFromRemoteConfig(enableKey, startKey, endKey, extraEndKey: "", getLocalNow);

    public static ActiveTimer CreateFromRemoteConfig(string enableKey, string startKey, string endKey, string extraEndKey, Func<DateTime> getLocalNow)
    {
        if (enableKey.RemoteConfigAsInt() != 1)
            return MIN_TIMER;

        // A date that can't be read is the earliest there is: as a start, it would open the event at once.
        (DateTime from, DateTime until) = (startKey.RemoteConfigAsDateTime(), endKey.RemoteConfigAsDateTime());
        return from == DateTime.MinValue || until == DateTime.MinValue ? MIN_TIMER : new(from, until, extraEndKey.RemoteConfigAsInt(), getLocalNow);
    }

    public void SetEnd() => start = end = extraEnd = DateTime.MinValue;

    public void ForceActive_ForCheat()
    {
        DateTime now = getLocalNow();
        (start, end, extraEnd) = (now.AddDays(-1), now.AddDays(5), now.AddDays(6));
        Log.Warning($"ActiveTimer - _start : {start} / _end : {end} / _extraEnd : {extraEnd}");
    }

    bool IsBetweenStartAnd(DateTime last) => getLocalNow() is var now && start <= now && now <= last;
}
