namespace Brisolo;

/// <summary>How a reward of the pass stands.</summary>
public enum EClaimState
{
    /// <summary>Its track is not open.</summary>
    Locked,

    /// <summary>Its level is still to come.</summary>
    Ahead,

    /// <summary>On the top track: the reward beside it comes first.</summary>
    Behind,

    Waiting,
    Claimed,
}
