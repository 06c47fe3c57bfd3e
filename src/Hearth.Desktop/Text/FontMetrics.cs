using System.Text;

namespace Hearth.Desktop;

/// <summary>The true width of letters, for texts that will be seen.</summary>
sealed class FontMetrics : TextMetrics
{
    public override bool Has(Typeface font, Rune letter, bool isBold) => Fonts.Get(font, letter, isBold) is { Advance: > 0 } or { Outline: not null };

    public override float Advance(Typeface font, Rune letter, bool isBold) => Fonts.Get(font, letter, isBold).Advance;
}
