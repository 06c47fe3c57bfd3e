namespace Brisolo.Game.Manager;

/// <summary>The calendar, for everything that opens and closes by itself.</summary>
public static class TimerManager
{
    public static DateTime GetCurrentTime() => Calendar.UtcNow;
}
