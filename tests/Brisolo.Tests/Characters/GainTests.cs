/*
 * Compares the gain that the game promises for a level, an outfit or a boost with the gain
 * measured in play. Three tables hold the cases, and their keys feed the theories, so a new entry
 * in a table is a new test. A Training is begun once and then raised step by step, while outfits
 * and loans are measured before and after. The tables are static and are built before a restaurant
 * is open, which is why whatever touches the running game sits inside a lambda or a method
 * reference.
 */
using Brisolo.Tests.Stations;
using Game.StaffRoom;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Stations.Measured;

namespace Brisolo.Tests.Characters;

/// <summary>What the cook and his staff gain by levels, outfits and boosts, against what the screen says about it.</summary>
public class GainTests
{
    const float Tolerance = 0.02f;      // of whatever is measured: no gain is as small
    const float FirstGrill = 2;         // seconds for a burger

    /// <summary>
    /// Each entry pairs a promise with a measure in the same unit. For prices the level's value is
    /// what is added to the item's own price, so that price is subtracted.
    /// </summary>
    static readonly Dictionary<string, Training> Trainings = new()
    {
        ["the cook's speed"] = Of(SkillTable.Player[0], CooksPace),
        ["the cook's hands"] = Of(SkillTable.Player[1], static () => Armful(Cook)),
        ["the cook's prices"] = Of(SkillTable.Player[2], static () => PriceOfBurger() - Burger.itemPrice),
        ["his speed on the island"] = OnIsland(SkillTable.Total[0], CooksPace),
        ["his hands on the island"] = OnIsland(SkillTable.Total[1], static () => Armful(Cook)),
        ["his prices on the island"] = OnIsland(SkillTable.Total[2], static () => Order.UnitPrice(Burger) - Burger.itemPrice),
        ["the workers' speed"] = Of(SkillTable.Workers[0], static () => PaceOf(Helper)),
        ["the workers' hands"] = Of(SkillTable.Workers[1], static () => Armful(Helper)),
        ["the number of workers"] = Of(SkillTable.Workers[2], static () => Game.CurStage.WorkersAtWork.Count),
        ["the staff's speed"] = OfStaff(static () => StaffRoomUpgradeData.GetLevelSpeedData(Person), static () => PaceOf(Helper)),
        ["the staff's hands"] = OfStaff(static () => StaffRoomUpgradeData.GetLevelCapacityData(Person), static () => Armful(Helper)),
    };

    /// <summary>By what an outfit adds to.</summary>
    static readonly Dictionary<ESkinAbilityType, Func<float>> Adds = new()
    {
        [ESkinAbilityType.PlayerSpeedUp] = CooksPace,
        [ESkinAbilityType.PlayerCapUp] = static () => Armful(Cook),
        [ESkinAbilityType.SinglePriceUp] = PriceOfBurger,
        [ESkinAbilityType.PackagePriceUp] = PriceOfBox,
        [ESkinAbilityType.StaffSpeedUp] = static () => PaceOf(Helper),
        [ESkinAbilityType.StaffCapUp] = static () => Armful(Helper),
        [ESkinAbilityType.StaffMore] = static () => Game.CurStage.WorkersAtWork.Count,
        [ESkinAbilityType.MachineSpeedUp] = static () => FirstGrill / SecondsToCook(),
    };

    /// <summary>
    /// Percent is the strength as a share of the value before, with 100 for no change, so a
    /// subscriber's 200 means double.
    /// </summary>
    static readonly Dictionary<string, Loan> Loans = new()
    {
        ["the cook's hands"] = Of(BoostKind.PlayerCapacity, static () => Armful(Cook)),
        ["the cook's speed"] = Of(BoostKind.PlayerMoveSpeed, CooksPace),
        ["all prices"] = Of(BoostKind.PlayerPriceUp, PriceOfBox),
        ["the workers' hands"] = Of(BoostKind.WorkerCapacity, static () => Armful(Helper)),
        ["the workers' speed"] = Of(BoostKind.WorkerMoveSpeed, static () => PaceOf(Helper)),

        // Whoever needs half the time is said to eat half as fast again.
        ["meals"] = Of(BoostKind.FoodEatSpeed, static () => EatTwo().Seconds) with { Percent = static () => 200 - Percent(BoostKind.FoodEatSpeed) },
        ["his speed on a scooter"] = new(static () => Game.Segway.SegwayADExperience(), static () => 100 * Segway.Factor, CooksPace),
        ["his hands on a scooter"] = new(static () => Game.Segway.SegwayADExperience(), static () => 100 * Segway.Factor, static () => Armful(Cook)),
        ["a subscriber's speed"] = new(static () => Game.SetEnableIapProduct_Subscription(true), static () => 200, CooksPace),
        ["a subscriber's hands"] = new(static () => Game.SetEnableIapProduct_Subscription(true), static () => 200, static () => Armful(Cook)),
    };

    public static TheoryData<string> Skills => [.. Trainings.Keys];

    public static TheoryData<ESkinAbilityType> Bonuses => [.. Adds.Keys];

    public static TheoryData<string> Lent => [.. Loans.Keys];

    static GameManager Game => Singletons.gameManager;

    static StageItem Burger => Game.CurStage.CustomerCoffeeOrder[0];

    /// <summary>
    /// Reading this may hire somebody if nobody is at work. The entries that count workers
    /// therefore read the crew directly, or the measuring would change the number.
    /// </summary>
    static Worker Helper => Game.CurStage.WorkersAtWork.FirstOrDefault() ?? Hire(1)[0];

    static StaffRoomInst Person => StaffRoomManager.CurStageStaff[0];

    [Theory]
    [MemberData(nameof(Skills))]
    public void Every_level_gives_what_is_written_on_its_card(string skill)
    {
        Training training = Trainings[skill];
        training.Begin();
        // The raise comes before the comparison, so the first value checked is the one after the
        // first raise.
        for (int level = 1; level <= training.Steps(); level++)
        {
            training.Raise();
            Assert.Equal(training.Promised(), training.Measure(), Tolerance);
        }
    }

    [Theory]
    [MemberData(nameof(Bonuses))]
    public void An_outfit_adds_what_it_says_be_it_worn_or_owned(ESkinAbilityType ability)
    {
        foreach (string mode in new[] { "AB_SKIN_UI=1", "AB_SKIN_UI=2" })
        {
            Begin("AB_DRAW=0", mode);
            // Outfits without the ability yield 0 from GetValueOrDefault and are passed over. The
            // search runs after Begin, under the switches of the current mode.
            Skin outfit = Skin.Data.Find(skin => SkinManager.AbilitiesOf(skin).GetValueOrDefault(ability) > 0)!;
            float before = Adds[ability]();

            Singletons.skinManager.Unlock(outfit.id, isNeedSave: true);
            Singletons.skinManager.ChangeSkin(outfit.Index);

            // Only the difference counts, so the measure may start from any value; an ability of
            // 0.25 must move it by 0.25.
            Assert.Equal(SkinManager.AbilitiesOf(outfit)[ability], Adds[ability]() - before, Tolerance);
        }
    }

    [Theory]
    [MemberData(nameof(Lent))]
    public void What_lasts_for_a_while_is_as_strong_as_it_says(string name)
    {
        Begin("AB_DRAW=0");
        Crew.RaiseCapacity(Zone.Zone_1);
        (Action lend, Func<float> percent, Func<float> measure) = Loans[name];
        // Taken after the raise in capacity, so that the ratio shows the loan alone.
        float before = measure();

        lend();

        // A measure that goes from 2 to 3 gives 100 * 3 / 2 = 150, and may miss the promise by one
        // percentage point.
        Assert.Equal(percent(), 100 * measure() / before, 1f);
    }

    static void Begin(params string[] switches)
    {
        Open(switches);
        DriveThru.Build();
        // Comes after opening and building, so that it also reaches the pooled objects those two
        // have put out.
        Singletons.objectPoolManager.PushAll();
    }

    /// <summary>
    /// The level is looked up at each call and not when the record is made, so Promised follows
    /// every Raise.
    /// </summary>
    static Training Of(Skill skill, Func<float> measure) => new(
        static () => Begin("AB_DRAW=0"),
        () => skill.Ladder(Zone.Zone_1).Steps,
        () => skill.Raise(Zone.Zone_1),
        () => skill.Value(Zone.Zone_1, skill.Level(Zone.Zone_1)),
        measure);

    /// <summary>
    /// Replaces only the beginning; steps, raises and promises still go through Zone_1. The new
    /// beginning does not call the shared Begin, so it opens no drive-through and leaves the pools
    /// alone.
    /// </summary>
    static Training OnIsland(Skill skill, Func<float> measure) => Of(skill, measure) with
    {
        Begin = static () =>
        {
            EnterStage(StageManager.EVENT_STAGE_START_ID);
            Game.SkipTutorialsCheat();
        },
    };

    /// <summary>
    /// The level-up is told the person but not which ability to raise. Promise and measure are both
    /// read afresh after each step, so they must agree whether or not the step moved the ability
    /// under test.
    /// </summary>
    static Training OfStaff(Func<float> promised, Func<float> measure) => new(
        static () =>
        {
            Begin("AB_DRAW=2");
            Unlock(1);
        },
        static () => 2 * (int)StaffAbility.Total,
        static () => StaffRoomManager.StageStaffLevelUp(Person),
        promised,
        measure);

    static Loan Of(BoostKind kind, Func<float> measure) => new(() => Game.Boosts.Give(kind, Game.UIBoostTime), () => Percent(kind), measure);

    /// <summary>
    /// The sign is cut off because float.Parse does not accept it: "150%" becomes 150.
    /// </summary>
    static float Percent(BoostKind kind) => float.Parse(kind.PercentText.TrimEnd('%'));

    sealed record Training(Action Begin, Func<int> Steps, Action Raise, Func<float> Promised, Func<float> Measure);

    sealed record Loan(Action Lend, Func<float> Percent, Func<float> Measure);
}
