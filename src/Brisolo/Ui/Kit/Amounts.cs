using Vantrel.Statics;

namespace Brisolo;

/// <summary>An amount with its icon before it, to stand in any text.</summary>
public static class Amounts
{
    public static string Of(ECurrencyType currency, long amount) => Common.Helper.GetCountText(amount, $"<sprite=Picture/{IconOf(currency)}> ");

    static string IconOf(ECurrencyType currency) => currency switch
    {
        ECurrencyType.Jewel => "IconJewel",
        ECurrencyType.Token => "IconToken",
        ECurrencyType.Ticket => "IconTicket",
        ECurrencyType.Money_Event => "IconEventMoney",
        _ => "IconMoney",
    };
}
