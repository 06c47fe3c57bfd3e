namespace Brisolo;

/// <summary>
/// Times as buttons and gauges show them, in letters that are handed to a label as they are: they change every second.
/// What an array doesn't need for a shorter time is empty at its end, see <see cref="Kit.WriteTimer"/>.
/// </summary>
public static class TimerTexts
{
    internal const int RoomForDays = 16;     // letters

    const int SecondsInMinute = 60;
    const int MinutesInHour = 60;
    const int MinutesInDay = 24 * MinutesInHour;

    /// <summary>Seconds as "02m 05s".</summary>
    public static char[] MinutesAndSeconds(float boostTime)
    {
        (int minutes, int seconds) = Math.DivRem((int)boostTime, SecondsInMinute);
        return $"{minutes:00}m {seconds:00}s".ToCharArray();
    }

    /// <summary>Seconds as "02:05".</summary>
    public static char[] ShortMinutesAndSeconds(float boostTime)
    {
        (int minutes, int seconds) = Math.DivRem((int)boostTime, SecondsInMinute);
        return $"{minutes:00}:{seconds:00}".ToCharArray();
    }

    /// <summary>Minutes as "2d 02h 00m", or "1h 30m" on the last day. The array needs room for 11 letters.</summary>
    public static void WriteDays(Span<char> timer, float boostTime)
    {
        (int days, int hours, int minutes) = Split(boostTime);
        timer.Clear();
        _ = days > 0 ? timer.TryWrite($"{days}d {hours:00}h {minutes:00}m", out _) : timer.TryWrite($"{hours}h {minutes:00}m", out _);
    }

    /// <summary>Minutes as "1d 09:20", or "01:30" on the last day. The array needs room for 9 letters.</summary>
    public static void WriteShortDays(char[] timer, float boostTime)
    {
        (int days, int hours, int minutes) = Split(boostTime);
        string lead = days > 0 ? $"{days}d " : hours > 9 ? " " : "";
        Array.Clear(timer);
        timer.AsSpan().TryWrite($"{lead}{hours:00}:{minutes:00}", out _);
    }

    static (int Days, int Hours, int Minutes) Split(float minutes)
    {
        (int days, int rest) = Math.DivRem((int)minutes, MinutesInDay);
        return (days, rest / MinutesInHour, rest % MinutesInHour);
    }
}
