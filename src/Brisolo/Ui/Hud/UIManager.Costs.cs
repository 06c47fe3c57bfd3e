using System.Text;

namespace Brisolo;

/// <summary>What something still costs, as it is printed on pads: a line for each thing that is to be paid.</summary>
public sealed partial class UIManager
{
    readonly StringBuilder _sb = new();

    public string GetCreateCostText(Dictionary<ItemType, int>? cost)
    {
        if (cost == null)
            return "";
        _sb.Clear();
        foreach ((ItemType item, int count) in cost)
        {
            if (item == ItemType.EmptyCup)
                continue;
            if (_sb.Length > 0)
                _sb.Append('\n');
            long amount = item == ItemType.Money ? (long)count * MoneyUnit : count;
            _sb.Append(Common.Helper.GetCountText(amount));
        }

        return _sb.ToString();
    }

    public string GetUpgradeCostText(Dictionary<ItemType, int> cost) => GetCreateCostText(cost);

    /// <summary>What one note is worth in this restaurant.</summary>
    public static int MoneyUnit => Singletons.gameManager.MoneyUnit;
}
