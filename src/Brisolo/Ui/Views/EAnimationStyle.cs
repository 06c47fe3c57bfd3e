namespace Vantrel.UIv2;

/// <summary>How a <see cref="SimpleClickAnimation"/> moves.</summary>
public enum EAnimationStyle
{
    Bounce,
}
