using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>A skin for the player: what it costs, and what it is good for while it is worn and once it is owned.</summary>
public sealed class Skin : Data
{
    const int HighestMoney = -1;

    public int grade;
    public int cost_stage;
    public int cost_type;
    public int cost_value;
    public int cost_rv;
    public int money_index;
    public bool vip;
    public bool battle_path;
    public bool eating_challenge;
    public int ability_type_01;
    public float ability_value_01;
    public int ability_type_02;
    public float ability_value_02;
    public int ability_type_03;
    public float ability_value_03;
    public int unlock_ability_type_01;
    public float unlock_ability_value_01;
    public int unlock_ability_type_02;
    public float unlock_ability_value_02;
    public int unlock_ability_type_03;
    public float unlock_ability_value_03;

    public static List<Skin> Data { get; } = [];

    /// <summary>The skins that a stage's shop offers.</summary>
    public static Dictionary<int, List<Skin>> ByStage { get; } = [];

    static Skin() => DataBase.Cleared += () =>
    {
        Data.Clear();
        ByStage.Clear();
    };

    /// <summary>What the skin does while it is worn.</summary>
    public Dictionary<ESkinAbilityType, float> AbilityData { get; } = [];

    /// <summary>What the skin does once it is owned.</summary>
    public Dictionary<ESkinAbilityType, float> UnlockAbilityData { get; } = [];

    public bool HasAbility => AbilityData.Count > 0;

    public bool HasUnlockAbility => UnlockAbilityData.Count > 0;

    public ECurrencyType CostType => (ECurrencyType)cost_type;

    public int Index => id - 1;

    public string Name => $"SKIN_NAME_{id}".Locale();

    public bool IsFromEvent => cost_stage >= StageManager.EVENT_STAGE_START_ID;

    /// <summary>It comes with a restaurant, a pass or the event.</summary>
    public bool IsEarned => battle_path || eating_challenge || cost_stage >= 0;

    /// <summary>How it is earned, as players read it.</summary>
    public string Condition => (battle_path ? LocaleKey.SKIN_BATTLEPATH_BUY
        : eating_challenge ? LocaleKey.SKIN_EATINGCHALLENGE_BUY
        : IsFromEvent ? LocaleKey.SKIN_CLEAR : LocaleKey.SKIN_OPEN).Locale(cost_stage + 1);

    /// <summary>The purse that pays for it.</summary>
    public int MoneyIndex => money_index == HighestMoney ? gameManager.MaxMoneyIndex : money_index;

    public override void ParseJson()
    {
        Data.Add(this);
        if (!battle_path && !eating_challenge)
            ByStage.GetOrNew(cost_stage).Add(this);

        Keep(AbilityData, (ability_type_01, ability_value_01), (ability_type_02, ability_value_02), (ability_type_03, ability_value_03));
        Keep(
            UnlockAbilityData,
            (unlock_ability_type_01, unlock_ability_value_01),
            (unlock_ability_type_02, unlock_ability_value_02),
            (unlock_ability_type_03, unlock_ability_value_03));
    }

    static void Keep(Dictionary<ESkinAbilityType, float> abilities, params (int Type, float Value)[] columns)
    {
        foreach ((int type, float value) in columns)
        {
            if (type != 0)
                abilities[(ESkinAbilityType)type] = value;
        }
    }
}
