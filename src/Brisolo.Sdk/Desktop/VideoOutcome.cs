namespace Zt;

/// <summary>The three ways in which asking for a video can end.</summary>
public enum VideoOutcome
{
    Watched,
    Closed,
    Unavailable,
}
