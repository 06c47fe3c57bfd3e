/*
 * Holds one step of the reward chain in memory and mirrors it in Preferences. TimeRewardHelper
 * keeps a single instance and reuses it for step after step: InitWithCache or InitWithData fills
 * it, StartCoolDown starts the wait and saves, and Grant pays and saves again. InitWithData
 * changes memory only, so StartCoolDown has to follow it.
 */
using Brisolo.Save;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo.Shop;

/// <summary>The step of the day's rewards that the player has reached, and how long he has waited for it.</summary>
public sealed class TimeRerwardInfo
{
    const string IndexKey = "zw_tri_oi";
    const string CooltimeKey = "zw_tri_ct";
    const string ReceivedKey = "zw_tri_rg";
    const string BeginKey = "zw_tri_cdb";
    const string TypeKey = "zw_tri_rt";
    const string WrittenKey = "zw_tri_hri";

    public enum EType
    {
        None,
        Money,
        Jewel,
    }

    /// <summary>
    /// SaveCache writes this key last, so where it exists the other values have been written before
    /// it.
    /// </summary>
    public static bool HasAnyRewardInfoCache => Preferences.Has(WrittenKey);

    public int OrderIndex { get; private set; } = -1;

    /// <summary>Seconds from <see cref="CooldownBegin"/> until the step is free.</summary>
    public int Cooltime { get; private set; } = int.MaxValue;

    public bool ReceivedReward { get; private set; }

    public DateTime CooldownBegin { get; private set; } = Calendar.UtcNow;

    public EType Type { get; private set; }

    /// <summary>
    /// Begun at 12:00:00 with a Cooltime of 1200, this is 15 minutes at 12:05:00. It goes below
    /// zero once the wait is over, which IsOnCoolDown counts as free.
    /// </summary>
    public TimeSpan TimeLeft => CooldownBegin.AddSeconds(Cooltime) - Calendar.UtcNow;

    public bool IsOnCoolDown => TimeLeft > TimeSpan.Zero;

    public Prize Prize => TimeRewardHelper.PrizeOf(OrderIndex);

    internal void InitWithData(int orderIndex, TimeRewardData.TimeReward step) => (OrderIndex, Cooltime, Type) = (orderIndex, step.delay, (EType)step.type);

    internal void InitWithCache()
    {
        OrderIndex = Preferences.GetInt(IndexKey);
        Cooltime = Preferences.GetInt(CooltimeKey, int.MaxValue);
        ReceivedReward = Preferences.GetInt(ReceivedKey) == 1;
        // A date that is missing or can't be read counts as now, so the stored wait starts afresh.
        CooldownBegin = StoredDate.Read(BeginKey) ?? Calendar.UtcNow;
        Type = (EType)Preferences.GetInt(TypeKey);
    }

    internal void StartCoolDown()
    {
        (CooldownBegin, ReceivedReward) = (Calendar.UtcNow, false);
        SaveCache();
    }

    /// <summary>A clock that was set back must not make the wait longer than it is.</summary>
    internal void FollowClockBack()
    {
        // Begun at 12:00 with 20 minutes to wait, a clock set back to 10:00 would show 2 hours 20
        // minutes. Moving the begin to 10:00 makes it 20 minutes again. Nothing else has changed,
        // so one key is enough.
        if (CooldownBegin > Calendar.UtcNow)
            StoredDate.Write(BeginKey, CooldownBegin = Calendar.UtcNow);
    }

    /// <summary>Pays the step, whether or not its time has come.</summary>
    internal void Grant()
    {
        (ERewardType type, int amount, _) = Prize.Arriving;
        string report = $"TimeDeal_{OrderIndex}";
        if (type == ERewardType.Jewel)
        {
            gameManager.Jewel += amount;
            AnalyticsHelper.Transaction(report, gemGainAmount: amount);
        }
        else if (type == ERewardType.Money)
        {
            gameManager.AddMaxMainMoneyWithSave(amount);
            AnalyticsHelper.Transaction(report, moneyGainAmount: amount);
        }

        // Saved at once, so that Init moves on from a paid step after a restart. On the last step
        // nothing follows, and the flag stays true until a new day begins the chain again.
        ReceivedReward = true;
        SaveCache();
    }

    void SaveCache()
    {
        Preferences.SetInt(IndexKey, OrderIndex);
        Preferences.SetInt(CooltimeKey, Cooltime);
        Preferences.SetBool(ReceivedKey, ReceivedReward);
        StoredDate.Write(BeginKey, CooldownBegin);
        Preferences.SetInt(TypeKey, (int)Type);
        Preferences.SetBool(WrittenKey, true);
    }
}
