using Brisolo.Content;
using Common;

namespace Brisolo;

/// <summary>The picture of each purse's money, for each place where it is shown.</summary>
public static class MoneySprites
{
    /// <summary>Without a money index, the money of the current stage. Stacks grow with their kind.</summary>
    /// <param name="isForceMainMoney">Shows the main money, whatever the index.</param>
    public static Picture? Get(EMoneyType type, int kind = 0, bool isForceMainMoney = false, int moneyIndex = -1) =>
        SpriteStorage.Get(new MoneyId(type, isForceMainMoney || moneyIndex < 0 ? IndexHere(isForceMainMoney) : moneyIndex, kind));

    /// <summary>The money of any restaurant. Where it is of no use, it carries that restaurant's sign.</summary>
    public static Picture? OfStage(int stageId, EMoneyType type, int kind = 0) => Pictures.Get(NameOfStage(stageId, type, kind));

    public static string NameOfStage(int stageId, EMoneyType type, int kind = 0)
    {
        Wallet wallet = gameManager.Wallet;
        int purse = wallet.PurseOf(stageId);
        string name = NameOf(type, kind, purse);
        return purse == wallet.CurMoneyIndex ? name : Emblems.Signed(name, stageId);
    }

    public static string NameOf(EMoneyType type, int kind, int moneyIndex)
    {
        string suffix = MoneyLook.Of(moneyIndex).Suffix;
        return type switch
        {
            EMoneyType.Stack => $"IconMoneyStack{Math.Clamp(kind, 0, MoneyId.LargestKind) + 1}{suffix}",
            EMoneyType.Floor or EMoneyType.Offline or EMoneyType.OfflineInStore => $"IconMoneyBag{suffix}",
            EMoneyType.GrowthOffer or EMoneyType.PhoneOrderButton => $"IconMoneyStack3{suffix}",
            EMoneyType.RectDisable => $"IconMoney{suffix}Grey",
            _ => $"IconMoney{suffix}",
        };
    }

    /// <summary>The purse of the current stage; on an event, if so wished, that of the stage that the player came from.</summary>
    public static int IndexHere(bool isForceMainMoney) =>
        gameManager is not { } game ? 0 : isForceMainMoney ? game.Wallet.MainPurse : game.CurMoneyIndex;
}
