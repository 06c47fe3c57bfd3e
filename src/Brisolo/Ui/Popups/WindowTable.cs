/*
 * Lists which windows exist and finds the right line for whoever wants to open one. There are
 * three ways in: by the window's class, by its popup kind or by its contents kind. All three go
 * through First, which walks the list from the top and takes the first line that fits, so order
 * matters where lines share a key. The lines only describe windows; WindowStack builds a window
 * from its line when it is first wanted.
 */
using Brisolo.Game.UI;
using Brisolo.InviteFriend.UI;
using Brisolo.Roulette;
using Brisolo.Shop.UI;
using Brisolo.SNSFollow.UI;
using Game.Delivery;
using Game.RollingOffer;
using Game.Staff;
using Game.StaffRoom;
using static Brisolo.WindowKind;

namespace Brisolo;

/// <summary>Every window of the game, a line for each. What is not here can't be opened; what is here is tested and shown in the gallery.</summary>
public static class WindowTable
{
    /// <summary>
    /// Filled once and then kept, because WindowStack uses these very objects as keys for the
    /// windows it has built and for those that wait. A list made anew on each call would hold other
    /// keys, and a built window would not be found again. A line with contents also gets
    /// Covers.Windows from Of, so RollingOfferView covers Dialog and Windows.
    /// </summary>
    public static IReadOnlyList<WindowKind> Kinds { get; } =
    [
        // Looks of stations
        Of<LookPanel>(Covers.Showcase),

        // Stars and rewards
        Of<StarLevelUpView>(),
        Of<GetRewardPopup>(popup: EPopupView.GET_REWARD),
        Of<SkinUnlockPopup>(Covers.Screen | Covers.Purses, EPopupView.SKIN_UNLOCK),
        Of<JewelGuideView>(popup: EPopupView.JEWEL_GUIDE, comesOnce: true),

        // Upgrades and workers
        Of<PlayerUpgradeUI>(Covers.Sheet),
        Of<PlayerTotalUpgradeUI>(Covers.Sheet),
        Of<PlayerTotalEventUpgradeUI>(Covers.Sheet),
        Of<WorkerUpgradeUI>(Covers.Sheet),

        // The robot
        Of<CleanerView>(Covers.Sheet, EPopupView.CLEANER, closesLate: true),

        // Orders and visitors
        Of<PhoneOrderPopupView>(Covers.Hud, EPopupView.PHONEORDER),
        Of<PhoneOrderPopupView2>(Covers.Showcase, EPopupView.PHONEORDER2),
        Of<DirectionView>(Covers.Steering | Covers.Hud | Covers.Purses),

        // Boosts
        Of<MoneyGiftView>(Covers.Sheet, EPopupView.MONEY, closesLate: true),
        Of<SpeedGiftView>(Covers.Sheet, EPopupView.MOVESPEED, closesLate: true),
        Of<CapacityGiftView>(Covers.Sheet, EPopupView.CAPACITY, closesLate: true),
        Of<FreeRideView>(Covers.Sheet, EPopupView.SEGWAY),
        Of<VideoRideView>(Covers.Sheet, closesLate: true),
        Of<DataSharingView>(),

        // Adverts and the publisher
        Of<Rv.VideoCard>(Covers.Dialog | Covers.Time),
        Of<Rv.ExitDialog>(),
        Of<Rv.ToolsPopUp>(),
        Of<InterstitialView>(Covers.Dialog | Covers.Time, EPopupView.INTERSTITIAL, closesLate: true),

        // The map and time away
        Of<WorldMapView>(Covers.Screen, contents: EContents.WorldMap),
        Of<StagePopup>(Covers.Showcase),
        Of<StageOpenPopup>(Covers.Showcase),
        Of<StageOpenADPopup>(Covers.Showcase),
        Of<StageLockedPopup>(Covers.Showcase),
        Of<OfflineRewardView>(),

        // Shop and outfits
        Of<SkinRoomView>(Covers.Screen, EPopupView.SKINROOM, EContents.SkinShop, isChosen: static () => !SkinDoor.IsShop),
        Of<SkinView>(Covers.Screen, EPopupView.SKIN, EContents.SkinShop),
        Of<SkinTotalsView>(),
        Of<StoreView>(Covers.Screen, contents: EContents.Store),
        Of<RollingOfferView>(popup: EPopupView.ROLLING_OFFER, contents: EContents.RollingOffer),
        Of<VIPPackSubscriptionView>(popup: EPopupView.VIPSUBSCRIPTIONPACK),
        Of<TicketExchangeView>(popup: EPopupView.TICKET_EXCHANGE),
        Of<CurrencyReformView>(popup: EPopupView.CURRENCY_REFORM, comesOnce: true),

        // Settings
        Of<SettingView>(),
        Of<SaveLostView>(comesOnce: true),
        Of<SaveStoppedView>(comesOnce: true),
        Of<CheatView>(Covers.Nothing),

        // Friends
        Of<SNSFollowPopupView>(),
        Of<SNSFollowSinglePopupView>(),
        Of<InviteFrieldsPopupView>(),

        // Staff
        Of<StaffRoomView>(Covers.Screen, EPopupView.STAFF_ROOM, EContents.StaffInventory, isChosen: static () => !StaffManager.IsOn),
        Of<StaffView>(Covers.Screen, EPopupView.STAFF, EContents.StaffInventory),
        Of<StaffInfoView>(),
        Of<DrawStoreView>(Covers.Dialog | Covers.Hud, contents: EContents.DrawStore),
        Of<DrawProbabilityPopup>(),
        Of<DrawDirectionView>(Covers.Screen, contents: EContents.StaffDraw),
        Of<ResumeView>(),

        // Events
        Of<BattlePathView>(),
        Of<RouletteView>(),
        Of<DeliveryView>(),
        Of<EventPopupView>(popup: EPopupView.EVENTSTAGE),
        Of<EventOverView>(),
    ];

    /// <summary>
    /// Only the exact class fits, so asking for a base class finds no line for its subclasses.
    /// </summary>
    public static WindowKind? Find<T>() => First(typeof(T), static (kind, type) => kind.Type == type);

    /// <summary>
    /// IsChosen isn't asked here: STAFF_ROOM finds StaffRoomView even while StaffManager.IsOn is
    /// true.
    /// </summary>
    public static WindowKind? Find(EPopupView popup) => First(popup, static (kind, popup) => kind.Popup == popup);

    /// <summary>
    /// A line without IsChosen yields null, which differs from false, so it fits; that makes it the
    /// fallback, and it must stand below the line with the condition. While SkinDoor.IsShop is
    /// true, SkinShop passes over SkinRoomView and finds SkinView. The condition is asked at each
    /// search, so the answer can change during play.
    /// </summary>
    public static WindowKind? Find(EContents contents) =>
        First(contents, static (kind, contents) => kind.Contents == contents && kind.IsChosen?.Invoke() != false);

    /// <summary>
    /// The key is handed on to the test so that callers can pass static lambdas, which capture
    /// nothing.
    /// </summary>
    static WindowKind? First<TKey>(TKey key, Func<WindowKind, TKey, bool> fits)
    {
        for (int i = 0; i < Kinds.Count; i++)
        {
            if (fits(Kinds[i], key))
                return Kinds[i];
        }

        return null;
    }
}
