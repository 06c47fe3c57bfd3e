namespace Brisolo.Game.Manager;

/// <summary>The one clock of everything that opens and closes by itself. It knows no time zones, so a journey changes no wait.</summary>
public static class TimerManager
{
    /// <summary>A tester may have gone on to the next day.</summary>
    public static DateTime GetCurrentTime() => Cheats.UtcNow;
}
