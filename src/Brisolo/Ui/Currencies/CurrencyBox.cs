using Brisolo.Content;
using Vantrel.UI;

namespace Brisolo;

/// <summary>One of the white boxes with what the player has: an icon that hops when something arrives, and a large number.</summary>
public sealed class CurrencyBox : CurrencyHUDBase_Long
{
    const float Width = 142;
    const float Height = 37;
    const float IconSize = 42;
    const float Gap = 5;
    const int ShortNumber = 5;          // letters from which on they are a little smaller
    const float LargeLetters = 28;
    const float SmallerLetters = 25;
    const int MostIcons = 10;
    const float ShakeSeconds = 0.35f;
    static readonly Vector3 ShakeWidth = new(9, 0, 0);

    Label count = null!;
    long amount;
    bool hasChanged;

    protected override bool SharesFx => true;

    /// <summary>Puts a box into its place in the column.</summary>
    public static CurrencyBox Build(CurrencyView column, ECurrencyUIType type, string icon, bool isShown)
    {
        SceneObject place = column.Add(type, Width, Height, isShown).Object;
        SceneObject body = place.AddPanel(type.ToString(), "SmallPill").Rect.Stretch().Object;
        return body.Add<CurrencyBox>(box =>
        {
            box.Icon = body.AddPicture("Icon", icon, IconSize);
            box.Icon.Rect.Pin(Anchor.Left, -6);
            box.count = body.AddText("Count", "0");
            (box.count.Align, box.count.Shrinks) = (Anchor.Right, true);
            box.count.Rect.Stretch(left: IconSize + Gap, right: 12);
        });
    }

    /// <summary>Several changes within a frame are counted as one.</summary>
    public void Count(long newAmount) => (amount, hasChanged) = (newAmount, true);

    /// <summary>Shows another amount at once: another purse, or what was there when the game began.</summary>
    public void Jump(long newAmount)
    {
        (amount, hasChanged) = (newAmount, false);
        Refresh(newAmount, useSkipAnim: true);
    }

    /// <summary>There is not enough.</summary>
    public void Refuse()
    {
        Tweens.Kill(Object);
        Object.Get<UiRect>()!.AnchoredPosition = Vector2.Zero;
        Object.PunchPosition(ShakeWidth, ShakeSeconds).Id(Kit.TweenId);
        count.Color = Inks.Coral;
        count.TweenColor(Inks.Ink, ShakeSeconds).Ease(Ease.InQuad).Id(Kit.TweenId);
    }

    protected override void OnLateFrame()
    {
        if (!hasChanged)
            return;
        hasChanged = false;
        Refresh(amount, useSkipAnim: gameManager.isLoading);
    }

    protected override long GetCurrencyValue_FromUserData() => amount;

    protected override void Show(long value)
    {
        Common.Helper.SetCountText(value, count);
        count.Size = count.Length < ShortNumber ? LargeLetters : SmallerLetters;
    }

    // What people pay comes to the cook first.
    protected override bool PlayFx(CurrencyEffector fx, long gain, OnPlayAbsorb setOff)
    {
        if (fx is not CustomeCurrencyEffector effector || effector.LastPlayFrame == Clock.Frame)
            return false;
        // What is swept up comes in many small gains: large ones must not bury the screen.
        int icons = (int)Math.Clamp(MathF.Sqrt(gain / gameManager.MoneyUnit), 1, MostIcons);
        Common.Helper.CurrencyEffectorPlay(effector, icons, setOff, spreadPoint: uiManager.PlaceOfPlayer);
        return effector.LastPlayFrame == Clock.Frame;
    }
}
