namespace Brisolo.Game.Manager;

/// <summary>The one clock of everything that opens and closes by itself. It knows no time zones, so a journey changes no wait.</summary>
public static class TimerManager
{
    public static DateTime GetCurrentTime() => Calendar.UtcNow;
}
