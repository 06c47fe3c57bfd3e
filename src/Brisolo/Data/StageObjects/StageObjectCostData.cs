namespace Vantrel.Statics;

/// <summary>The price of one level of a stage object. The rows of a group are its levels.</summary>
public class StageObjectCostData : Data, IGroupRow
{
    public int group_id;
    public int level;
    public int type_1;
    public int value_1;

    public IReadOnlyList<UpgradableCostInfo> Costs { get; private set; } = [];

    int IGroupRow.Group => group_id;

    int IGroupRow.Place => level;

    public override void ParseJson()
    {
        var currency = (ECurrencyType)type_1;
        if (Enum.IsDefined(currency))
            Costs = [new UpgradableCostInfo(currency, value_1)];
        RowGroups.Add(this);
    }
}
