/*
 * Animates the label for a gain of one currency. Build leaves it inactive; Show activates it and
 * swaps in a new Rise, which waits, climbs while counting, holds, fades and deactivates the label
 * again. That active flag is also what GetCurrencyUIManager reads to tell whether a gain is
 * showing.
 */
using Vantrel.Statics;
using Vantrel.UI;
using Vantrel.Util;

namespace Brisolo.UI;

/// <summary>What the player has just won of one currency: it rises over the cook while it counts up, stays a moment, and goes.</summary>
public sealed class GetCurrencyUI : Component
{
    const float SecondsBefore = 0.25f;
    const float SecondsRising = 0.5f;
    const float SecondsShown = 0.5f;
    const float SecondsFading = 0.15f;      // the last of those shown
    const float Overlap = 14;               // of the digits' rims

    PrintImageText _text = null!;
    Routine? _curRoutine;

    public static GetCurrencyUI Build(SceneObject parent, ECurrencyType currency)
    {
        SceneObject place = parent.AddWorldCanvas($"Get{currency}", default, rank: LabelRank.Gain);
        place.Active = false;
        return place.Add<GetCurrencyUI>(label => label._text = place.Add<PrintImageText>(digits =>
            (digits.Theme, digits.NeedSign, digits.NeedComma, digits.Spacing) = (ThemeOf(currency), true, true, -Overlap)));
    }

    /// <summary>A new gain takes the place of one that still shows.</summary>
    public void Show(long value, float startHeight, float endHeight)
    {
        Object.Active = true;
        this.SwapCoroutine(ref _curRoutine, Rise(value, startHeight, endHeight));
    }

    /// <summary>
    /// Tokens and event money share the last theme.
    /// </summary>
    static ImageTextTheme ThemeOf(ECurrencyType currency) => currency switch
    {
        ECurrencyType.Money => ImageTextTheme.Theme01,
        ECurrencyType.Jewel => ImageTextTheme.Theme02,
        _ => ImageTextTheme.Theme03,
    };

    async Steps Rise(long value, float startHeight, float endHeight)
    {
        await Yielders.WaitForSeconds(SecondsBefore);
        // An earlier run ended faded out, or was cut off while fading, so the alpha has to be
        // restored.
        _text.ChangeAlpha(1);
        for (float passed = 0; passed < SecondsRising; passed += Clock.Delta)
        {
            // OutQuad is fast first and slow later: halfway, at 0.25 seconds, the share is 0.75,
            // so a gain of 200 reads 150.
            float share = Easing.At(Ease.OutQuad, passed / SecondsRising);
            Object.LocalPosition = new Vector3(0, float.Lerp(startHeight, endHeight, share), 0);
            // Multiplied as double, because a float would lose digits of large gains; the cast
            // cuts off fractions.
            Write((long)(value * (double)share));
            await Wait.NextFrame;
        }

        // The loop stops before its share reaches 1, so the exact total is written here.
        Write(value);
        for (float left = SecondsShown; left > 0; left -= Clock.Delta)
        {
            // The cap keeps the label opaque until 0.15 seconds are left; with 0.075 left the
            // alpha is 0.5.
            _text.ChangeAlpha(Math.Min(left / SecondsFading, 1));
            await Wait.NextFrame;
        }

        // Hides the digits, so that the next Show does not flash the old total during its opening
        // wait.
        Write(0);
        Object.Active = false;
    }

    void Write(long value)
    {
        if (value < 1)
            _text.HideText();
        else
            _text.PrintText(value);
    }
}
