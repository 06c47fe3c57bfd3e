using Brisolo.Roulette;
using Brisolo.Shop;
using Game.RollingOffer;
using Game.Staff;
using Game.StaffRoom;
using Game.Tutorial;

namespace Brisolo.Scripting;

/// <summary>
/// All that a <see cref="PlainPlayer"/> knows about the game. A feature teaches him with a row in <see cref="Plain"/>;
/// the few lines behind the row stand in the feature's own folder.
/// </summary>
public sealed record Habits
{
    /// <summary>The player of "autoplay".</summary>
    public static Habits Plain { get; } = new()
    {
        Pointers =
        [
            static () => TutorialManager.PointedAt,
            static () => GuideManager.Instance?.Target,
        ],
        Gifts =
        [
            "OnlineRewardGetButton",
            RollingQuestCard.ButtonName,
        ],
        Chores =
        [
            PhoneOrderChores.TakeReward,
            EventChores.Claim,
            TroubleChores.Calm,
            MapHabits.MoveOn,
            CollectionHabits.Errands,
            Shopping.Buy,
            StoreDoor.Errands,
            RollingOfferDoor.Errands,
            BattlePathManager.Errands,
            RouletteManager.Errands,
            Upkeep.SeeToWhatIsNear,
            Shopping.CollectWhatIsMissing,
            PhoneOrderChores.Serve,
            Hauling.Deliver,
            Upkeep.SeeToWhatEarnsNothing,
            Serving.ClearTables,
            Serving.ManPosts,
            Serving.SellFromShowCase,
            Hauling.Fetch,
            Serving.CollectMoney,
            Serving.WaitForMoney,
        ],
        Givers =
        [
            Hauling.PickupZones,
        ],
        Takers =
        [
            Hauling.StorageZones,
        ],
        Offers =
        [
            UpgradeHud.Offers,
            StaffOffers.ForMoney,
            CollectionHabits.SlotsForSale,
        ],
        Windows =
        [
            WindowHabit.In<LookPanel>("FreeLookButton", "CloseButton"),
            WindowHabit.In<StaffView>(CollectionHabits.InScreen),
            WindowHabit.In<StaffInfoView>(CollectionHabits.InInfo),
            WindowHabit.In<DrawStoreView>(CollectionHabits.InStore),
            WindowHabit.In<DrawDirectionView>("ConfirmButton", "SkipButton"),
            WindowHabit.In<SkinRoomView>(
                static room => room.TutorialSkinRoomForm == null ? ["CloseButton"] : ["FreeSkinGetButton", "Skin9Card", "CloseButton"]),
        ],
    };

    /// <summary>He only follows tutorials and gets through windows, until the cook can be steered again.</summary>
    public static Habits ClearingScreen { get; } = new() { Pointers = [static () => TutorialManager.PointedAt], Windows = Plain.Windows };

    /// <summary>What an arrow or a tutorial points at now, on the floor or on the screen. He drops everything for it.</summary>
    public Func<SceneObject?>[] Pointers { get; init; } = [];

    /// <summary>Buttons that give something for nothing: he presses them whenever he can.</summary>
    public string[] Gifts { get; init; } = [];

    /// <summary>Each lists the errands that it needs now. Whenever he is free, he takes the first of the first.</summary>
    public Func<Habits, IEnumerable<Errand>>[] Chores { get; init; } = [];

    /// <summary>Where items can be fetched.</summary>
    public Func<IEnumerable<Shelf>>[] Givers { get; init; } = [];

    /// <summary>Where items are wanted, and there is room for them.</summary>
    public Func<IEnumerable<Shelf>>[] Takers { get; init; } = [];

    /// <summary>What panels sell. Pads need no row: he sees them all.</summary>
    public Func<IEnumerable<Offer>>[] Offers { get; init; } = [];

    /// <summary>Only for windows that need more than <see cref="WayOut"/> does: taking what is free, and closing.</summary>
    public WindowHabit[] Windows { get; init; } = [];

    public Habits Without(Func<Habits, IEnumerable<Errand>> chore) => this with { Chores = Array.FindAll(Chores, other => other != chore) };
}
