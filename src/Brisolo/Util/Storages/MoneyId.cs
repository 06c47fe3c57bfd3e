using Common;

namespace Brisolo;

/// <summary>A picture of money: for which place, of which purse, and for stacks and bags how large, from 0 to 2.</summary>
public readonly record struct MoneyId(EMoneyType Type, int MoneyIndex, int Kind = 0)
{
    public const int LargestKind = 2;

    public bool IsDefined => Enum.IsDefined(Type) && MaterialStorage.IdOf(MoneyIndex) != MaterialId.Total
        && (Type is not (EMoneyType.Stack or EMoneyType.Floor) || Kind is >= 0 and <= LargestKind);
}
