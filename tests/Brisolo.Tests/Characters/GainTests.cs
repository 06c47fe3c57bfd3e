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

    static readonly Dictionary<string, Training> Trainings = new()
    {
        ["the cook's speed"] = Of(SkillTable.Player[0], CooksPace),
        ["the cook's hands"] = Of(SkillTable.Player[1], static () => Armful(Cook)),
        ["the cook's prices"] = Of(SkillTable.Player[2], static () => PriceOfBurger() - Game.CurStage.CustomerCoffeeOrder[0].itemPrice),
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

    static readonly Dictionary<string, (BoostKind, Func<float>)> Boosted = new()
    {
        ["the cook's hands"] = (BoostKind.PlayerCapacity, static () => Armful(Cook)),
        ["the cook's speed"] = (BoostKind.PlayerMoveSpeed, CooksPace),
        ["all prices"] = (BoostKind.PlayerPriceUp, PriceOfBox),
        ["the workers' hands"] = (BoostKind.WorkerCapacity, static () => Armful(Helper)),
        ["the workers' speed"] = (BoostKind.WorkerMoveSpeed, static () => PaceOf(Helper)),
        ["meals"] = (BoostKind.FoodEatSpeed, static () => EatTwo().Seconds),
    };

    public static TheoryData<string> Skills => [.. Trainings.Keys];

    public static TheoryData<ESkinAbilityType> Bonuses => [.. Adds.Keys];

    public static TheoryData<string> Boosts => [.. Boosted.Keys];

    static GameManager Game => Singletons.gameManager;

    static Worker Helper => Game.CurStage.WorkersAtWork.FirstOrDefault() ?? Hire(1)[0];

    static StaffRoomInst Person => StaffRoomManager.CurStageStaff[0];

    [Theory]
    [MemberData(nameof(Skills))]
    public void Every_level_gives_what_is_written_on_its_card(string skill)
    {
        Training training = Trainings[skill];
        Begin(training.Switch);
        if (!Game.IsStaffHired)
            Unlock(1);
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
            Skin outfit = Skin.Data.Find(skin => SkinManager.AbilitiesOf(skin).GetValueOrDefault(ability) > 0)!;
            float before = Adds[ability]();

            Singletons.skinManager.Unlock(outfit.id, isNeedSave: true);
            Singletons.skinManager.ChangeSkin(outfit.Index);

            Assert.Equal(SkinManager.AbilitiesOf(outfit)[ability], Adds[ability]() - before, Tolerance);
        }
    }

    [Theory]
    [MemberData(nameof(Boosts))]
    public void A_boost_is_as_strong_as_its_video_says(string name)
    {
        Begin("AB_DRAW=0");
        Crew.RaiseCapacity(Zone.Zone_1);
        (BoostKind kind, Func<float> measure) = Boosted[name];
        float before = measure();

        Game.Boosts.Give(kind, Game.UIBoostTime);

        // Who needs half the time to eat is said to be half as fast again.
        float share = measure() / before;
        Assert.Equal(float.Parse(kind.PercentText.TrimEnd('%')), 100 * (kind == BoostKind.FoodEatSpeed ? 2 - share : share), 1f);
    }

    static void Begin(params string[] switches)
    {
        Open(switches);
        DriveThru.Build();
        Singletons.objectPoolManager.PushAll();
    }

    static Training Of(Skill skill, Func<float> measure) => new(
        "AB_DRAW=0", () => skill.Ladder(Zone.Zone_1).Steps, () => skill.Raise(Zone.Zone_1), () => skill.Value(Zone.Zone_1, skill.Level(Zone.Zone_1)), measure);

    static Training OfStaff(Func<float> promised, Func<float> measure) => new(
        "AB_DRAW=2", static () => 2 * (int)StaffAbility.Total, static () => StaffRoomManager.StageStaffLevelUp(Person), promised, measure);

    sealed record Training(string Switch, Func<int> Steps, Action Raise, Func<float> Promised, Func<float> Measure);
}
