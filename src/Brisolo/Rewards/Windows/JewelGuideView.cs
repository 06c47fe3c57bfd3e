/*
 * Builds the jewel guide from three separately moving parts over a dimmed ground, and animates it
 * in and out. The button first tells JewelGuide that the guide was answered, then closes the
 * window. Disappear runs the closing timeline, and early in it TipOut starts the jewel flight and
 * releases the jewels that JewelGuide held back. Appear puts back all that Disappear moves, so the
 * same window can open again.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Hands the player his first jewels, in three parts: a ribbon, what jewels are good for, and a tray. When it closes the
/// tray tips them out, and only then can they be spent.
/// </summary>
public sealed class JewelGuideView : Window
{
    const float Width = 540;
    const float Scale = 1.22f;
    const float TipDegrees = -10;
    const float Dip = 50;
    const float WayOut = 1100;
    const float ROTATE_ANIMATION_TIME = 0.5f;
    const float MOVE_ANIMATION_TIME = 0.65f;
    const float MOVE_ANIMATION_TIME2 = 0.25f;
    const float SecondsToJewels = 0.2f;
    /// <summary>
    /// This and SecondsToGone are counted from the start of the closing, not as lengths: the dim
    /// fades for 1.9 - 1 = 0.9 seconds.
    /// </summary>
    const float SecondsToLeaving = 1;
    const float SecondsToGone = 1.9f;
    const float AppearSeconds = 0.25f;

    /// <summary>
    /// At 0.3 of the time a part has gone 4% the wrong way, a short wind-up before it leaves: the
    /// top, bound for 1100, first sinks to -44.
    /// </summary>
    static readonly Curve _hideMoveCurve = new((0, 0), (0.3f, -0.04f), (1, 1));

    UiRect RTF_top = null!, RTF_middle = null!, RTF_bottom = null!;
    /// <summary>
    /// The tray turns on its own object while RTF_bottom, its parent, carries the shift, so the
    /// tilt and the dip do not disturb each other.
    /// </summary>
    SceneObject TR_bottom_pivot = null!, RTF_jewel = null!;
    CanvasGroup dim = null!;

    protected override void Build()
    {
        dim = Object.AddGround("Dim", Inks.Dim).Object.Add<CanvasGroup>();
        dim.Object.AddRays();

        RTF_middle = AddPart("Middle", fromMiddle: 190);
        SceneObject lesson = RTF_middle.Object.AddCard("Lesson", "PanelCream");
        lesson.Get<RowLayout>()!.Padding = new Padding(24, 24, 64, 30);
        SceneObject trade = lesson.AddRow("Trade");
        trade.AddPicture("Advert", "IconAd", 96);
        trade.AddPicture("Arrow", "IconArrowRight", 60);
        trade.AddPicture("Jewel", "IconJewel", 96);
        lesson.AddParagraph("Text", LocaleKey.Gem_Guide_Desc1.Locale(), TextSizes.Heading);
        lesson.AddParagraph("Sources", LocaleKey.Gem_Guide_Desc2.Locale()).Soft();

        RTF_top = AddPart("Top", fromMiddle: 360);
        RTF_top.Object.AddRibbon(LocaleKey.SHOP_GEM_TITLE.Locale(), "RibbonPurple");

        RTF_bottom = AddPart("Bottom", fromMiddle: -220);
        TR_bottom_pivot = RTF_bottom.Object.AddCard("Tray", "CardGold");
        TR_bottom_pivot.Get<RowLayout>()!.Padding = new Padding(24, 24, 16, 30);
        RTF_jewel = TR_bottom_pivot.AddPicture("Jewels", "IconJewels", 210).Object;
        // Uses the same constant that JewelGuide.Start pays and TipOut plays, so the button cannot
        // promise another amount.
        string gift = $"{LocaleKey.Get.Locale()}  {Amounts.Of(ECurrencyType.Jewel, GameManager.JEWEL_GUIDE_COUNT)}";
        // Answer deletes the stored mark that would open the guide again at the next stage. It
        // hangs on the button alone, so a player who quits with the window open meets the guide
        // again.
        CloseButton = TR_bottom_pivot.AddButton("CloseButton", ButtonColor.Green, gift)
            .OnClick(JewelGuide.Answer).OnClick(Close);
    }

    protected override void OnOpen() => uiManager.Counters.Reveal(ECurrencyType.Jewel);

    protected override Tween Appear()
    {
        // Undoes the end of Disappear, which leaves the parts 1100 away, the tray tilted and the
        // jewels at scale 0. It has to happen before the tweens below are made.
        RTF_top.AnchoredPosition = RTF_middle.AnchoredPosition = RTF_bottom.AnchoredPosition = default;
        (TR_bottom_pivot.LocalAngles, RTF_jewel.LocalScale, dim.Alpha) = (default, Vector3.One, 0);
        return Tweens.Sequence().Then(dim.TweenAlpha(1, AppearSeconds))
            .With(RTF_top.Object.PopUp(AppearSeconds)).With(RTF_middle.Object.PopUp(AppearSeconds)).With(RTF_bottom.Object.PopUp(AppearSeconds));
    }

    /// <summary>
    /// Jewels shrink in 0.2 seconds while the tray tilts for 0.5 and dips for 0.25. The wait fills
    /// the 0.5 seconds left until second 1; then the parts leave for 0.65 and the dim fades until
    /// 1.9.
    /// </summary>
    protected override Tween Disappear() => Tweens.Sequence()
        .Then(RTF_jewel.TweenScale(0, SecondsToJewels).Ease(Ease.InBack).OnDone(TipOut))
        .With(TR_bottom_pivot.TweenLocalAngles(new Vector3(0, 0, TipDegrees), ROTATE_ANIMATION_TIME).Ease(Ease.OutBack))
        .With(RTF_bottom.TweenAnchoredPositionY(-Dip, MOVE_ANIMATION_TIME2))
        .Wait(SecondsToLeaving - ROTATE_ANIMATION_TIME)
        .Then(Leave(RTF_top, WayOut)).With(Leave(RTF_middle, WayOut)).With(Leave(RTF_bottom, -WayOut))
        .With(dim.TweenAlpha(0, SecondsToGone - SecondsToLeaving));

    /// <summary>
    /// The way is the height to end at, not a distance: positive leaves upwards, negative
    /// downwards.
    /// </summary>
    static Tween Leave(UiRect part, float way) => part.TweenAnchoredPositionY(way, MOVE_ANIMATION_TIME).Curve(_hideMoveCurve);

    /// <summary>
    /// Runs when the jewel picture has shrunk away, 0.2 seconds into the closing. The jewels can
    /// therefore be spent while the window is still leaving.
    /// </summary>
    void TipOut()
    {
        uiManager.JewelEffector.Play(GameManager.JEWEL_GUIDE_COUNT, spreadPoint: RTF_jewel);
        JewelGuide.ReleaseJewels();
    }

    /// <summary>A part rests at (0, 0) of a place of its own, so that it is easily put back.</summary>
    UiRect AddPart(string name, float fromMiddle)
    {
        // The outer box holds the offset and the scale, so tweens can treat 0 as the resting place
        // of each part. Inner lengths are scaled with it: a way of 1100 covers 1100 * 1.22 = 1342
        // outside.
        SceneObject place = Object.AddBox($"{name}Place").Pin(Anchor.Center, 0, fromMiddle).Object;
        place.LocalScale = new Vector3(Scale);
        return place.AddColumn(name).GetOrAdd<UiRect>().Sized(Width, 0);
    }
}
