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

    public static DateTime UtcNow => (startUtc is { } start ? start.AddSeconds(Clock.Now) : DateTime.UtcNow) + skipped;

    /// <summary>Local time; a game with a start date of its own also has its own time zone.</summary>
    public static DateTime Now => startUtc is null ? DateTime.Now + skipped : UtcNow + utcOffset;

    public static void StartAt(DateTime? utc, TimeSpan offset = default)
    {
        utcOffset = offset;
        startUtc = utc is { } start ? DateTime.SpecifyKind(start, DateTimeKind.Utc).AddSeconds(-Clock.Now) : null;
        skipped = TimeSpan.Zero;
    }

    /// <summary>Moves the calendar on, while no game time passes.</summary>
    public static void Skip(TimeSpan time) => skipped += time;
}
