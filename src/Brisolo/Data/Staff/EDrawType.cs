namespace Vantrel.Statics;

/// <summary>The ways to draw staff: one, several at once, or one for a video.</summary>
public enum EDrawType
{
    None,
    One,
    Multi,
    AD,
}
