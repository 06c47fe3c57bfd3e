/*
 * Spins the current wheel free, for jewels or for a video, and counts down while no spin is
 * allowed. Each button ends in Spin, which checks the state, takes the payment, lets
 * RouletteManager draw and give the prize, and hands the turning of the WheelView to Present.
 * Refresh redraws everything from the manager's state; when the show ends, it also frees the
 * buttons that Spin has locked.
 */
using Game.Tutorial;
using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo.Roulette;

/// <summary>The window of the lucky wheel.</summary>
public sealed class RouletteView : PrizeWindow
{
    public const string FreeButtonName = "RouletteGetButton";

    OfferButton free = null!;
    OfferButton forVideo = null!;
    OfferButton forJewels = null!;
    Label wait = null!;
    Label note = null!;

    public WheelView Wheel { get; private set; } = null!;

    public SceneObject FreeButton => free.Button.Object;

    public override bool CanOpen => Roulette.RouletteActive;

    static RouletteManager Roulette => RouletteManager.Instance;

    /// <summary>
    /// While paid spins are left the short wait between them counts, otherwise the wait for the
    /// free one.
    /// </summary>
    static TimeSpan TimeToWait => Roulette.CanSpin ? TimeSpan.Zero : Roulette.SpinsLeft > 0 ? Roulette.UntilPaidSpin : Roulette.UntilFreeSpin;

    /// <summary>
    /// Rounded up, so that 0.2 seconds still read as 1, and the followed value changes once a
    /// second instead of every frame.
    /// </summary>
    static long SecondsToWait => (long)Math.Ceiling(TimeToWait.TotalSeconds);

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.ROULETTE_TITLE.Locale(), "RibbonRed");
        Wheel = WheelView.Build(body);
        note = body.AddParagraph("Note", "");
        SceneObject buttons = body.AddRow("Buttons");
        free = OfferButton.Free(buttons, FreeButtonName);
        forJewels = OfferButton.ForJewels(buttons, "RouletteJewelButton", GameManager.AD_JEWEL_USE_VALUE);
        forVideo = OfferButton.ForVideo(buttons, "RouletteVideoButton");
        wait = buttons.AddPanel("Wait", "Well").Rect.Sized(0, Buttons.UsualHeight).Object.Wide().AddText("Time", "", TextSizes.Amount);

        // The wheel is read at the press, and IsFree is asked again then, so a button that is out
        // of date gives no free spin on the special wheel.
        free.Button.OnClick(() => Spin(Roulette.Wheel, static () => Roulette.IsFree));
        forJewels.Button.OnClick(() => Spin(Roulette.Wheel, PayJewels));
        forVideo.Button.OnClick(() => WatchFor(Roulette.Wheel));
        Follow(static () => (Roulette.Wheel, SecondsToWait, Prize.Conditions), Refresh);
    }

    protected override void OnOpen()
    {
        base.OnOpen();

        // The hand never makes anybody watch a video.
        TutorialManager.Play(ETutorialType.Roulette, Roulette.IsFree ? 1 : 2);
    }

    protected override void Refresh()
    {
        Wheel.Show(Roulette.Wheel);
        // At most one of the two is true; while the player has to wait both are false and the
        // clock is shown.
        bool isFree = Roulette.CanSpin && Roulette.IsFree, isPaid = Roulette.CanSpin && !isFree;
        string spin = LocaleKey.ROULETTE_SPIN.Locale();
        free.Show(spin, isFree);
        forJewels.Show(spin, isPaid);
        forVideo.Show(spin, isPaid);
        EnableButtons(true);

        TimeSpan left = TimeSpan.FromSeconds(SecondsToWait);
        // The parent is the panel around the time, which has to vanish with it.
        wait.Object.Parent!.Active = !Roulette.CanSpin;
        // Hours come from the total, so they can pass 23: 90,061 seconds read 25:01:01.
        wait.Text = $"<sprite=Picture/IconClock> {(int)left.TotalHours}:{left.Minutes:00}:{left.Seconds:00}";
        note.Text = isFree ? LocaleKey.ROULETTE_FREE.Locale()
            : Roulette.SpinsLeft > 0 ? LocaleKey.ROULETTE_DOUBLE.Locale() + LocaleKey.ROULETTE_RV_LIMIT.Locale(Roulette.SpinsLeft)
            : LocaleKey.ROULETTE_WAIT.Locale();
    }

    // The free spin may have come back since the button was shown.
    static bool PayJewels()
    {
        // On the free wheel the check ends before any jewels are taken.
        if (Roulette.IsFree || gameManager.UseJewelSkipAD())
            return true;
        CurrencyButtonView.TellOfTooFewJewels();
        return false;
    }

    /// <summary>
    /// The wheel is fixed before the video starts. If the free spin comes back meanwhile, the
    /// player still gets the wheel he watched for, and the free spin stays.
    /// </summary>
    void WatchFor(RouletteWheel promised) => AdsHelper.RewardedVideo.Show(EPlacement.rv_roulette, "", _ =>
    {
        gameManager.CompleteRewardAd();
        Spin(promised, static () => true);
    });

    /// <summary>
    /// Payment is asked for last, so a spin that is refused for another reason costs nothing.
    /// </summary>
    void Spin(RouletteWheel wheel, Func<bool> pay)
    {
        if (IsShowRunning || !Roulette.CanSpin || !pay())
            return;

        // The promised wheel may no longer be the current one, and SpinTo turns whichever was
        // shown last.
        Wheel.Show(wheel);
        (int place, Prize prize) = Roulette.Spin(wheel);
        TutorialManager.Play(ETutorialType.Roulette, 2);
        EnableButtons(false);
        // The prize is given by now, so closing the window during the show loses nothing but the
        // show.
        Present(prize, Wheel.SpinTo(place));
    }

    void EnableButtons(bool areEnabled) => free.Button.Interactable = forJewels.Button.Interactable = forVideo.Button.Interactable = areEnabled;
}
