using System.Globalization;

namespace Vantrel.UI;

/// <summary>Shows a whole number in images that stand where somebody put them, with the digits of the first theme.</summary>
public sealed class PrintImageTextWithFixedImageComponents : Component
{
    const int MostDigits = 10;

    /// <summary>From left to right.</summary>
    public IReadOnlyList<Image> PrintImages { get; set; } = [];

    /// <summary>A negative number shows nothing, and one that is too long shows nines.</summary>
    public void PrintWithFixedImageComponent(int number)
    {
        Span<char> digits = stackalloc char[MostDigits];
        int length = 0;
        if (number >= 0)
            number.TryFormat(digits, out length, provider: CultureInfo.InvariantCulture);
        if (length > PrintImages.Count)
            digits.Fill('9');
        for (int slot = 0; slot < PrintImages.Count; slot++)
        {
            PrintImages[slot].Object.Active = slot < length;
            if (slot < length)
                PrintImages[slot].Picture = ImageTextManager.Instance.GetTargetSprite(ImageTextTheme.Theme01, (CharacterType)(digits[slot] - '0'));
        }
    }
}
