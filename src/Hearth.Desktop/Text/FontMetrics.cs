using System.Text;

namespace Hearth.Desktop;

/// <summary>The true width of letters, for texts that will be seen.</summary>
sealed class FontMetrics : TextMetrics
{
    public override bool Has(Rune letter, bool isBold) => Fonts.Get(letter, isBold) is { Advance: > 0 } or { Outline: not null };

    public override float Advance(Rune letter, bool isBold) => Fonts.Get(letter, isBold).Advance;
}
