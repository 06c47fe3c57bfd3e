namespace Hearth;

/// <summary>How heavy letters are, and the outline around them. What reads well differs from one <see cref="Typeface"/> to the next.</summary>
public sealed record LetterStyle(bool IsBold, Color OutlineColor = default, float OutlineWidth = 0)
{
    public void ApplyTo(Label label) => (label.IsBold, label.OutlineColor, label.OutlineWidth) = (IsBold, OutlineColor, OutlineWidth);
}
