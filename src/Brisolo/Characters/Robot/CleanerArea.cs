/*
 * Draws the robots' charge as a bar and opens the charging window for a player who stops here. The
 * timer is only read here; CleanerButton counts it down. ChargeGaugeStart and Charge both go
 * through Run, which keeps one gauge routine going at a time, and each routine paints through
 * Show, whose stored fill is where the next one starts.
 */
namespace Brisolo;

/// <summary>Where a robot parks. A battery above it shows the charge; whoever stops here is offered more.</summary>
public sealed class CleanerArea : Area
{
    const float EmptyFill = 0.15f;          // a stub stays, to blink
    const float RefillSeconds = 0.5f;
    const float BlinkSeconds = 0.5f;

    static readonly Color FULL_CHARGE_COLOR = new(0.145098f, 1, 0.3176471f, 1);
    static readonly Color HIGH_CHARGE_COLOR = new(0.867247f, 1, 0.145098f, 1);
    static readonly Color LOW_CHARGE_COLOR = new(1, 0.5705947f, 0.145f, 1);
    static readonly Color NEED_CHARGE_COLOR = new(1, 0.2666667f, 0.2666667f, 1);

    float fill;
    Routine? gaugeRun;

    /// <summary>What fills the battery: its height is the charge.</summary>
    public Image chargeBalloonGauge { get; set; } = null!;

    public static void OpenUI() => uiManager.CleanerUIOpen();

    public static void CloseUI() => uiManager.CleanerUIClose();

    public void Charge() => Run(ChargeCoroutine());

    public void ChargeGaugeStart()
    {
        Show(gameManager.CleanerChargeTimer.Current / gameManager.GetCleanerChargeTime);
        Run(ChargeGaugeTween());
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.Add<PlayerSpot>(spot => (spot.Stay, spot.Left) = (TriggerEnter, CloseUI));
    }

    static async Steps TriggerEnter()
    {
        await UntilPlayerCanBeAsked;
        OpenUI();
    }

    void Run(Steps routine)
    {
        gaugeRun?.Stop();
        // The blinking has no end of its own, so it must be killed here or it would go on fading
        // the bar during a refill.
        Tweens.Kill(chargeBalloonGauge);
        gaugeRun = StartRoutine(routine);
    }

    async Steps ChargeCoroutine()
    {
        // The start is copied first, because Show overwrites fill on each pass.
        for (float from = fill, passed = 0; passed < RefillSeconds; passed += Clock.Delta)
        {
            Show(float.Lerp(from, 1, passed / RefillSeconds));
            await Wait.NextFrame;
        }

        Show(1);
        await ChargeGaugeTween();
    }

    async Steps ChargeGaugeTween()
    {
        (float from, float seconds) = (fill, gameManager.CleanerChargeTimer.Current);
        // The bar sinks from its present height over whatever time is left: from 1 with 60
        // seconds, it stands at 0.575 when 30 remain. With no time left the loop is skipped, so
        // nothing is divided by zero.
        while (Cleaner.HasCharge)
        {
            Show(float.Lerp(EmptyFill, from, gameManager.CleanerChargeTimer.Current / seconds));
            await Wait.NextFrame;
        }

        Show(EmptyFill);
        chargeBalloonGauge.TweenColorAlpha(0, BlinkSeconds).Loop(-1, LoopKind.BackAndForth);
    }

    void Show(float share)
    {
        fill = Math.Clamp(share, EmptyFill, 1);
        chargeBalloonGauge.Object.LocalScale = new Vector3(1, fill, 1);
        // These colours are opaque, so painting also undoes a half-faded blink.
        chargeBalloonGauge.Color = fill switch
        {
            < 0.35f => NEED_CHARGE_COLOR,
            < 0.45f => LOW_CHARGE_COLOR,
            < 0.55f => HIGH_CHARGE_COLOR,
            _ => FULL_CHARGE_COLOR,
        };
    }
}
