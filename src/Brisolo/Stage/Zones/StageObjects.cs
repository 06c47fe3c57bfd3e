namespace Brisolo;

/// <summary>
/// Everything in one zone that is saved or searched. The order of these lists is the order in which their state is
/// stored: add at the end, never between.
/// </summary>
public sealed record StageObjects
{
    public List<MoneyArea> moneyAreas { get; init; } = [];

    public List<Node> nodes { get; init; } = [];

    public List<TableArea> tableAreas { get; init; } = [];

    public List<DoorCreateArea> doorCreateAreas { get; init; } = [];

    public List<TrashBox> trashBoxs { get; init; } = [];

    public List<HRUpgradeAreaOpenArea> hrUpgradeAreaOpenAreas { get; init; } = [];

    public List<GoodsTableCreateArea> goodsTableCreateAreas { get; init; } = [];

    public List<ExpandStageArea> expandStageAreas { get; init; } = [];

    public List<ShowCase> showCases { get; init; } = [];
}
