using Vantrel.Statics;

namespace Brisolo;

/// <summary>Turns the rows of a stage object into prices and dishes.</summary>
public static class DataParseHelper
{
    /// <summary>The price of every level, the first being the price to build. False, and no prices, when nothing is for sale.</summary>
    public static bool TryParseCostData(StageObjectData? stageData, out CostData[] costs)
    {
        costs = [.. stageData?.CostDataList.Select(level => new CostData(ReadItems(level))) ?? []];
        return costs.Length > 0;
    }

    /// <summary>The price of the first level alone.</summary>
    public static bool TryParseCostItem(StageObjectData? stageData, out CostItem[] items)
    {
        bool isForSale = stageData is { CostDataList.Count: > 0 };
        items = isForSale ? ReadItems(stageData!.CostDataList[0]) : [];
        return isForSale;
    }

    /// <summary>The dish of every row. False, and none, without rows.</summary>
    public static bool TryParseFoodType(IReadOnlyList<StageObjectAbilityData>? dataList, out Vantrel.Statics.EFoodType[] foodTypes)
    {
        foodTypes = [.. dataList?.Select(static row => row.FoodType) ?? []];
        return foodTypes.Length > 0;
    }

    static CostItem[] ReadItems(StageObjectCostData level) =>
        [.. level.Costs.Where(cost => cost.CurrencyType != ECurrencyType.Unknown).Select(ReadItem)];

    static CostItem ReadItem(UpgradableCostInfo cost)
    {
        if (cost.CurrencyType is not (ECurrencyType.Money or ECurrencyType.Jewel))
            Log.Error($"[DataParaseHelper.TryParseCost] 지원하지 않는 재화 타입 입니다. type: {cost.CurrencyType}");
        return new CostItem(cost.CurrencyType == ECurrencyType.Jewel ? ItemType.Jewel : ItemType.Money, cost.Amount);
    }
}
