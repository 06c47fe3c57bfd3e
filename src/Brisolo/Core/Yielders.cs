namespace Brisolo;

/// <summary>How the game's routines wait for game time. The usual durations are shared, so waiting allocates nothing.</summary>
public static class Yielders
{
    public static Wait WaitForSeconds(float seconds) => Wait.Seconds(seconds);
}
