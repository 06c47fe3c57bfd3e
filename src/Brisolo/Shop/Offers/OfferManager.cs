using Brisolo.Shop;
using static Brisolo.OfferInfoType;

namespace Brisolo;

/// <summary>
/// Decides which paid offer has its turn, by the days since the first play and by what happens in the game.
/// OfferManager.Draws.cs has the offers of draw packs, OfferManager.Loading.cs what is taken up at the start.
/// </summary>
public sealed partial class OfferManager : Component, IFeature
{
    const string RollingOrderKey = "Offer_RollingOrder_Index";
    const string AdsFreeKey = "Offered_AdsFree";
    const string AdsFree15Key = "Offered_AdsFree15";
    const string AdsFree30Key = "Offered_ADSFREEPACK_30";
    const string StarterPackKey = "Offered_StarterPack";
    const int DailyVipDays = 8;         // the subscription is offered on each of the first days,
    const int VipEveryDays = 5;         // and later only now and then

    static readonly OfferInfoType[] _rollingOffers = [PREMIUM_10, PREMIUM_20, JEWEL_20, JEWEL_40, JEWEL_30, JEWEL_50];

    RunningOffers? running;
    int _elapsedDay;
    int _currentRollingOrder;

    public IReadOnlyCollection<OfferInfoType> CurrentOffers => running?.Members ?? [];

    /// <summary>A rolling offer has stood in for the subscription: no other comes until the next start.</summary>
    public bool isShowAtAppOpen { get; private set; }

    static bool OwnsPremium => StoreSide.Current.OwnsAny(ProductFamily.VIP) || StoreSide.Current.OwnsAny(ProductFamily.Premium);

    /// <summary>In seconds; -1 for an offer without a countdown.</summary>
    public static int GetOfferTime(OfferInfoType member) =>
        OfferInfo.All.GetValueOrDefault(member) is { durationTime: > 0 } offer ? offer.durationTime : -1;

    public void OfferAtGameStart()
    {
        if (_elapsedDay != 0)
            OnceADay("OfferAtGameStart_Day_Once", OpenVIP);
    }

    public void OfferAfterStartTime() => OnceADay("OfferAfterStartTime_Day_Once", OpenRolling);

    public void OfferCreateTable(bool isLater)
    {
        if (isLater)
            OpenVIP();
        else if (_elapsedDay < 1)
            OpenAds();
    }

    public void OfferEndSegway() => OpenRolling();

    public void OfferAfterIntertial() => OpenAds();

    void IFeature.AfterStart()
    {
        Init(gameManager.ElapsedDay);
        OfferAtGameStart();
    }

    void OnceADay(string key, Action open)
    {
        if (running == null || Preferences.GetInt(key) == _elapsedDay)
            return;

        open();
        Preferences.SetInt(key, _elapsedDay);
    }

    void OpenAds()
    {
        if (running == null || StoreSide.Current.OwnsAny(ProductFamily.Ads) || StoreSide.Current.OwnsAny(ProductFamily.StarterPack))
            return;

        (OfferInfoType member, string? mark) = _elapsedDay switch
        {
            1 => (ADSFREEPACK_30, AdsFree30Key),
            not 0 => (ADSFREEPACK_0, null),
            _ when !Preferences.GetBool(AdsFreeKey) => (ADSFREEPACK_0, AdsFreeKey),
            _ when !Preferences.GetBool(AdsFree15Key) => (ADSFREEPACK_15, AdsFree15Key),
            _ => (STARTERPACK_50, StarterPackKey),
        };
        running.OpenPopup(member);
        if (mark != null)
            Preferences.SetBool(mark, true);
    }

    void OpenRolling()
    {
        if (_elapsedDay == 0 && !OwnsPremium)
            running?.OpenPopup(PREMIUM_0);
        else if (running != null && !isShowAtAppOpen)
            RollingPopup(running);
    }

    void OpenVIP()
    {
        if (running == null)
            return;

        if ((_elapsedDay < DailyVipDays || _elapsedDay % VipEveryDays == 0) && !StoreSide.Current.OwnsAny(ProductFamily.VIP))
        {
            running.OpenPopup(VIPSUBSCRIPTIONPACK_0);
            return;
        }

        OpenRolling();
        isShowAtAppOpen = true;
    }

    /// <summary>The list moves on only with the next start: until then the same offer comes again.</summary>
    void RollingPopup(RunningOffers offers)
    {
        while (OwnsPremium && OfferInfo.All[_rollingOffers[_currentRollingOrder]].offerType == OfferType.PREMIUM)
            _currentRollingOrder = (_currentRollingOrder + 1) % _rollingOffers.Length;

        offers.OpenPopup(_rollingOffers[_currentRollingOrder]);
        Preferences.SetInt(RollingOrderKey, (_currentRollingOrder + 1) % _rollingOffers.Length);
    }

    void EndPeriod(OfferInfoType member)
    {
        if ((_elapsedDay, member) is (0, ADSFREEPACK_15) or (1, PREMIUM_10))
            OpenAds();
        else if (RunningOffers.IsDraw(member))
            OfferHrRoom();
    }
}
