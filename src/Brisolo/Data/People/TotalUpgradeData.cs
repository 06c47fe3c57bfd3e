/*
 * Collects the rows of a total-level table and answers what a level gives and costs. ParseJson
 * appends each row to a static list, and the getters look a level up by its position there. Row
 * finds the entry, Pick swaps a missing or non-positive value for the ladder of TSelf, and
 * CostType does the same for currencies.
 */
namespace Vantrel.Statics;

/// <summary>
/// The player's levels that do not belong to one restaurant: what each gives and what it costs. Where the table
/// has no row, or nothing above 0 in it, the built-in ladder holds.
/// </summary>
public abstract class TotalUpgradeData<TSelf> : Data
    where TSelf : TotalUpgradeData<TSelf>, IUpgradeLadder
{
    public int level;
    public int capacity;
    public int capacity_cost;
    public int capacity_cost_type;
    public float speed;
    public int speed_cost;
    public int speed_cost_type;
    public int price;
    public int price_cost;
    public int price_cost_type;

    /// <summary>
    /// Static fields of a generic class exist once per type argument, so main and event levels have
    /// separate lists.
    /// </summary>
    static readonly List<TSelf> _playerUpgradeDataList = [];

    static TotalUpgradeData() => DataBase.Cleared += _playerUpgradeDataList.Clear;

    /// <summary>
    /// Levels count from 0, so 21 rows, or 21 ladder entries, make 20 the highest level.
    /// </summary>
    public static int GetMaxUpgradeCount() =>
        (_playerUpgradeDataList.Count > 0 ? _playerUpgradeDataList.Count : TSelf.Speeds.Length) - 1;

    public static int GetPlayerUpgradeCapacity(int level) => Pick(level, Row(level)?.capacity ?? 0, TSelf.Capacities);

    public static int GetPlayerUpgradeCapacityCost(int level) => Pick(level, Row(level)?.capacity_cost ?? 0, TSelf.Costs);

    public static int GetPlayerUpgradeCapacityCostType(int level) => CostType(Row(level)?.capacity_cost, Row(level)?.capacity_cost_type);

    public static float GetPlayerUpgradeSpeed(int level) => Pick(level, Row(level)?.speed ?? 0, TSelf.Speeds);

    public static int GetPlayerUpgradeSpeedCost(int level) => Pick(level, Row(level)?.speed_cost ?? 0, TSelf.Costs);

    public static int GetPlayerUpgradeSpeedCostType(int level) => CostType(Row(level)?.speed_cost, Row(level)?.speed_cost_type);

    public static int GetPlayerUpgradePrice(int level) => Row(level) is { price: > 0 } row ? row.price : level;

    public static int GetPlayerUpgradePriceCost(int level) => Pick(level, Row(level)?.price_cost ?? 0, TSelf.PriceCosts);

    public static int GetPlayerUpgradePriceCostType(int level) => CostType(Row(level)?.price_cost, Row(level)?.price_cost_type);

    public override void ParseJson() => _playerUpgradeDataList.Add((TSelf)this);

    /// <summary>
    /// The level column is not consulted: rows must stand in level order from 0. A level outside
    /// the list gives null.
    /// </summary>
    static TSelf? Row(int level) => _playerUpgradeDataList.ElementAtOrDefault(level);

    /// <summary>
    /// Levels past the ladder take its last entry, negative ones its first.
    /// </summary>
    static T Pick<T>(int level, T value, T[] ladder)
        where T : struct, IComparable<T> => value.CompareTo(default) > 0 ? value : ladder[Math.Clamp(level, 0, ladder.Length - 1)];

    static int CostType(int? cost, int? type) => cost > 0 ? type!.Value : (int)ECurrencyType.Money;
}
