namespace Hearth;

/// <summary>
/// What others do to a file takes a moment: a virus scanner holds it, a sync client has written half of it. So whatever
/// fails is tried again for some seconds, which each start and each save has only once, however many files are in use.
/// </summary>
public static class Patience
{
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(0.1);

    static TimeSpan waited;

    /// <summary>Set to less by whoever knows that nothing will change.</summary>
    public static TimeSpan Longest { get; set; } = TimeSpan.FromSeconds(5);

    internal static void Renew() => waited = default;

    /// <summary>Waits for a moment. False when it has been long enough.</summary>
    internal static bool Lasts()
    {
        if (waited >= Longest)
            return false;
        waited += Pause;
        Thread.Sleep(Pause);
        return true;
    }

    internal static void Try(Action work) => Try<object?>(() =>
    {
        work();
        return null;
    });

    internal static T Try<T>(Func<T> work)
    {
        while (true)
        {
            try
            {
                return work();
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException && waited < Longest)
            {
                Lasts();
            }
        }
    }
}
