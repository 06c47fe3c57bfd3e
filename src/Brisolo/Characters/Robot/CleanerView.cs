/*
 * Shows how much charge the robots have left and offers the next one for jewels or a video. OnOpen
 * fills the labels that Build laid out and starts RunDown, which follows the timer frame by frame.
 * ShowRefill puts CleanerChargeUI in its place, which fills the gauge and then closes the window.
 * Both go through Run, since they write the same gauge and one must stop before the other starts.
 */
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The robots' battery, and what the next charge brings.</summary>
public sealed class CleanerView : Window
{
    const float RefillSeconds = 0.5f;
    const float SecondsUntilClosed = 0.7f;      // from the start of the refill
    const float GaugeHeight = 44;
    const int SecondsInMinute = 60;

    Slider gauge = null!;
    Label percent = null!;
    Label duration = null!;
    Label speed = null!;
    Label gain = null!;
    CanvasGroup ways = null!;
    Routine? gaugeRun;
    int shownPercent;

    /// <summary>
    /// The gauge's 100 percent: it grows with what was charged since the battery was last empty, so
    /// it can differ from GetCleanerChargeTime.
    /// </summary>
    static float Full => gameManager.CleanerBoostTimer.Current;

    public void ShowRefill()
    {
        // From here the next Raise adds charge time instead of speed, so the offer names what one
        // such level brings.
        if (gameManager.CleanerSpeedLevel == GameManager.MaxCleanerSpeedLevel && gameManager.CleanerChargeTimeLevel == 0)
            gain.Text = $"TIME\n+{CleanerLevels.cleanerChargeTimePlus}s";
        ShowSpeed();

        // The window closes by itself: until then nobody buys a second charge by pressing on.
        ways.Interactable = false;
        Run(CleanerChargeUI());
    }

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.CLEANBOT.Locale());
        body.AddParagraph("Hint", LocaleKey.CLEANBOT_HINT.Locale()).Soft();
        SceneObject card = body.AddRowCard("Battery");
        card.AddPicture("Robot", "IconRobot", 128);
        SceneObject figures = card.AddColumn("Figures", Anchor.Center, Layouts.Gap / 2);
        SceneObject head = figures.AddRow("Head", gap: Layouts.Gap / 2);
        speed = head.AddLabel("Speed", "");
        head.AddSpace();
        head.AddPicture("Clock", "IconClock", TextSizes.Heading);
        duration = head.AddLabel("Duration", "");
        gauge = figures.AddGauge("Charge");
        gauge.Object.Wide().GetOrAdd<UiRect>().Sized(0, GaugeHeight);
        percent = gauge.Object.AddText("Percent", "", TextSizes.Body).Rimmed(Content.Inks.Ink);

        SceneObject offer = body.AddRowCard("Offer");
        // One group spans both price buttons, so ShowRefill can lock them together.
        ways = offer.Add<CanvasGroup>();
        gain = offer.AddParagraph("Gain", "");
        offer.AddPriceButton("CleanerJewelButton").Set(ECurrencyType.Jewel, GameManager.AD_JEWEL_USE_VALUE, uiManager.CleanerChargeJewel);
        offer.AddPriceButton("CleanerADButton").Set(ECurrencyType.AD, 0, uiManager.CleanerChargeAD);
    }

    protected override void OnOpen()
    {
        ways.Interactable = true;
        gain.Text = GainText(gameManager.CleanerLevels.NextChargeTime);
        duration.Text = DurationText(Full);
        ShowSpeed();
        Run(RunDown());
        AnalyticsHelper.Offer(EOfferId.Cleaner, EInteractionType.Seen, gameManager.StageId);
    }

    static string GainText(int seconds) => Math.DivRem(seconds, SecondsInMinute) switch
    {
        (0, _) => $"时间\n+{seconds}秒",
        (var minutes, 0) => $"时间\n+{minutes}分钟",
        var (minutes, rest) => $"时间\n+{minutes}m{rest}秒",
    };

    /// <summary>
    /// Rounds before it splits, so 59.6 becomes 60 and reads 1m, not 60s.
    /// </summary>
    static string DurationText(float seconds) => Math.DivRem((int)(seconds + 0.5f), SecondsInMinute) switch
    {
        (0, var rest) => $"{rest}s",
        (var minutes, 0) => $"{minutes}m",
        var (minutes, rest) => $"{minutes}m{rest}s",
    };

    void Run(Steps routine)
    {
        gaugeRun?.Stop();
        // No share from 0 to 1 rounds to -1, so the first ShowGauge of a run writes the label.
        shownPercent = -1;
        gaugeRun = StartRoutine(routine);
    }

    async Steps RunDown()
    {
        while (Cleaner.HasCharge)
        {
            // An empty battery skips this division and goes straight to the zeros below.
            ShowGauge(gameManager.CleanerChargeTimer.Current / Full);
            await Wait.NextFrame;
        }

        ShowGauge(0);
        duration.Text = DurationText(0);
    }

    async Steps CleanerChargeUI()
    {
        for (float from = gauge.Value, passed = 0; passed < SecondsUntilClosed; passed += Clock.Delta)
        {
            // Starting at 0.2, the gauge stands at 0.6 after 0.25 seconds. From 0.5 to 0.7 seconds
            // it rests at 1, so that the full battery can be seen.
            ShowGauge(float.Lerp(from, 1, Math.Min(passed / RefillSeconds, 1)));
            duration.Text = DurationText(Full * gauge.Value);
            await Wait.NextFrame;
        }

        Close();
    }

    void ShowSpeed() => speed.Text = $"<sprite=Picture/IconSpeed> {gameManager.CleanerSpeedLevel}/{GameManager.MaxCleanerSpeedLevel}";

    void ShowGauge(float share)
    {
        gauge.Value = share;
        // Rounds to whole percents, so 0.426 and 0.434 both give 43 and the text is written once
        // while the slider still moves.
        int rounded = (int)((100 * share) + 0.5f);
        if (rounded != shownPercent)
            (shownPercent, percent.Text) = (rounded, $"{rounded}%");
    }
}
