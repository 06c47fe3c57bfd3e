/*
 * Turns one list of quests into two tables. Conditions gives each condition its number and text
 * key, while Quests gives each quest its target, picture and reward. A quest row points to its
 * condition by the enum's number, so both tables must be made from the same list.
 */
using Vantrel.Statics;
using static Vantrel.Statics.EQuestConditionType;

namespace Brisolo.Tables;

/// <summary>What the island asks for. Whoever builds it up meets all of it on the way, and the last star level last.</summary>
public static class EventQuests
{
    /// <summary>Money counts in presents of the shop, jewels one by one.</summary>
    static readonly (EQuestConditionType Condition, EQuestImageType Image, int Target, ERewardType Reward, float Multiple)[] All =
    [
        (QCN_E_SELL_1, EQuestImageType.PineappleJuice, 150, ERewardType.Money, 1),
        (QCN_E_SELL_2, EQuestImageType.Icecream, 400, ERewardType.Money, 2),
        (QCN_E_SELL_3, EQuestImageType.Coke, 600, ERewardType.Jewel, 10),
        (QCN_E_PACKAGE_SELL, EQuestImageType.HawaiiPackage, 300, ERewardType.Money, 3),
        (QCN_E_CREATE_TABLE, EQuestImageType.Table, 8, ERewardType.Jewel, 15),
        (QCN_E_PROGRESS, EQuestImageType.Progress, Stars.EventLevels - 1, ERewardType.Skin16, 1),
    ];

    public static Table Conditions()
    {
        var table = new Table(nameof(QuestCondition), ("id", "the condition"), ("name_key", "key of its text"));
        // Each quest adds a row, so two quests with one condition would repeat its id. The text
        // key is the enum member's own name, such as QCN_E_SELL_1.
        foreach (EQuestConditionType condition in All.Select(quest => quest.Condition))
            table.Add((int)condition, $"{condition}");
        return table;
    }

    public static Table Quests()
    {
        var table = new Table(
            nameof(QuestForEventStage),
            ("id", "saves know it by this"),
            ("stage_id", "the event"),
            ("order", "its place in the list"),
            ("condition", "what counts, see QuestCondition"),
            ("target_value", "how often"),
            ("quest_Image_type", "its picture"),
            ("reward_type", "1 money, 2 jewels, 16 the outfit"),
            ("reward_value_multiple", "times the shop's third present, or so many jewels"));
        // The position counts from 0, ids and order from 1: the six quests get 1 to 6. A quest put
        // in between would renumber those after it, and saves would take them for others.
        foreach ((int index, var quest) in All.Index())
            table.Add(index + 1, StageManager.EVENT_STAGE_START_ID, index + 1, (int)quest.Condition,
                quest.Target, (int)quest.Image, (int)quest.Reward, quest.Multiple);
        return table;
    }
}
