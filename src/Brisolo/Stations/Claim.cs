namespace Brisolo;

/// <summary>
/// Who does a certain job at a station, such as filling one stack. The player goes before everybody. A worker takes the
/// job when he sets out, so that no other comes, and is at it once he stands there.
/// </summary>
public sealed class Claim
{
    public bool IsPlayerHere { get; set; }

    public bool IsWorkerHere { get; set; }

    /// <summary>The worker who has taken the job. One who was sent away in the meantime counts as none.</summary>
    public Worker? Worker
    {
        get => field is { Object.ActiveInHierarchy: true } ? field : field = null;
        set;
    }

    public bool IsBusy => IsPlayerHere || IsWorkerHere;

    public void Clear() => (IsPlayerHere, IsWorkerHere, Worker) = (false, false, null);
}
