namespace Brisolo;

/// <summary>Times as players read them. Nothing left is "0s".</summary>
public static class TimerText
{
    /// <summary>Days, hours and minutes; only seconds in the last minute.</summary>
    public static string Of(TimeSpan left) =>
        IsLastMinute(left) ? LastSeconds(left) : $"{left.Days}d {left.Hours}h {left.Minutes}m";

    /// <summary>No more than what matters: days without seconds, hours only when there are some.</summary>
    public static string Short(TimeSpan left)
    {
        if (IsLastMinute(left))
            return LastSeconds(left);
        if (left.Days > 0)
            return $"{left.Days}d {left.Hours}h {left.Minutes}m ";
        string hours = left.Hours > 0 ? $"{left.Hours}h " : "";
        return $"{hours}{left.Minutes}m {left.Seconds}s";
    }

    /// <summary>For what never lasts an hour.</summary>
    public static string InMinutes(TimeSpan left) => IsLastMinute(left) ? LastSeconds(left) : $"{left.Minutes}m {left.Seconds}s";

    static bool IsLastMinute(TimeSpan left) => left.TotalMinutes < 1;

    static string LastSeconds(TimeSpan left) => $"{Math.Max(left.Seconds, 0)}s";
}
