namespace Hearth;

/// <summary>
/// A way from one state to another; without a <see cref="From"/>, from everywhere. The first one that is open decides:
/// if it leads to where the figure is already, the figure stays there.
/// </summary>
public sealed record AnimationChange(string? From, string To, float FadeSeconds, params Condition[] When)
{
    /// <summary>How much of the old state must have been played, as a share of its length; 1 lets it finish.</summary>
    public float After { get; init; }

    internal bool IsOpen(Animator animator, AnimationState now)
    {
        if (From == null ? now.IsHeld : From != now.Name || After > animator.NormalizedTime)
            return false;
        foreach (Condition condition in When)
        {
            if (!condition.Holds(animator))
                return false;
        }

        return true;
    }
}
