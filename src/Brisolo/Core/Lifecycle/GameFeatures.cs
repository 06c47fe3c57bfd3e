/*
 * Holds the ordered table from which a game's features are made and reset, and the one set that is
 * live. Build runs the makers from top to bottom and wraps the results in a FeatureSet, which
 * passes on moments such as Load and EnterStage in that order and LeaveStage in reverse. Get finds
 * a feature in the live set by its type. Launcher clears the earlier game through Reset before it
 * loads the boot scene.
 */
using Brisolo.Content;
using Brisolo.OnBoarding;
using Brisolo.Roulette;
using Brisolo.Save;
using Brisolo.Shop;
using Brisolo.UI;
using Game.Delivery;
using Game.RollingOffer;
using Game.Staff;
using Game.StaffRoom;
using Game.Tutorial;
using Rv;
using Vantrel.Core;
using static Brisolo.FeatureEntry;

namespace Brisolo;

/// <summary>
/// Everything the game is made of. Features are made, woken and called from top to bottom (see <see cref="IFeature"/>),
/// so each stands below those it builds on.
/// </summary>
public static class GameFeatures
{
    /// <summary>
    /// The place of a line is behaviour: a feature moved above one it needs is loaded and enters
    /// the stage too early. A type may be made by one line only, since FeatureSet keys its members
    /// by type and a second would throw while the set is built. Lines made with Static take part in
    /// Reset alone, and those made with Objects in Build alone.
    /// </summary>
    static readonly FeatureEntry[] All =
    [
        // The program
        Static(PublisherLayer.Reset),
        Static(Loader.Reset),
        Static(User.Reset),
        Plain<LaunchCount>(),
        Plain<Switches>(),
        InScene<StringManager>(),
        Plain<Vantrel.Localize.FontsFeature>(),

        // What the player owns
        InScene<StageManager>(),
        Plain<StageRecords>(),
        Plain<Wallet>(),
        Plain<JewelWallet>(),
        Plain<CurrencyFiles>(),
        Plain<OwnedSkins>(),
        Plain<PeopleLevels>(),
        Plain<EventStageQuestManager>(),
        Plain<CleanerLevels>(),
        Plain<OfflineEarnings>(),
        Plain<PurseRepair>(),
        Plain<StageOpenings>(),
        Plain<TimedBoosts>(),
        Plain<Multipliers>(),
        Plain<WatchedAdverts>(),
        Plain<AdvertBreaks>(),
        Plain<NoAdsTime>(),
        Plain<LocalRecords>(),

        // The stage: it is put up, listed and restored before anybody below enters it
        Static(CreateAnimations.Reset),
        Plain<CurrentStage>(),
        Plain<StageRooms>(),
        Plain<ZoneLists>(),
        Plain<CarriedItems>(),
        Plain<OldProgress>(),
        Plain<StageRestorer>(),
        Plain<MissingStartMoney>(),
        Plain<OwedUpgrades>(),
        Plain<StageEvents>(),
        Plain<StarsFeature>(),
        Plain<GoalFlow>(),
        Plain<GoalProgress>(),
        Plain<GoalGates>(),
        Plain<GameStart>(),
        Plain<StageSwitch>(),

        // Who works in it
        InScene<ObjectPoolManager>(),
        InScene<SoundManager>(),
        Plain<StageMusic>(),
        InScene<SkinManager>(),
        InScene<DecorationManager>(),
        InScene<OrderBalloonManager>(),
        InScene<VipBalloon>(),
        InScene<CustomerSpawner>(),
        InScene<DriveCarSpawner>(),
        Plain<StaffRoomFeature>(),
        Plain<StaffCollection>(),
        Plain<BonusWorkers>(),
        Plain<Segway>(),
        Plain<ProductEffects>(),
        Plain<FloorGifts>(),
        Plain<UpgradeOffer>(),
        Plain<DataSharing>(),
        Plain<GoalTour>(),
        Plain<GatedButtons>(),
        InScene<OfferManager>(),
        Plain<PlayTimeGates>(),
        InScene<GuideManager>(),
        Static(FreeView.Reset),
        InScene<TroubleManager>(),
        InScene<DirectionManager>(),
        Plain<PhoneOrderMemory>(),
        InScene<PhoneOrderManager>(),
        Plain<RollingQuestManager>(),
        Static(RealEventManager.Reset),
        Static(RollingQuestEventTrigger.Reset),
        Static(EventStageQuestEventTrigger.Reset),

        // What the player sees and holds
        Plain<MainLight>(),
        InScene<UIManager>(),
        Plain<UpgradeHud>(),
        Plain<EventDoor>(),
        Plain<HudOffers>(),
        Plain<BoostColumn>(),
        Plain<BoostFlights>(),
        Static(RewardPopupManager.Reset),
        Static(Vantrel.UIv2.AssignHelper.Reset),
        Plain<StaffDoor>(),
        Plain<SkinDoor>(),
        Plain<StoreDoor>(),
        Plain<GiftTimers>(),
        Plain<RollingOfferDoor>(),
        Plain<BattlePathManager>(),
        Plain<RouletteManager>(),
        Plain<DeliveryManager>(),
        Plain<OfferButtonView>(),
        Plain<JewelGuide>(),
        Plain<CurrencyReformNotice>(),
        Static(VIPPackSubscriptionHelper.Reset),
        Plain<OwnedProducts>(),
        Plain<Manager.TimeDealManager>(),
        Static(Vantrel.Util.SimpleLoading.Reset),
        Plain<TutorialsFeature>(),
        Plain<SettingButtons>(),
        Plain<SocialFeature>(),
        InScene<GetCurrencyUIManager>(),
        Objects(GameScene.BuildCamera),
        Objects(OpeningShots.Build),
        Static(CafeOpening.Reset),
        InScene<UpgradeObjectView>(),
        InScene<ChangeTypeUI>(),
        Objects(JoystickPad.Build),
        InScene<GameExitManager>(),
        InScene<WorldMapManager>(),
        InScene<WelcomeBack>(),

        // Last: nothing is written before everybody has entered the stage
        Plain<SaveGate>(),
    ];

    /// <summary>The features of the game that is running.</summary>
    public static FeatureSet Live { get; private set; } = new([]);

    /// <summary>
    /// Matches the exact type that was made, so asking for a base class or an interface throws, as
    /// does asking while the set is empty.
    /// </summary>
    public static T Get<T>()
        where T : class => Live.Get<T>();

    /// <summary>Leaves nothing of an earlier game in this process.</summary>
    public static void Reset()
    {
        // Emptied first, so a reset below that asks for a feature gets an exception and not one
        // from the old game.
        Live = new([]);
        // These calls are not guarded: if one throws, the entries below it keep their old state.
        foreach (FeatureEntry entry in All)
            entry.Reset?.Invoke();
    }

    /// <summary>
    /// Live is assigned only after the last maker has run, so a feature's constructor cannot Get
    /// another feature; that has to wait for Load or later. Static lines have no maker and Objects
    /// lines return null, and OfType drops both: of a Static, a Plain and an Objects line, one
    /// member remains.
    /// </summary>
    internal static void Build() => Live = new([.. All.Select(static entry => entry.Make?.Invoke()).OfType<object>()]);
}
