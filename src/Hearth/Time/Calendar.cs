namespace Hearth;

#pragma warning disable RS0030 // The one place that reads the computer's calendar.

/// <summary>
/// What day and time it is. By default the computer's own; a game that was given a start date
/// counts on from there with its game time, so that two runs of one script see the same days.
/// </summary>
public static class Calendar
{
    static DateTime? startUtc;
    static TimeSpan utcOffset;
    static TimeSpan skipped;

    /// <summary>The clock of every wait and of every moment that is stored. No journey and no summer time moves it.</summary>
    public static DateTime UtcNow => (startUtc is { } start ? start.AddSeconds(Clock.Now) : DateTime.UtcNow) + skipped;

    /// <summary>Only for what belongs to the player's day. A game with a start date of its own also has its own time zone.</summary>
    public static DateTime LocalNow => ToLocal(UtcNow);

    public static DateTime ToLocal(DateTime utc) => Move(utc, OffsetOf(DateTime.SpecifyKind(utc, DateTimeKind.Utc)), DateTimeKind.Unspecified);

    /// <summary>When summer time ends, an hour comes twice: this gives the later of its moments.</summary>
    public static DateTime ToUtc(DateTime local) => Move(local, -OffsetOf(DateTime.SpecifyKind(local, DateTimeKind.Unspecified)), DateTimeKind.Utc);

    public static void StartAt(DateTime? utc, TimeSpan offset = default)
    {
        utcOffset = offset;
        startUtc = utc is { } start ? DateTime.SpecifyKind(start, DateTimeKind.Utc).AddSeconds(-Clock.Now) : null;
        skipped = TimeSpan.Zero;
    }

    /// <summary>Moves the calendar on, while no game time passes.</summary>
    public static void Skip(TimeSpan time) => skipped += time;

    static TimeSpan OffsetOf(DateTime date) => startUtc is null ? TimeZoneInfo.Local.GetUtcOffset(date) : utcOffset;

    /// <summary>The first and the last year stand for "never", which is the same everywhere.</summary>
    static DateTime Move(DateTime date, TimeSpan by, DateTimeKind kind) => DateTime.SpecifyKind(date.Year is 1 or 9999 ? date : date + by, kind);
}
