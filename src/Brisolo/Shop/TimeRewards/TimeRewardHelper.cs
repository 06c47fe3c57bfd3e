using Vantrel.Liftdeck.Ads;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;
using Step = Vantrel.Statics.TimeRewardData.TimeReward;

namespace Brisolo.Shop;

/// <summary>The store's free rewards of the day: a short chain, in which the wait for each step begins when the one before is taken.</summary>
public static class TimeRewardHelper
{
    static readonly Step[] WithoutTable = [new(0, 1, 1), new(1200, 2, 1), new(1800, 3, 1), new(3600, 4, 2)];

    static Step[] chain = [];
    static TimeRerwardInfo? info;

    /// <summary>A step was paid: its index.</summary>
    public static event Action<int>? onChangeTimeRewardEvent;

    public static bool IsInited => info != null;

    public static IReadOnlyList<Step> Chain
    {
        get
        {
            Init();
            return chain;
        }
    }

    /// <summary>Null once all steps of the day are taken.</summary>
    public static TimeRerwardInfo? CurrentTimeRewardInfo
    {
        get
        {
            TimeRerwardInfo step = Init();
            step.FollowClockBack();

            // A game that stays open over night keeps a chain that is under way, but doesn't leave a finished one empty for good.
            if (step.ReceivedReward && BeganBeforeToday(step))
                Begin(step, 0);
            return step.ReceivedReward ? null : step;
        }
    }

    public static bool IsRewardWaiting => CurrentTimeRewardInfo is { IsOnCoolDown: false };

    /// <summary>Takes up the stored step, or begins the chain of a new day. Only the first call does anything.</summary>
    public static TimeRerwardInfo Init()
    {
        if (info != null)
            return info;

        chain = TimeRewardData.Data.Count > 0 ? [.. TimeRewardData.Data.Values.OrderBy(static step => step.order)] : WithoutTable;
        info = new TimeRerwardInfo();
        if (TimeRerwardInfo.HasAnyRewardInfoCache)
            info.InitWithCache();

        if (info.OrderIndex < 0 || info.OrderIndex >= chain.Length || BeganBeforeToday(info))
            Begin(info, 0);
        else if (info.ReceivedReward)
            MoveOn(info);
        return info;
    }

    /// <summary>The amount of a step, counted from 1, for the newest restaurant.</summary>
    public static int GetAmountByOpenedHighStage(int order) => TimeRewardAmountByStage.GetRewardAmount(order, gameManager.OpendedLastStage);

    /// <summary>What a step pays now, counted from 0.</summary>
    public static Prize PrizeOf(int index) => new((ERewardType)Chain[index].type, GetAmountByOpenedHighStage(index + 1), IsMaxMoney: true);

    /// <summary>Takes the step if its time has come.</summary>
    public static void TryGetReward(Action<bool>? done = null)
    {
        bool isTaken = IsRewardWaiting;
        if (isTaken)
            Claim(info!);
        done?.Invoke(isTaken);
    }

    /// <summary>Takes the step early: for jewels if the player has them, else for a video. A video that is not watched gives no answer.</summary>
    public static void TryGetRewardWithAds(Action<bool>? done = null)
    {
        if (CurrentTimeRewardInfo is not { } step)
        {
            done?.Invoke(false);
        }
        else if (AdvertOrJewels.HasEnoughJewels && gameManager.UseJewelSkipAD())
        {
            AnalyticsHelper.Transaction($"timereward_item_{step.OrderIndex}", spentAmount: GameManager.AD_JEWEL_USE_VALUE);
            Claim(step);
            done?.Invoke(true);
        }
        else
        {
            AdsHelper.RewardedVideo.Show(EPlacement.time_reward, "", _ => ClaimForVideo(done));
        }
    }

    internal static void Reset() => (info, onChangeTimeRewardEvent) = (null, null);

    static bool BeganBeforeToday(TimeRerwardInfo step) => Calendar.ToLocal(step.CooldownBegin) < Calendar.LocalNow.Date;

    static void ClaimForVideo(Action<bool>? done)
    {
        TimeRerwardInfo? step = CurrentTimeRewardInfo;
        if (step != null)
            Claim(step);
        gameManager.CompleteRewardAd();
        done?.Invoke(step != null);
    }

    static void Claim(TimeRerwardInfo step)
    {
        int taken = step.OrderIndex;
        step.Grant();
        MoveOn(step);
        onChangeTimeRewardEvent?.Invoke(taken);
    }

    static void MoveOn(TimeRerwardInfo step)
    {
        if (step.OrderIndex + 1 < chain.Length)
            Begin(step, step.OrderIndex + 1);
    }

    static void Begin(TimeRerwardInfo step, int index)
    {
        step.InitWithData(index, chain[index]);
        step.StartCoolDown();
    }
}
