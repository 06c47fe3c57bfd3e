namespace Brisolo;

/// <summary>How long an event stays open, in words.</summary>
public static class EventTimeTexts
{
    /// <summary>For its window: "6d 23h 59m ".</summary>
    public static string Long(TimeSpan left) => left < TimeSpan.Zero ? "0d 0h 0m" : $"{left.Days}d {left.Hours}h {left.Minutes}m ";

    /// <summary>For its button: "6d 23h ", and on the last day "5h 3m ".</summary>
    public static string Short(TimeSpan left) => left switch
    {
        { Ticks: < 0 } => "0m",
        { Days: > 0 } => $"{left.Days}d {left.Hours}h ",
        { Hours: > 0 } => $"{left.Hours}h {left.Minutes}m ",
        _ => $"{left.Minutes}m ",
    };
}
