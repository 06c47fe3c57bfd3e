/*
 * Asks the player for the look of one station and hands the answer to a LookChoice. Build makes
 * the cards and buttons, Show fills them for a choice, and a press on a card goes through Preview,
 * which moves the tick, swaps the buttons and tries the look on. The choice field is the question
 * still open: Take and OnClose both empty it before they act, so a question is answered once.
 */
using Brisolo.Content;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The looks of one station side by side, for every kind of station, new grade or not. The selected one is tried on in the
/// restaurant; the buttons below take it: a basic one for nothing, a premium one for jewels or a video.
/// </summary>
public sealed class LookPanel : Window
{
    const int Looks = 3;
    const float Width = 680;
    const float ButtonWidth = 290;

    readonly List<LookCard> cards = [];
    CounterLesson lesson = new();
    LookChoice? choice;
    Label level = null!;
    CanvasGroup buttons = null!;
    Button free = null!;
    CurrencyButtonView forJewels = null!;
    CurrencyButtonView forVideo = null!;

    /// <summary>The look that the station has on for a try.</summary>
    public int Selected { get; private set; }

    /// <summary>What the hand of the counter's tutorial points at, step by step.</summary>
    public SceneObject[] TutorialObjects => [.. cards.Select(static card => card.Object)];

    /// <summary>Where the station that tries the looks on is seen.</summary>
    public Vector2? StationOnScreen => choice != null ? Camera.Main?.WorldToScreen(choice.Station.Object.Position + Vector3.UnitY) : null;

    /// <summary>
    /// Only Show sets a choice, so the panel must be given one before it can open.
    /// </summary>
    public override bool CanOpen => choice != null;

    public override void FillWithSample()
    {
        level.Text = LookChoice.LevelText(grade: 1);
        foreach ((int look, Picture picture) in Grills.Looks.Photograph(1, FirstRestaurant.Layout.Theme).typeSprites.Index())
            cards[look].Show(picture, $"{LocaleKey.UPGRADE_ABILITY_SPEED.Locale()} {AbilityLine.Better}+22%</color>", "+4");
        // With no choice set, this only marks the card and swaps the buttons; no station changes.
        Preview(0);
    }

    internal void Show(LookChoice asked)
    {
        (choice, lesson) = (asked, new());
        Frame!.Title.Text = (asked.IsNewGrade ? LocaleKey.LOOK_CHOOSE : LocaleKey.LOOK_CHANGE).Locale();
        level.Text = LookChoice.LevelText(asked.Station.grade);
        Picture[] pictures = asked.Station.LookPictures;
        foreach ((int look, LookCard card) in cards.Index())
        {
            // A station with two pictures hides the third card.
            card.Object.Active = look < pictures.Length;
            if (card.Object.Active)
                card.Show(pictures[look], asked.AbilityText(look), asked.StarText(look));
        }

        // Comes last because it uses the new choice and the new lesson.
        Preview(asked.Station.Look);
    }

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.LOOK_CHOOSE.Locale(), width: Width);
        level = body.AddLabel("Level", "", TextSizes.Heading);
        SceneObject row = body.AddRow("Looks", gap: 2);
        cards.AddRange(Enumerable.Range(0, Looks).Select(look => new LookCard(row, look, () => Preview(look))));

        SceneObject ways = body.AddRow("Buttons");
        buttons = ways.Add<CanvasGroup>();
        free = ways.AddButton("FreeLookButton", ButtonColor.Green, LocaleKey.SELECT.Locale(), width: ButtonWidth).OnClick(() => Take(Selected));
        forJewels = ways.AddPriceButton("JewelLookButton", ButtonWidth, Buttons.UsualHeight);
        forJewels.Set(ECurrencyType.Jewel, GameManager.AD_JEWEL_USE_VALUE, () => Take(Selected));
        forVideo = ways.AddPriceButton("VideoLookButton", ButtonWidth, Buttons.UsualHeight);
        forVideo.Set(ECurrencyType.AD, 0, TakeForVideo);
    }

    protected override void OnClose()
    {
        (LookChoice? left, choice) = (choice, null);
        // A choice still here means that the player closed the panel without taking a look.
        if (left is { IsAsked: true })
            left.Decline();
    }

    void Preview(int look)
    {
        Selected = look;
        foreach ((int at, LookCard card) in cards.Index())
            card.IsSelected = at == look;
        free.Object.Active = !Facility.IsPremium(look);
        forJewels.Object.Active = forVideo.Object.Active = Facility.IsPremium(look);
        choice?.Station.Preview(look);

        bool isLesson = choice is { IsNewGrade: true, Facility.Kind: EUpgradeObjectView.COUNTER };
        if (isLesson)
            lesson.Previewed(look);
        // In the lesson, trying look 1 gives order 2 and keeps the buttons locked; look 2 gives
        // order 3, the last step, and frees them.
        buttons.Interactable = !(isLesson && lesson.LocksButtons);
    }

    void Take(int look)
    {
        Taptic.Light();
        (LookChoice? taken, choice) = (choice, null);
        if (taken is { IsAsked: true })
            taken.Take(look);
        // This leads to OnClose, which finds the choice already empty and so declines nothing.
        Close();
    }

    void TakeForVideo()
    {
        if (choice is not { } asked)
            return;
        // Kept from before the video, so a card pressed later cannot change which look it pays
        // for.
        int look = Selected;
        AdsHelper.RewardedVideo.Show(asked.Facility.Video, "", _ =>
        {
            // By now the panel may have closed or may ask about another station; then no look is
            // taken.
            if (choice == asked)
                Take(look);
            VirtualJoystick.Instance?.JoystickClear();
        });
    }
}
