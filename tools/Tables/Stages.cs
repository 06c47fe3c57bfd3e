/*
 * Lists the restaurants by id and writes one row for each, with its foods, money unit, price keys
 * and earnings while away. Ids puts the main restaurants first, from 0, and the event one last;
 * Rows goes through it, asks Menu for the foods and lets AddRow work out the rest. Stars and
 * StageObjectTables go through the same ids, so a higher Menu.MainCount lengthens their tables
 * too.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Tables;

using EFoodType = Vantrel.Statics.EFoodType;

/// <summary>The ten restaurants and the one that opens for events.</summary>
public static class Stages
{
    const int EventStageId = StageManager.EVENT_STAGE_START_ID;
    const double IncomeWhileAway = 0.025;   // share of what the first minutes of play bring

    public static IEnumerable<int> MainIds => Enumerable.Range(0, Menu.MainCount);

    public static IEnumerable<int> Ids => MainIds.Append(EventStageId);

    public static Table Rows()
    {
        var table = new Table(
            nameof(StageData),
            ("id", "counts the rows"),
            ("stage_id", "from 0; events from 1000"),
            ("stage_name", "key of its name"),
            ("event_stage", "only open for events"),
            ("camera_angle", "degrees around the upright axis"),
            ("money_index", "whose purse it fills"),
            ("money_unit", "what one unit of every price is worth"),
            ("food_type_1", "first zone: the first machine's food"),
            ("food_type_2", "the second's"),
            ("food_type_3", "the third's"),
            ("food_type_4", "second zone"),
            ("zone_item_price_data_key", "prices of one item, by zone"),
            ("zone_package_price_data_key", "prices of one package, by zone"),
            ("offline_reward", ""),
            ("offline_reward_plus", "money for ten seconds away"),
            ("offline_reward_plus_key", ""),
            ("offline_reward_plus_step", "more with each raise"),
            ("offline_reward_plus_max", "but never more than this at once"),
            ("offline_reward_price_start", "money for the first raise"),
            ("offline_reward_price_step", "more for each further one"));
        // The row's id counts from 1 and is not the restaurant's: restaurant 0 gets row 1.
        foreach ((int index, int stageId) in Ids.Index())
            AddRow(table, index + 1, stageId, Menu.Of(stageId).First, Menu.Of(stageId).Second);
        return table;
    }

    /// <summary>
    /// The first list needs at least one food; a missing second or third becomes 0, the default of
    /// the enum. The cells must keep the order of the columns in Rows.
    /// </summary>
    static void AddRow(Table table, int id, int stageId, EFoodType[] first, EFoodType second)
    {
        bool isEvent = stageId == EventStageId;

        // The cook's upgrades on an event have fixed prices in plain money, which only fit the smallest unit.
        int unit = isEvent ? 1 : Curve.MoneyUnit(stageId);
        // Rounding comes last, so that a small share is not cut off on the way. The result also
        // sets the raises below: 10 gives a step of 2 and a limit of 50, while anything under 4
        // would divide to 0 and is lifted to a step of 1.
        int away = (int)Math.Round(Curve.Income(0, 1) * unit * IncomeWhileAway / OfflineIncome.OFFLINE_REWARD_MAX_UNIT);
        string[] keys = isEvent
            ? ["Burger_Price", "BurgerPackage_Price"]
            : ["Burger_Price", "Expand_Burger_Price", "BurgerPackage_Price", "Expand_BurgerPackage_Price"];
        // Item prices come first and package prices after, so halving the list parts them: two and
        // two for a usual restaurant, one and one for an event. A key added to one half alone
        // would shift the split.
        string[][] byZone = [.. keys.Select(name => StageObjectKeys.Of(stageId, name)).Chunk(keys.Length / 2)];
        table.Add(
            id,
            stageId,
            $"Cafe_Name{stageId}",
            isEvent,
            StageLayouts.CameraAngleOf(stageId),
            stageId,
            unit,
            (int)first[0],
            (int)first.ElementAtOrDefault(1),
            (int)first.ElementAtOrDefault(2),
            (int)second,
            string.Join('&', byZone[0]),
            string.Join('&', byZone[1]),
            1,
            away,
            StageObjectKeys.Of(stageId, "OfflinePlus"),
            Math.Max(1, away / 4),
            away * 5,
            Curve.Price(0.1) * unit,
            Curve.Price(0) * unit);
    }
}
