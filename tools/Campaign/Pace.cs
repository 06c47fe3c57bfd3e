using Brisolo;

namespace Campaign;

/// <summary>How long a restaurant may take, in minutes, and how long its player may wait between two purchases, in seconds.</summary>
sealed record Pace(int FewestMinutes, int MostMinutes, int LongestWait, int LongestEarlyWait)
{
    internal const int EarlyMinutes = 15;

    const int LongestRest = 8;      // minutes in which the gauge of progress stands still

    /// <summary>
    /// Newcomers are the first to leave, so the first restaurant keeps them busier. Half of what it sells for money are the
    /// levels of the staff room: where other staff works, each thing is waited for a little longer.
    /// </summary>
    internal static Pace Of(int stageId) =>
        stageId > 0 ? new(45, 120, 240, 240)
        : Singletons.gameManager.ABStaffRoom == Switches.StaffRoom ? new(60, 100, 180, 60)
        : new(60, 100, 200, 75);

    internal IEnumerable<string> Misses(Stay stay)
    {
        if (!stay.IsFinished)
            yield return $"not finished, he thinks: {stay.LastThought}";
        else if ((stay.Minutes < FewestMinutes && !stay.HasWatchedVideos) || stay.Minutes > MostMinutes)
            yield return $"not in {FewestMinutes} to {MostMinutes} minutes";
        if (stay.LongestWait() is var wait && wait.Seconds > LongestWait)
            yield return $"waits too long for {wait.For}";
        if (stay.LongestWait(EarlyMinutes) is var early && early.Seconds > LongestEarlyWait)
            yield return $"waits too long for {early.For} at the start";
        if (stay.LongestRest() is { Minutes: > LongestRest } rest)
            yield return $"rests too long at {rest.Progress} %";
        if (stay.StageId == 0 && Enum.IsDefined(stay.GuideStep))
            yield return $"the guide still waits for {stay.GuideStep}";
        if (stay.MostMoney >= int.MaxValue)
            yield return "the purse is full";
        if (stay.Errors > 0)
            yield return $"{stay.Errors} errors";
        if (stay.Faults.Length > 0)
            yield return "the inspector has found faults";
    }
}
