using Vantrel.Statics;

namespace Brisolo;

/// <summary>An amount with its icon before it, to stand in any text.</summary>
public static class Amounts
{
    public static string Of(ECurrencyType currency, long amount) => With(IconOf(currency), amount);

    /// <summary>Money of a purse that need not be the one in hand.</summary>
    public static string OfPurse(int moneyIndex, long amount) => With(NoteOf(moneyIndex), amount);

    static string With(string icon, long amount) => Common.Helper.GetCountText(amount, $"<sprite=Picture/{icon}> ");

    static string NoteOf(int moneyIndex) => MoneySprites.NameOf(Common.EMoneyType.Basic, 0, moneyIndex);

    static string IconOf(ECurrencyType currency) => currency switch
    {
        ECurrencyType.Jewel => "IconJewel",
        ECurrencyType.Token => "IconToken",
        ECurrencyType.Ticket => "IconTicket",
        ECurrencyType.Money_Event => "IconEventMoney",
        _ => NoteOf(MoneySprites.IndexHere(isForceMainMoney: true)),
    };
}
