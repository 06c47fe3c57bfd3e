/*
 * Lets callers read remote switches, remembered marks and the state of adverts from the manager
 * without knowing who keeps them. Switches, WatchedAdverts and AdvertBreaks are fetched from
 * GameFeatures on first use and then kept. The marks take another way: they go directly to Marks,
 * with no lookup in the feature set. No value is stored here, so a change made in the owner shows
 * at the next read.
 */
namespace Brisolo;

/// <summary>Forwards: remote switches, marks and adverts.</summary>
public sealed partial class GameManager
{
    /// <summary>
    /// Property and type share a name, which C# allows: Switches.ABWorker below reads the instance
    /// that this property returns. The first read needs a built feature set, or Get throws.
    /// </summary>
    public Switches Switches => field ??= GameFeatures.Get<Switches>();
    public WatchedAdverts Adverts => field ??= GameFeatures.Get<WatchedAdverts>();
    public AdvertBreaks Breaks => field ??= GameFeatures.Get<AdvertBreaks>();

    /// <summary>
    /// The switches can only be read here. They are numbers and not flags, so a caller must compare
    /// them with the value it means.
    /// </summary>
    public int FloorADObject => Switches.FloorADObject;
    public int ABWorker => Switches.ABWorker;
    public int ABUpgrade => Switches.ABUpgrade;
    public int ABSegway => Switches.ABSegway;
    public int ABCreateAD => Switches.ABCreateAD;
    public int ABSpeedUpgrade => Switches.ABSpeedUpgrade;
    public int ADSpeedObjectTimerOffset => Switches.ADSpeedObjectTimerOffset;
    public int ABFirstInterstitial => Switches.ABFirstInterstitial;
    public int ABYesBanner => Switches.ABYesBanner;
    public int ABStaffRoom => Switches.ABStaffRoom;
    public int ABSkinRoom => Switches.ABSkinRoom;
    public bool IsStaffHired => Switches.IsStaffHired;
    public bool IsNoBanner => Switches.IsNoBanner;

    /// <summary>
    /// Reads and writes both reach Marks, so a mark set through the manager and one set on Marks
    /// directly are the same mark. NewUser is the exception in this group, as it has no setter
    /// here.
    /// </summary>
    public bool WaitCounterTroubleGuide { get => Marks.WaitCounterTroubleGuide; set => Marks.WaitCounterTroubleGuide = value; }
    public bool VIPCustomerGuide { get => Marks.VIPCustomerGuide; set => Marks.VIPCustomerGuide = value; }
    public bool VIPCarGuide { get => Marks.VIPCarGuide; set => Marks.VIPCarGuide = value; }
    public bool TableSleepTroubleGuide { get => Marks.TableSleepTroubleGuide; set => Marks.TableSleepTroubleGuide = value; }
    public bool ShowFirstInterstitial { get => Marks.ShowFirstInterstitial; set => Marks.ShowFirstInterstitial = value; }
    public bool ShowReview { get => Marks.ShowReview; set => Marks.ShowReview = value; }
    public bool BrightDataAgreeFirst { get => Marks.BrightDataAgreeFirst; set => Marks.BrightDataAgreeFirst = value; }
    public bool FirstEventStageEnter { get => Marks.FirstEventStageEnter; set => Marks.FirstEventStageEnter = value; }
    public bool BrightDataPermissionPopupOpen { get => Marks.BrightDataPermissionPopupOpen; set => Marks.BrightDataPermissionPopupOpen = value; }
    public bool BrightDataStoreClose { get => Marks.BrightDataStoreClose; set => Marks.BrightDataStoreClose = value; }
    public bool BrightDataPermissionOfferPopupOpen { get => Marks.BrightDataPermissionOfferPopupOpen; set => Marks.BrightDataPermissionOfferPopupOpen = value; }
    public bool NewUser => Marks.NewUser;
    public int BrightdataCheckCount { get => Marks.BrightdataCheckCount; set => Marks.BrightdataCheckCount = value; }

    public bool SeeTheAdInFirstSession => Adverts.SeeTheAdInFirstSession;
    public void CompleteRewardAd(float popupDelay = 0) => Adverts.CompleteRewardAd();
    public bool InterstitialReady() => Breaks.InterstitialReady();
    /// <summary>
    /// The callback may be null and is handed on as it is; nothing here calls it, so when it runs
    /// is up to AdvertBreaks.
    /// </summary>
    public void ShowInterstitialAds(Action? doneCallback) => Breaks.ShowInterstitialAds(doneCallback);
    public Steps WaitShowBanner() => Breaks.WaitShowBanner();
    public void NoAdCheat() => Breaks.NoAdCheat();
    public void NoRewardAdCheat() => Breaks.NoRewardAdCheat();
    public void PurchaseNoAds(bool enable) => Breaks.PurchaseNoAds(enable);
}
