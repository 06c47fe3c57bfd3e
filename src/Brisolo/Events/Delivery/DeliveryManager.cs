using System.Text.Json.Nodes;
using Brisolo.Game.Manager;
using Brisolo.Save;
using Brisolo.Scripting;
using Game.Tutorial;
using Vantrel.Statics;

namespace Game.Delivery;

/// <summary>
/// The courier's round: each video takes him one stop further, and each stop has a prize. He works for a period and then
/// takes a break; the first period begins when the player has unlocked him, and each begins at the first stop.
/// </summary>
public sealed class DeliveryManager : IFeature, ITellsState
{
    SaveFile<Season> file = null!;
    DeliveryRewardData[][] rounds = [];
    TimeSpan operatingTime;
    TimeSpan breakingTime;
    int shownMinutes;

    public static DeliveryManager Instance => GameFeatures.Get<DeliveryManager>();

    public bool DeliveryActive => rounds.Length > 0 && operatingTime > TimeSpan.Zero;

    public bool IsTimerStarted => file.Value.number > 0;

    public bool IsOperating => DeliveryActive && IsTimerStarted && TimeLeft > TimeSpan.Zero;

    public TimeSpan TimeLeft => operatingTime - (Now - file.Value.begin);

    public int MinutesLeft => (int)Math.Max(0, Math.Ceiling(TimeLeft.TotalMinutes));

    public IReadOnlyList<DeliveryRewardData> Stops => rounds[Math.Max(0, file.Value.number - 1) % rounds.Length];

    public int StopsDone => Math.Min(file.Value.stopsDone, Stops.Count);

    public bool HasStopLeft => IsOperating && StopsDone < Stops.Count;

    static DateTime Now => TimerManager.GetCurrentTime();

    public static void DeliveryOpen()
    {
        if (PopupMoment.IsNow(isForceOpen: false, TutorialManager.IsPlayingType(ETutorialType.Delivery)))
            uiManager.Windows.Open<DeliveryView>();
    }

    /// <summary>
    /// The purse can't take all the money of the next stop. Nobody watches a video for that, but the stops behind it must
    /// stay within reach.
    /// </summary>
    public bool IsNextFree => HasStopLeft && !PrizeAt(StopsDone).CanArrive;

    public Prize PrizeAt(int stop) => Prize.ForNewestRestaurant(Stops[stop].RewardType, Stops[stop].RewardAmount);

    /// <summary>What a stop would bring now, or has brought.</summary>
    public Prize ShownAt(int stop) => stop >= StopsDone ? PrizeAt(stop).Arriving
        : file.Value.brought.TryGetValue(stop, out int value) ? PrizeAt(stop) with { Value = value } : PrizeAt(stop);

    /// <summary>Begins a period, unless one or its break is running.</summary>
    public void StartTimer()
    {
        // A clock that was set back must not make a period longer than it is.
        Season season = file.Value;
        if (season.begin > Now)
            season.begin = Now;
        if (IsTimerStarted && -TimeLeft < breakingTime)
            return;
        (season.number, season.begin, season.stopsDone, season.isSeen) = (season.number + 1, Now, 0, false);
        season.brought.Clear();
        file.Save();
    }

    /// <summary>Moves on and gives the prize in one save. A video that began in time counts, also when the period has ended since.</summary>
    public Prize? Deliver()
    {
        if (StopsDone == Stops.Count)
            return null;
        Season season = file.Value;
        Prize prize = PrizeAt(season.stopsDone).Arriving;
        season.brought[season.stopsDone++] = prize.Value;
        prize.GiveUnseen();
        return prize;
    }

    internal void MarkSeen() => file.Value.isSeen = true;

    void IFeature.Load()
    {
        file = new SaveFile<Season>("SEQUENTIALREWARDSBASE_DELIVERY", nameBefore: nameof(DeliveryManager));
        if (RemoteConfig.AB_DV_ACT.RemoteConfigAsInt() != 1)
            return;

        operatingTime = TimeSpan.FromMinutes(RemoteConfig.AB_DV_ON.RemoteConfigAsInt());
        breakingTime = TimeSpan.FromMinutes(RemoteConfig.AB_DV_OFF.RemoteConfigAsInt());
        rounds = [.. DataBase.GetValues<DeliveryRewardData>(DataBase.TYPE_BY.ID).OrderBy(static stop => (stop.group, stop.order))
            .GroupBy(static stop => stop.group, static (_, stops) => stops.ToArray())];
    }

    async Steps IFeature.Run()
    {
        while (DeliveryActive)
        {
            if (uiManager.FeatureButtons.Delivery.IsUnlocked)
                StartTimer();
            RefreshButton(uiManager.FeatureButtons.Delivery);
            await Wait.NextFrame;
        }
    }

    void ITellsState.TellState(JsonObject state) => state["delivery"] = IsOperating
        ? new JsonObject { ["stopsDone"] = StopsDone, ["minutesLeft"] = MinutesLeft }
        : null;

    void RefreshButton(FeatureButton button)
    {
        if (HasStopLeft != (button.Opens != null))
            button.Opens = HasStopLeft ? DeliveryOpen : null;
        button.RedDot.Active = !file.Value.isSeen;
        if (HasStopLeft && shownMinutes != MinutesLeft)
            uiManager.RefreshDeliveryTimer(TimeSpan.FromMinutes(shownMinutes = MinutesLeft));
    }

    [Within(0, 99_999)]
    sealed class Season
    {
        public int number;
        public DateTime begin;
        public int stopsDone;
        public bool isSeen;

        /// <summary>How much came with each stop. Earlier versions did not write it down.</summary>
        [Within(0, int.MaxValue)] public Dictionary<int, int> brought = [];
    }
}
