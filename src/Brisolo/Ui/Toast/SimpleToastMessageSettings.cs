using Brisolo.Content;

namespace Vantrel.Util.STM;

/// <summary>How toasts look, and where they lie.</summary>
public sealed record SimpleToastMessageSettings
{
    public string BgSprite { get; init; } = "Plate";

    public Color BgColor { get; init; } = Inks.Ink.WithAlpha(0.92f);

    /// <summary>From the middle of the screen's lower edge: above the guide's text.</summary>
    public Vector2 PositionOffset { get; init; } = new(0, 350);

    /// <summary>Until the game sets those of its language.</summary>
    public Typeface? FontAsset { get; init; }

    public LetterStyle? FontMaterial { get; init; }

    public int SortingOrder { get; init; } = 20;
}
