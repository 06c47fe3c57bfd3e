using Brisolo.Content;

namespace Brisolo;

/// <summary>The "x2" or "x4" on a purse while all that is picked up counts two or four times.</summary>
sealed class PriceFactorTag : Component
{
    const float Size = 20;
    const float AppearSeconds = 0.3f;

    Label text = null!;
    int shown = 1;

    internal static void AddTo(CurrencyBox purse)
    {
        Label text = purse.Object.AddLabel("PriceFactor", "", Size).Rimmed(Inks.Red);

        // The note's other corner has the sign of its restaurant.
        text.Rect.Pin(Anchor.TopLeft, -0.8f * Size, -0.45f * Size);
        purse.Object.Add<PriceFactorTag>(tag => tag.text = text);
    }

    protected override void OnFrame()
    {
        int factor = gameManager.Multipliers.OfMoney;
        if (factor == shown)
            return;

        shown = factor;
        text.Text = factor > 1 ? $"x{factor}" : "";
        text.Object.PopUp(AppearSeconds).Id(Kit.TweenId);
    }
}
