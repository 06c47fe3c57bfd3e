using Vantrel.Statics;

namespace Brisolo;

/// <summary>The settings of a restaurant that has no row in <see cref="StageData"/>: one price for its food, and one for its packages.</summary>
public sealed class StageDataPrev(string coffeeDataKey, string packageDataKey) : IStageObject
{
    /// <summary>How many steps a restaurant had before there were goals.</summary>
    public const int UsualProgressMax = 16;

    CostItem[] coffeePrice = [];
    CostItem[] driveCarCoffeePrice = [];

    public bool IsEventStage { get; init; }

    public int ProgressMax { get; init; } = UsualProgressMax;

    public int MoneyUnit { get; init; } = 1;

    public int OfflineRewardPlus { get; init; } = 10;

    public int OfflineRewardPlusStep { get; init; } = 1;

    public int OfflineRewardPlusMax { get; init; } = 20;

    public float OfflineReward { get; init; } = 1;

    public int CameraAngle { get; init; } = MyCamera.UsualSide;

    public StageObjectData StageObjectData => field ??= StageObjectData.Find(coffeeDataKey);

    public StageObjectData StageObjectData2 => field ??= StageObjectData.Find(packageDataKey);

    public void Init()
    {
        DataParseHelper.TryParseCostItem(StageObjectData, out coffeePrice);
        DataParseHelper.TryParseCostItem(StageObjectData2, out driveCarCoffeePrice);
    }

    public CostItem GetCoffeeCostItem() => coffeePrice.FirstOrDefault();

    public CostItem GetPackageCostItem() => driveCarCoffeePrice.FirstOrDefault();
}
