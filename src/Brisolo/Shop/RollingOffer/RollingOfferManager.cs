using Brisolo.Game.Manager;
using Brisolo.Save;
using Vantrel.Statics;
using Card = Vantrel.Statics.RollingOfferData.RollingOffer;

namespace Game.RollingOffer;

/// <summary>
/// A chain of cards that are taken one after the other. It is open for some days and then closed for a while; every
/// open period begins with the first card. All dates are UTC.
/// </summary>
public static partial class RollingOfferManager
{
    const string GroupKey = "RollingOffer_Group";
    const string OrderKey = "RollingOffer_Order";
    const string OpenedKey = "RollingOffer_Opened_Date";
    const string ClosedKey = "RollingOffer_Closed_Date";

    /// <summary>An open period that has been over for longer has ended while nobody played.</summary>
    static readonly TimeSpan JustEnded = TimeSpan.FromMinutes(1);

    static int openTime;

    public static bool RollingOfferActive => RemoteConfig.AB_RO_ACT.RemoteConfigAsInt() == 1;

    public static int CurGroup { get; private set; }

    public static int CurOrder { get; private set; }

    /// <summary>When the open period ends.</summary>
    public static DateTime OpenedDate { get; private set; }

    /// <summary>When the closed period ends.</summary>
    public static DateTime ClosedDate { get; private set; }

    /// <summary>Minutes that a closed period lasts.</summary>
    public static int CloseTime { get; private set; }

    /// <summary>As of the last <see cref="TimeCheck"/>.</summary>
    public static bool IsOpen { get; private set; }

    public static int MinutesLeft => (int)Math.Ceiling((OpenedDate - Now).TotalMinutes);

    /// <summary>What is left of the current group, the card whose turn it is first.</summary>
    public static IEnumerable<Card> Cards => RollingOfferDataHelper.CardsFrom(CurGroup, CurOrder);

    public static bool IsNextFree => Cards.FirstOrDefault() is { OfferType: not ECostType.InApp } next && !IsForVideo(next);

    static DateTime Now => TimerManager.GetCurrentTime();

    // Periods without a length, or without a card, would end as they begin, and follow one another for ever.
    static bool HasPeriods => openTime > 0 && RollingOfferDataHelper.GetGroupCount() > 0;

    public static void Init()
    {
        openTime = RollingOfferActive ? RemoteConfig.AB_RO_ON.RemoteConfigAsInt() : 0;
        CloseTime = RemoteConfig.AB_RO_OFF.RemoteConfigAsInt();
        CurGroup = Preferences.GetIntWithin(GroupKey, 1, StoredRange.Count.Most);
        CurOrder = Preferences.GetIntWithin(OrderKey, 1, StoredRange.Count.Most);
        (OpenedDate, ClosedDate, IsOpen) = (Read(OpenedKey), Read(ClosedKey), false);
    }

    /// <summary>Brings the periods in line with the clock. It may be called in every frame.</summary>
    public static void TimeCheck()
    {
        if (!HasPeriods)
            return;
        FollowClockBack();
        if (IsOpen && Now < OpenedDate)
            return;

        // Who comes back after the end has had his pause, and finds a new chain.
        if (IsOpen && Now < OpenedDate + JustEnded)
            EndOpenPeriod();

        IsOpen = Now >= ClosedDate;
        if (IsOpen && Now >= OpenedDate)
            OpenTimerReset(openTime);
        else if (IsOpen)
            MoveTo(CurGroup, CurOrder);
    }

    /// <summary>Gives the card's rewards and moves the chain on, in one step and one save. False if it isn't that card's turn.</summary>
    public static bool Claim(Card card)
    {
        if (!IsOpen || Cards.FirstOrDefault() != card)
            return false;

        MoveTo(CurGroup, card.Order + 1);
        Give(card);
        return true;
    }

    /// <summary>Gives the card's rewards, wherever the chain stands. The purses on the screen count them when its box opens.</summary>
    public static void Give(Card card)
    {
        foreach (Prize prize in PrizesOf(card))
            prize.GiveUnseen();
    }

    public static IEnumerable<Prize> PrizesOf(Card card) => card.Rewards.Select(static reward => new Prize(reward.Type, reward.Value, IsMaxMoney: true));

    /// <summary>
    /// Nobody watches a video for money that a full purse can't take, but the cards behind it must stay within reach: such
    /// a card is free, and gives what arrives.
    /// </summary>
    public static bool IsForVideo(Card card) => card.OfferType == ECostType.AD && CanArrive(card);

    /// <summary>The purse has room for everything on the card.</summary>
    public static bool CanArrive(Card card) => PrizesOf(card).All(static prize => prize.CanArrive);

    public static void OpenTimerReset(float minutes)
    {
        Write(OpenedKey, OpenedDate = Now.AddMinutes(Math.Max(minutes, 0)));
        SetPlace(1, 1);
    }

    public static void CloseTimerReset(float minutes) => Write(ClosedKey, ClosedDate = Now.AddMinutes(Math.Max(minutes, 0)));

    static DateTime Read(string key) => StoredDate.Parse(Preferences.GetText(key)) ?? default;

    static void Write(string key, DateTime date) => Preferences.SetText(key, StoredDate.Text(date));

    /// <summary>A clock that was set back must not make a period longer than it is.</summary>
    static void FollowClockBack()
    {
        DateTime latestEnd = Now.AddMinutes(openTime);
        if (OpenedDate > latestEnd)
            Write(OpenedKey, OpenedDate = latestEnd);
        if (ClosedDate > Now.AddMinutes(Math.Max(CloseTime, 0)))
            CloseTimerReset(CloseTime);
    }

    /// <summary>Goes to the first card at that place or after it. Without one the chain is complete.</summary>
    static void MoveTo(int group, int order)
    {
        if (!RollingOfferDataHelper.RollingOfferOpenEnable(group, order))
            EndOpenPeriod();
        else if (RollingOfferDataHelper.CardsFrom(group, order).FirstOrDefault() is { } next)
            SetPlace(group, next.Order);
        else
            MoveTo(group + 1, 1);
    }

    static void EndOpenPeriod()
    {
        OpenTimerReset(0);
        CloseTimerReset(CloseTime);
        IsOpen = false;
    }

    static void SetPlace(int group, int order)
    {
        Preferences.SetInt(GroupKey, CurGroup = group);
        Preferences.SetInt(OrderKey, CurOrder = order);
    }
}
