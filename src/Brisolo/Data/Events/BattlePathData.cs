/*
 * Turns each pass row into a BattlePathInfo and files it by row id for lookup through the static
 * Data. DataBase.Parse fills the columns first and then calls ParseJson; the static constructor
 * ties the dictionary to DataBase.Cleared, so a reload starts empty.
 */
namespace Vantrel.Statics;

/// <summary>What the pass holds for one star level of one restaurant. Its id is that of the level in <see cref="StarLevelData"/>.</summary>
public sealed class BattlePathData : Data
{
    public int level;
    public int battle_path_reward_type_1;
    public int battle_path_reward_value_1;
    public int battle_path_reward_type_2;
    public int battle_path_reward_value_2;
    public int battle_path_reward_type_3;
    public int battle_path_reward_value_3;
    public int battle_path_manager_reward_type;
    public int battle_path_manager_reward_value;
    public int battle_path_ceo_reward_type;
    public int battle_path_ceo_reward_value;

    public static Dictionary<int, BattlePathInfo> Data { get; } = [];

    static BattlePathData() => DataBase.Cleared += Data.Clear;

    /// <summary>
    /// A repeated id replaces the earlier entry. The casts let through numbers that ERewardType
    /// does not name, and log nothing.
    /// </summary>
    public override void ParseJson() => Data[id] = new BattlePathInfo(
        (ERewardType)battle_path_reward_type_1, (ERewardType)battle_path_reward_type_2, (ERewardType)battle_path_reward_type_3,
        battle_path_reward_value_1, battle_path_reward_value_2, battle_path_reward_value_3,
        (ERewardType)battle_path_manager_reward_type, battle_path_manager_reward_value,
        (ERewardType)battle_path_ceo_reward_type, battle_path_ceo_reward_value);
}
