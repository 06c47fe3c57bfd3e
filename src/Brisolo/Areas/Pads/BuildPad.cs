using Vantrel.Statics;

namespace Brisolo;

/// <summary>A pad whose price stands in a design row of its own.</summary>
public abstract class BuildPad : PaidArea, IStageObject
{
    public string _upgradableObjectDataKey = "";

    /// <summary>The appearance of what is built.</summary>
    public Animator? _appearAnimator;

    /// <summary>Stands from the start.</summary>
    public bool isCreated;

    /// <summary>By level; the first is the price to build.</summary>
    public CostData[] levelCost { get; private set; } = [];

    public StageObjectData StageObjectData => field ??= StageObjectData.Find(_upgradableObjectDataKey);

    public void Init()
    {
        if (_upgradableObjectDataKey.Length == 0)
            return;
        DataParseHelper.TryParseCostData(StageObjectData, out CostData[] costs);
        levelCost = costs;
    }
}
