/*
 * Gives the rest of the program typed access to single values of the record. Setters pass a
 * reference to the stored field to Change, some after limiting the value. The two coin setters
 * then raise their event, so listeners see the new amount already in place. LastLoseCoin stays
 * outside the record, and LocalNow is computed from UtcNow and the stored TimeOffset.
 */
using Vantrel.Util;

namespace Vantrel.Core;

/// <summary>The single figures of the record. Changing one saves it with the next save.</summary>
public static partial class User
{
    /// <summary>
    /// Being static, the event holds on to its handlers and their objects until they are removed,
    /// so whatever goes with a stage must unsubscribe.
    /// </summary>
    public static event Action<int>? OnChangedCoinEvent;

    public static event Action<BigInteger>? OnChangeBigCoinEvent;

    public static int Coin
    {
        get => Data.coin;
        set
        {
            // With 30 coins, taking 50 leaves 0 instead of -20. The setter does not report the
            // shortfall, so whoever spends has to compare the price with the balance first.
            Change(ref Data.coin, Math.Max(value, 0));
            // Raised at each assignment, even when the amount stays the same, and with the limited
            // value instead of the one assigned.
            OnChangedCoinEvent?.Invoke(Coin);
        }
    }

    public static BigInteger BigCoin
    {
        get => _bigCoin;
        set
        {
            // Held in a field of its own, not in Data like Coin, but with the same lower limit of
            // 0 and the same order of change and event.
            Change(ref _bigCoin, BigInteger.Max(value, 0));
            OnChangeBigCoinEvent?.Invoke(_bigCoin);
        }
    }

    /// <summary>Given once, and never replaced.</summary>
    public static string FIREBASE_UID
    {
        get => Data.fb_id;
        set
        {
            // A later value is dropped silently, so read the property back to learn which one
            // holds. Storing an empty value leaves the place open for the next.
            if (string.IsNullOrEmpty(Data.fb_id))
                Change(ref Data.fb_id, value);
        }
    }

    /// <summary>Lasts only as long as the program runs.</summary>
    public static int LastLoseCoin { get; set; }

    /// <summary>
    /// Limited to 0 from below like Coin, but without an event: anything that displays it has to
    /// read it again.
    /// </summary>
    public static int RoundCoin { get => Data.roundCoin; set => Change(ref Data.roundCoin, Math.Max(value, 0)); }

    public static int Key { get => Data.key; set => Change(ref Data.key, Math.Max(value, 0)); }

    /// <summary>
    /// From here down to IsOnOpenAppAds values are stored as given, negative ones included, and no
    /// event tells of the change.
    /// </summary>
    public static int Score { get => Data.score; set => Change(ref Data.score, value); }

    public static int LastRanking { get => Data.last_ranking; set => Change(ref Data.last_ranking, value); }

    public static int Color { get => Data.color; set => Change(ref Data.color, value); }

    public static int Skin { get => Data.skin; set => Change(ref Data.skin, value); }

    public static int Item { get => Data.item; set => Change(ref Data.item, value); }

    public static int CurStage { get => Data.cur_stage; set => Change(ref Data.cur_stage, value); }

    public static int Level { get => Data.level; set => Change(ref Data.level, value); }

    public static int PurchaseCount { get => Data.purchaseCount; set => Change(ref Data.purchaseCount, value); }

    public static float TotalIapRev { get => Data.totalIapRev; set => Change(ref Data.totalIapRev, value); }

    public static float TotalIaaRev { get => Data.totalIaaRev; set => Change(ref Data.totalIaaRev, value); }

    public static float LastRvRev { get => Data.lastRvRev; set => Change(ref Data.lastRvRev, value); }

    public static int AdImpressionCount { get => Data.adimpressionCount; set => Change(ref Data.adimpressionCount, value); }

    public static int RvImpressionCount { get => Data.rvimpressionCount; set => Change(ref Data.rvimpressionCount, value); }

    public static int IsImpressionCount { get => Data.isimpressionCount; set => Change(ref Data.isimpressionCount, value); }

    public static string NickName { get => Data.nick_name; set => Change(ref Data.nick_name, value); }

    public static string Country { get => Data.country; set => Change(ref Data.country, value); }

    public static bool IsCountryUnlocked { get => Data.is_country_unlocked; set => Change(ref Data.is_country_unlocked, value); }

    public static bool IsOnOpenAppAds { get => Data.isOnOpenAppAds; set => Change(ref Data.isOnOpenAppAds, value); }

    /// <summary>Hours between the player's clock and UTC at the first launch.</summary>
    public static double TimeOffset => Data.timeOffsetStr.DoubleValue(0);

    /// <summary>
    /// LocalNow builds on this: with a TimeOffset of 9, 20:00 UTC becomes 05:00 of the next day,
    /// whatever zone the device is set to now.
    /// </summary>
    public static DateTime UtcNow => Calendar.UtcNow;

    /// <summary>The time at the player's home: travelling, or setting another time zone, brings no new day.</summary>
    public static DateTime LocalNow => UtcNow.AddHours(TimeOffset);
}
