namespace Brisolo;

/// <summary>The waits that timed routines share. One for each duration: waiting allocates nothing.</summary>
public static class Yielders
{
    public static Wait WaitForSeconds(float seconds) => Wait.Seconds(seconds);
}
