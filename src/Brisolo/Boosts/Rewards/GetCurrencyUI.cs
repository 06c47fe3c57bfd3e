/*
 * Shows a won amount on a world canvas that stays inactive between gains. Show activates it and
 * starts Rise, which waits, lifts the label while counting up, holds the full amount and then
 * hides it again. The running routine is kept in _curRoutine, so that the next Show can replace
 * it.
 */
using System.Collections;
using Brisolo.Content;
using Vantrel.Statics;
using Vantrel.Util;

namespace Brisolo.UI;

/// <summary>What the player has just won of one currency: it rises over the cook while it counts up, stays a moment, and goes.</summary>
public sealed class GetCurrencyUI : Component
{
    const float SecondsBefore = 0.25f;
    const float SecondsRising = 0.5f;
    const float SecondsShown = 0.5f;
    const float LetterSize = 44;

    Label _text = null!;
    Routine? _curRoutine;

    public static GetCurrencyUI Build(SceneObject parent, ECurrencyType currency)
    {
        SceneObject place = parent.AddWorldCanvas($"Get{currency}", default);
        Color rim = currency == ECurrencyType.Money ? Inks.Deep(Inks.Green) : Inks.Deep(Inks.Blue);
        place.Active = false;
        return place.Add<GetCurrencyUI>(label => label._text = place.AddText("Amount", "", LetterSize).Rimmed(rim, 5));
    }

    /// <summary>A new gain takes the place of one that still shows.</summary>
    public void Show(int value, float startHeight, float endHeight)
    {
        Object.Active = true;
        this.SwapCoroutine(ref _curRoutine, Rise(value, startHeight, endHeight));
    }

    /// <summary>
    /// Height and number share one eased value, fast at first: after 0.25 of the 0.5 seconds
    /// OutQuad gives 0.75, so a gain of 100 reads 75.
    /// </summary>
    IEnumerator Rise(int value, float startHeight, float endHeight)
    {
        yield return Yielders.WaitForSeconds(SecondsBefore);
        for (float passed = 0; passed < SecondsRising; passed += Clock.Delta)
        {
            float share = Easing.At(Ease.OutQuad, passed / SecondsRising);
            Object.LocalPosition = new Vector3(0, float.Lerp(startHeight, endHeight, share), 0);
            Write((int)(value * share));
            yield return null;
        }

        // The loop ends before the share reaches 1, so the exact amount has to be written here.
        Write(value);
        yield return Yielders.WaitForSeconds(SecondsShown);
        // Emptied before hiding, so that the next gain starts blank during its opening wait.
        Write(0);
        Object.Active = false;
    }

    /// <summary>
    /// Amounts below 1 leave the label blank, as in the first frame of the rise, when the share is
    /// 0.
    /// </summary>
    void Write(int value)
    {
        if (value < 1)
            _text.Text = "";
        else
            Common.Helper.SetCountText(value, _text);
    }
}
