using System.Text.Json.Nodes;
using Brisolo.Game.Manager;
using Brisolo.Save;
using Brisolo.Scripting;
using Game.Tutorial;
using Vantrel.Statics;

namespace Brisolo.Roulette;

/// <summary>
/// The lucky wheel. One spin is free; after it comes the special wheel with double prizes, a few times for a video or
/// jewels. The wait for the next free spin counts from the last free one, so nobody loses time by spinning on.
/// </summary>
public sealed class RouletteManager : IFeature, ITellsState
{
    SaveFile<Spins> file = null!;
    RouletteWheel? normal;
    RouletteWheel? special;
    int mostPaidSpins;
    TimeSpan betweenPaidSpins;
    TimeSpan betweenFreeSpins;
    (ERouletteType, bool, int)? shown;

    public static RouletteManager Instance => GameFeatures.Get<RouletteManager>();

    public bool RouletteActive => normal != null && special != null;

    public ERouletteType CurType => file.Value.type;

    public RouletteWheel Wheel => (CurType == ERouletteType.Normal ? normal : special)!;

    public bool IsFree => Wheel.Row.CostType == ERouletteCostType.Free;

    public int SpinsLeft => Math.Max(0, mostPaidSpins - file.Value.paidSpins);

    public bool CanSpin => RouletteActive && (CurType == ERouletteType.Normal || (SpinsLeft > 0 && UntilPaidSpin <= TimeSpan.Zero));

    public TimeSpan UntilFreeSpin => betweenFreeSpins - (Now - file.Value.freeSpinAt);

    public TimeSpan UntilPaidSpin => betweenPaidSpins - (Now - file.Value.paidSpinAt);

    static DateTime Now => TimerManager.GetCurrentTime();

    /// <summary>For the plain player: he takes the free spin.</summary>
    public static IEnumerable<Errand> Errands(Habits habits) => uiManager.FeatureButtons.Roulette.IsShown && Instance is { CanSpin: true, IsFree: true }
        ? [new Errand("spin the wheel") { Buttons = ["RouletteButton", RouletteView.FreeButtonName] }]
        : [];

    public static void ShowView()
    {
        if (PopupMoment.IsNow(isForceOpen: false, TutorialManager.IsPlayingType(ETutorialType.Roulette)))
            uiManager.Windows.Open<RouletteView>();
    }

    /// <summary>Draws a slot, uses the spin up and gives the prize, all in one save. Ask <see cref="CanSpin"/> first.</summary>
    /// <param name="promised">The wheel for which the player has paid; without it the current one.</param>
    public (int Place, Prize Prize) Spin(RouletteWheel? promised = null)
    {
        RouletteWheel wheel = promised ?? Wheel;
        int place = wheel.Draw();
        Prize prize = wheel.PrizeAt(place).Arriving;
        Spins spins = file.Value;
        if (wheel == normal)
            (spins.type, spins.freeSpinAt) = (ERouletteType.Special, Now);
        else if (wheel == Wheel)    // or the free spin has come back meanwhile, and stays
            (spins.paidSpins, spins.paidSpinAt) = (spins.paidSpins + 1, Now);
        prize.GiveUnseen();
        return (place, prize);
    }

    public void SetCurRouletteNormal() => file.Clear();

    void IFeature.Load()
    {
        file = new SaveFile<Spins>(nameof(RouletteManager));
        if (RemoteConfig.AB_RL_ACT.RemoteConfigAsInt() != 1)
            return;

        List<RouletteData>? wheels = RouletteData.GetDatas(RemoteConfig.AB_RL_G_ID.RemoteConfigAsInt());
        normal = RouletteWheel.Of(wheels?.Find(static row => row.RouletteType == ERouletteType.Normal));
        special = RouletteWheel.Of(wheels?.Find(static row => row.RouletteType == ERouletteType.Special));
        mostPaidSpins = RemoteConfig.AB_RL_MAX.RemoteConfigAsInt();
        betweenPaidSpins = TimeSpan.FromSeconds(RemoteConfig.AB_RL_RV.RemoteConfigAsInt());
        betweenFreeSpins = TimeSpan.FromMinutes(RemoteConfig.AB_RL_TIME.RemoteConfigAsInt());
    }

    async Steps IFeature.Run()
    {
        uiManager.FeatureButtons.Roulette.Opens = RouletteActive ? ShowView : null;
        while (RouletteActive)
        {
            CheckClock();
            RefreshButton();
            await Wait.NextFrame;
        }
    }

    void ITellsState.TellState(JsonObject state) => state["roulette"] = uiManager.FeatureButtons.Roulette.IsShown
        ? new JsonObject { ["wheel"] = $"{CurType}", ["spinsLeft"] = SpinsLeft }
        : null;

    void CheckClock()
    {
        // A clock that was set back must not make a wait longer than it is.
        Spins spins = file.Value;
        if (spins.freeSpinAt > Now)
            spins.freeSpinAt = Now;
        if (spins.paidSpinAt > Now)
            spins.paidSpinAt = Now;
        if (CurType == ERouletteType.Special && UntilFreeSpin <= TimeSpan.Zero)
            SetCurRouletteNormal();
    }

    void RefreshButton()
    {
        int minutesToWait = CurType == ERouletteType.Special && SpinsLeft == 0 ? (int)Math.Ceiling(UntilFreeSpin.TotalMinutes) : 0;
        if (shown == (CurType, CanSpin, minutesToWait))
            return;
        shown = (CurType, CanSpin, minutesToWait);
        uiManager.FeatureButtons.RefreshRouletteIcon(CurType, CanSpin);
        if (minutesToWait > 0)
            uiManager.FeatureButtons.Roulette.ShowTimeLeft(TimeSpan.FromMinutes(minutesToWait));
    }

    sealed class Spins
    {
        public ERouletteType type;
        [Within(0, 999)] public int paidSpins;
        public DateTime freeSpinAt;
        public DateTime paidSpinAt;
    }
}
