using Brisolo.Content;
using Vantrel.Statics;
using static Vantrel.Statics.EStarLevelRewardType;

namespace Brisolo.Tables;

/// <summary>How building makes a restaurant famous, and what fame brings.</summary>
public static class Stars
{
    /// <summary>One zone earns no more stars.</summary>
    public const int EventLevels = 10;

    const int EventStars = 162;          // all that can be built there, in basic looks: it fills the last level
    const int FirstNeed = 18;            // the four opening builds and the second table
    const int SecondStep = 10;           // experience from there to the next level
    const int StepGrowth = 2;            // more for each further level
    const double MoneyMinutes = 0.5;     // each level's money, as minutes of income
    const int Jewels = 2;                // fewer than doubling a level costs, or nobody would take it plain

    static readonly (EStarLevelFacilityType Facility, int Exp)[] Experience =
    [
        (EStarLevelFacilityType.Counter, 4),
        (EStarLevelFacilityType.DriveThru, 5),
        (EStarLevelFacilityType.PackageTable, 4),
        (EStarLevelFacilityType.Machine, 4),
        (EStarLevelFacilityType.Table, 3),
        (EStarLevelFacilityType.Door, 5),
        (EStarLevelFacilityType.Other, 5),
    ];

    /// <summary>What each level opens, the first being what every restaurant starts with.</summary>
    static readonly EStarLevelRewardType[][] Rewards =
    [
        [],
        [Region0UnLock],
        [FastEat],
        [WorkerSpeedUp, DisturbingCustomerUnlock],
        [Region1UnLock],
        [WorkerChangeInAppearance0, CleanBotUnlock],
        [ShowSpecialOrder],
        [Region2UnLock, RollingQuestUnlock],
        [WorkerCapacityUp, NewVehicle],
        [MapUnLock, NewStage],
        [WorkerChangeInAppearance1, EventStageUnlock],
        [],
    ];

    /// <summary>
    /// The same for the later restaurants. Land is dearer there, so it is announced later: its pad must lie there by then,
    /// see <see cref="UsualWishes"/>.
    /// </summary>
    static readonly EStarLevelRewardType[][] LaterRewards =
    [
        [],
        [FastEat],
        [WorkerSpeedUp, DisturbingCustomerUnlock],
        [Region0UnLock],
        [WorkerChangeInAppearance0, CleanBotUnlock],
        [Region1UnLock],
        [ShowSpecialOrder],
        [Zone1Unlock, WorkerCapacityUp, NewVehicle],
        [Region2UnLock],
        [NewStage],
        [WorkerChangeInAppearance1],
        [],
    ];

    /// <summary>Only the current restaurant's levels count. These lead out of it, so the later ones give them on arrival.</summary>
    static readonly EStarLevelRewardType[] KeptOpen = [MapUnLock, EventStageUnlock, RollingQuestUnlock];

    /// <summary>
    /// An event has no land for sale, no troubles, no orders by phone and no next restaurant: there <see cref="NewStage"/>
    /// marks it as finished.
    /// </summary>
    static readonly EStarLevelRewardType[] OnEvents =
    [
        FastEat, WorkerSpeedUp, WorkerChangeInAppearance0, CleanBotUnlock, WorkerCapacityUp, NewVehicle, NewStage,
    ];

    public static Table Exp()
    {
        var table = new Table(
            nameof(StarExpData),
            ("type", "what is built or improved"),
            ("exp", "stars for it"),
            ("exp_rv", "and in a look that was won by a video"),
            ("note", "its name"));
        foreach ((EStarLevelFacilityType facility, int exp) in Experience)
            table.Add((int)facility, exp, exp * 2, $"{facility}");
        return table;
    }

    public static Table Levels()
    {
        var table = new Table(
            nameof(StarLevelData),
            ("id", "1000 x the restaurant's number + level"),
            ("level", "from 0; players see one more"),
            ("exp", "all stars together that end this level"),
            ("currency_reward_type1", "1 is money"),
            ("currency_reward_value_1", "in money units"),
            ("currency_reward_type2", "2 is jewels"),
            ("currency_reward_value_2", ""),
            ("reward_type_1", "what reaching the level opens"),
            ("reward_type_2", ""),
            ("reward_type_3", ""),
            ("reward_type_4", ""));
        foreach (int stageId in Stages.Ids)
        {
            for (int level = 0; level < (Stages.MainIds.Contains(stageId) ? Rewards.Length : EventLevels); level++)
                table.Add([StarLevelData.IdOf(stageId, level), level, NeedOf(stageId, level), .. Currencies(level),
                    .. RewardsOf(stageId, level).Concat(DrawsOf(stageId, level)).Select(reward => (object)(int)reward)]);
        }

        return table;
    }

    /// <summary>An event is over with its last level: that comes with the last thing that is built there, since each gives more than one star.</summary>
    static int NeedOf(int stageId, int level) =>
        Stages.MainIds.Contains(stageId) || level < EventLevels - 2 ? NeedOf(level) : EventStars + 1 + level - EventLevels;

    /// <summary>18, 28, 40, 54 …</summary>
    static int NeedOf(int level) => FirstNeed + (level * SecondStep) + (StepGrowth * level * (level - 1) / 2);

    /// <summary>Where staff is drawn, these fill a restaurant's slots without a jewel spent.</summary>
    static EStarLevelRewardType[] DrawsOf(int stageId, int level) => !Stages.MainIds.Contains(stageId) ? [] : level switch
    {
        2 or 4 => [StaffDraw1],
        6 => [StaffDraw2],
        7 or 10 => [StaffDraw3],
        11 => [StaffDraw4],
        _ => [],
    };

    static object[] Currencies(int level) => level == 0
        ? [0, 0, 0, 0]
        :
        [
            (int)ECurrencyType.Money,
            Curve.Income((double)level / Rewards.Length, MoneyMinutes),
            (int)ECurrencyType.Jewel,
            Jewels,
        ];

    static IEnumerable<EStarLevelRewardType> RewardsOf(int stageId, int level)
    {
        // The first restaurant opens its second zone by a pad. Its special plot is its last and largest one. Its last level brings a monument.
        if (stageId == 0)
            return level == Rewards.Length - 1 ? [NewStructure0] : Rewards[level].Select(reward => reward == Region2UnLock ? Zone1Unlock : reward);
        if (level == 0)
            return Rewards[level].Union(KeptOpen.Intersect(Rewards.SelectMany(row => row)));

        if (!Stages.MainIds.Contains(stageId))
            return Rewards[level].Intersect(OnEvents);

        // The last restaurant opens no further one.
        return LaterRewards[level].Where(reward => reward != NewStage || stageId < Stages.MainIds.Max());
    }
}
