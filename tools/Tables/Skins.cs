/*
 * Lists the cook's outfits as rows and writes them to one table, and the decorations to another. A
 * row's position gives its id, and other tables rely on that. Each outfit names up to three
 * abilities without amounts: Outfits works these out twice from the shared steps, once for wearing
 * and once for owning. AbilityColumns and AbilityCells must keep the same three slots of type and
 * value, since cells meet their columns by order alone.
 */
using Vantrel.Statics;
using static Vantrel.Statics.ESkinAbilityType;

namespace Brisolo.Tables;

/// <summary>How the cook's skins are had and what they add, in the order of Content/People/Outfits; and the decorations.</summary>
public static class Skins
{
    /// <summary>
    /// Not 0, which is the first restaurant.
    /// </summary>
    const int NoStage = -1;
    const int EventStage = StageManager.EVENT_STAGE_START_ID;
    const int HighestMoney = -1;
    /// <summary>
    /// PlayerSpeedUp comes to 0.3 worn and 0.1 owned. StaffMore stays 1 in both.
    /// </summary>
    const int WornFactor = 3;       // one worn skin must be worth about as much as several owned ones

    /// <summary>What one owned skin adds to an ability. All of them add up, so the steps are small.</summary>
    static readonly Dictionary<ESkinAbilityType, decimal> Steps = new()
    {
        [PlayerSpeedUp] = 0.1m,
        [PlayerCapUp] = 1,
        [SinglePriceUp] = 1,
        [PackagePriceUp] = 2,
        [StaffSpeedUp] = 0.1m,
        [StaffCapUp] = 1,
        [StaffMore] = 1,
        [MachineSpeedUp] = 0.05m,
    };

    /// <summary>
    /// New rows belong at the end, as ids are positions plus one. The event's outfit is row 16,
    /// which EventQuests rewards as Skin16. Eighteen rows stand before those of the passes, so
    /// these get 19 to 28, and Passes counts on it: it adds the stage to Skin19, which makes stage
    /// 3 point to row 22.
    /// </summary>
    static readonly Row[] All =
    [
        new(1) { Stage = 0 },
        new(1, PlayerSpeedUp) { Stage = 1 },
        new(1, MachineSpeedUp) { Stage = 2 },
        new(1, PackagePriceUp) { Stage = 3 },
        new(2, StaffSpeedUp) { Stage = 4 },
        new(2, PlayerCapUp) { Stage = 5 },
        new(2, PlayerSpeedUp, MachineSpeedUp) { Stage = 6 },
        new(3, SinglePriceUp) { Stage = 7 },
        new(2, PlayerCapUp) { Currency = ECurrencyType.Jewel, Price = 15 },
        new(3, MachineSpeedUp, StaffSpeedUp) { Stage = 9 },
        new(3, PackagePriceUp, PlayerCapUp) { Stage = 8 },
        new(1, PlayerSpeedUp) { Currency = ECurrencyType.Money, Price = DearAs(stageId: 0), Videos = 3 },
        new(2, StaffSpeedUp, MachineSpeedUp) { Currency = ECurrencyType.Jewel, Price = 40, Videos = 10 },
        new(2, PlayerSpeedUp, PlayerCapUp) { Currency = ECurrencyType.Token, Price = 30, Videos = 8 },
        new(4, SinglePriceUp, PlayerSpeedUp, PlayerCapUp) { IsVip = true, Currency = ECurrencyType.Jewel, Price = 250 },
        new(4, SinglePriceUp, PlayerSpeedUp) { Stage = EventStage },
        new(3, StaffCapUp) { Currency = ECurrencyType.Money, Price = DearAs(stageId: 2), Videos = 12 },
        new(4, StaffMore, StaffSpeedUp) { Currency = ECurrencyType.Jewel, Price = 150 },
        .. OfPasses(
            [PlayerSpeedUp, PlayerCapUp],
            [PackagePriceUp],
            [MachineSpeedUp],
            [StaffSpeedUp],
            [PlayerSpeedUp, PackagePriceUp],
            [StaffCapUp],
            [MachineSpeedUp, PlayerCapUp],
            [PlayerSpeedUp, StaffSpeedUp],
            [PackagePriceUp, MachineSpeedUp],
            [SinglePriceUp, PlayerSpeedUp, MachineSpeedUp]),
    ];

    /// <summary>
    /// Ten plain columns, then six for wearing and six for owning. A new column needs its cell at
    /// the same place below.
    /// </summary>
    public static Table Outfits()
    {
        var table = new Table(
            nameof(Skin),
            [
                ("id", "counts the rows"),
                ("grade", "1 to 4"),
                ("cost_stage", "the stage that gives it, from 0; -1 for none"),
                ("cost_type", "1 money, 2 jewels, 8 tokens"),
                ("cost_value", ""),
                ("cost_rv", "videos in place of the price"),
                ("money_index", "-1 is the newest purse"),
                ("vip", "comes with the subscription; its price holds only where that is not sold"),
                ("battle_path", "comes with that stage's pass"),
                ("eating_challenge", "comes with a contest that no event has yet"),
                .. AbilityColumns("", "while it is worn"),
                .. AbilityColumns("unlock_", "once it is owned"),
            ]);
        // The index starts at 0 and the ids at 1.
        foreach ((int index, Row row) in All.Index())
        {
            table.Add(
            [
                index + 1, row.Grade, row.Stage, (int)row.Currency, row.Price, row.Videos, HighestMoney, row.IsVip, row.IsOfPass, false,
                .. AbilityCells(row, WornFactor),
                .. AbilityCells(row, 1),
            ]);
        }

        return table;
    }

    /// <summary>
    /// Both decorations have the same abilities, and the two zeros leave the third slot empty. The
    /// stage counts from 1 here, but from 0 in the outfits.
    /// </summary>
    public static Table Decorations()
    {
        var table = new Table(nameof(Decoration),
            [("id", "counts the rows"), ("decoration_id", ""), ("stage", "from 1"), .. AbilityColumns("", "1 doubles the price, 2 is a worker")]);
        for (int stage = 1; stage <= 2; stage++)
            table.Add(stage, stage, stage, (int)EDecorationAbilityType.SinglePriceUp, 1, (int)EDecorationAbilityType.StaffMore, 1, 0, 0);
        return table;
    }

    /// <summary>As much as one of the later wishes of a restaurant.</summary>
    static int DearAs(int stageId) => Curve.Price(0.7) * Curve.MoneyUnit(stageId);

    /// <summary>
    /// A list's position is its stage, so the lists must follow the restaurants' order. Three
    /// abilities make grade 4, fewer make grade 3; only the last list has three.
    /// </summary>
    static IEnumerable<Row> OfPasses(params ESkinAbilityType[][] abilities) =>
        abilities.Select(static (own, stage) => new Row(own.Length > 2 ? 4 : 3, own) { Stage = stage, IsOfPass = true });

    /// <summary>
    /// Slots count from 1, as in unlock_ability_type_01. Only the first slot's type carries the
    /// meaning, which holds for the other two as well.
    /// </summary>
    static IEnumerable<(string, string)> AbilityColumns(string prefix, string meaning) => Enumerable.Range(1, 3)
        .SelectMany(slot => new[] { ($"{prefix}ability_type_0{slot}", slot == 1 ? meaning : ""), ($"{prefix}ability_value_0{slot}", "") });

    // There is only one more worker, however the skin counts.
    static IEnumerable<object> AbilityCells(Row row, int factor) => Enumerable.Range(0, 3).Select(row.Abilities.ElementAtOrDefault)
        .SelectMany(type => new object[] { (int)type, Steps.GetValueOrDefault(type) * (type == StaffMore ? 1 : factor) });

    sealed record Row(int Grade, params ESkinAbilityType[] Abilities)
    {
        /// <summary>
        /// An outfit that is bought keeps -1. One from a pass has its stage here too, so cost_stage
        /// alone doesn't tell how it is had.
        /// </summary>
        public int Stage { get; init; } = NoStage;

        /// <summary>
        /// Rows without a price leave this at the enum's zero, and the price at 0.
        /// </summary>
        public ECurrencyType Currency { get; init; }

        public int Price { get; init; }

        /// <summary>
        /// Stays 0 where videos can't replace the price.
        /// </summary>
        public int Videos { get; init; }

        public bool IsVip { get; init; }

        public bool IsOfPass { get; init; }
    }
}
