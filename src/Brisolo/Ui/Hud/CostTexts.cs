using System.Text;

namespace Brisolo;

/// <summary>What something still costs, as it is printed on pads: a line for each thing that is to be paid.</summary>
sealed class CostTexts
{
    readonly StringBuilder _sb = new();

    internal string Of(Dictionary<ItemType, int>? cost)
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
            long amount = item == ItemType.Money ? (long)count * gameManager.MoneyUnit : count;
            _sb.Append(Common.Helper.GetCountText(amount));
        }

        return _sb.ToString();
    }
}
