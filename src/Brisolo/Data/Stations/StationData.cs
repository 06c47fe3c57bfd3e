using Vantrel.Statics;

namespace Brisolo;

/// <summary>What a station costs and how good it is at each grade. It is filled from the station's design row.</summary>
public abstract class StationData(string upgradableObjectDataKey) : IStageObject
{
    /// <summary>The price of each grade; the first is the price to build the station.</summary>
    public CostData[] levelCost { get; private set; } = [];

    public StageObjectData StageObjectData => field ??= StageObjectData.Find(upgradableObjectDataKey);

    protected abstract IEnumerable<LevelTable> Tables { get; }

    public void Init()
    {
        DataParseHelper.TryParseCostData(StageObjectData, out CostData[] costs);
        levelCost = costs;
        foreach (LevelTable table in Tables)
            table.Read(StageObjectData);
    }
}
