using Vantrel.Statics;

namespace Brisolo;

/// <summary>An amount with its icon before it, to stand in any text.</summary>
public static class Amounts
{
    public static string Of(ECurrencyType currency, long amount) => With(IconOf(currency), amount);

    /// <summary>Money of a restaurant that need not be the current one.</summary>
    public static string OfStage(int stageId, long amount) => With(MoneySprites.NameOfStage(stageId, Common.EMoneyType.Basic), amount);

    static string With(string icon, long amount) => Common.Helper.GetCountText(amount, $"<sprite=Picture/{icon}> ");

    static string IconOf(ECurrencyType currency) => currency switch
    {
        ECurrencyType.Jewel => "IconJewel",
        ECurrencyType.Token => "IconToken",
        ECurrencyType.Ticket => "IconTicket",
        ECurrencyType.Money_Event => "IconEventMoney",
        _ => MoneySprites.NameOf(Common.EMoneyType.Basic, 0, MoneySprites.IndexHere(isForceMainMoney: true)),
    };
}
