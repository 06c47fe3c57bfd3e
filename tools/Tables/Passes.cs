using Vantrel.Statics;
using static Brisolo.Tables.SmallEvents;
using static Vantrel.Statics.ERewardType;

namespace Brisolo.Tables;

/// <summary>The star pass, the same in every restaurant but for the outfit at the end of its top track.</summary>
public static class Passes
{
    /// <summary>For each level: free, manager, boss. The first free one is no money, which would skip a restaurant's opening.</summary>
    static readonly (ERewardType Type, int Value)[][] Levels =
    [
        [(Jewel, 1), (Jewel, 2), (Cash, 3)],
        [(Cash, 1), (Cash, 2), (Jewel, 3)],
        [(Cash, 1), (PlayerSpeedBuff, 5), (Cash, 3)],
        [(Jewel, 1), (Cash, 2), (Jewel, 3)],
        [(Cash, 1), (Jewel, 2), (PlayerCapacityBuff, 10)],
        [(PlayerSpeedBuff, 2), (Cash, 2), (Jewel, 4)],
        [(Cash, 1), (FastEatBuff, 5), (Cash, 3)],
        [(PlayerCapacityBuff, 3), (Jewel, 3), (CleanBotTimePlus, 15)],
        [(Cash, 1), (Cash, 2), (Jewel, 5)],
        [(Jewel, 2), (WorkerSpeedBuff, 10), (Cash, 3)],
        [(Cash, 1), (Cash, 2), (Jewel, 12)],
        [(Jewel, 3), (Jewel, 12), (Skin19, 1)],
    ];

    public static Table Rows()
    {
        var table = new Table(
            nameof(BattlePathData),
            ("id", "that of the star level"),
            ("level", "from 0"),
            ("battle_path_reward_type_1", TypeMeaning),
            ("battle_path_reward_value_1", ValueMeaning),
            ("battle_path_manager_reward_type", ""),
            ("battle_path_manager_reward_value", ""),
            ("battle_path_ceo_reward_type", "19 to 28 are outfits"),
            ("battle_path_ceo_reward_value", ""));
        foreach (int stageId in Stages.MainIds)
        {
            foreach ((int level, (ERewardType Type, int Value)[] tracks) in Levels.Index())
                table.Add([StarLevelData.IdOf(stageId, level), level,
                    .. tracks.SelectMany(reward => new object[] { (int)reward.Type + (reward.Type == Skin19 ? stageId : 0), reward.Value })]);
        }

        return table;
    }
}
