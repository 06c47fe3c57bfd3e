namespace Vantrel.Liftdeck.Analytics;

/// <summary>What the player did with an offer.</summary>
public enum EInteractionType
{
    Seen,
    Click,
}
