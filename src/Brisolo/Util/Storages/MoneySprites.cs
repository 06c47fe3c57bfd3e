using Common;

namespace Brisolo;

/// <summary>The picture of money for each place where it is shown.</summary>
public static class MoneySprites
{
    const int LargestStack = 2;

    /// <summary>The money of this restaurant, or of the main one while the player is at an event. Stacks and bags grow with their kind.</summary>
    public static Picture? Get(EMoneyType type, int kind = 0, bool isForceMainMoney = false)
    {
        bool isEventMoney = !isForceMainMoney && Singletons.gameManager?.IsEventStage() == true;
        string note = isEventMoney ? "IconEventMoney" : "IconMoney";
        return Content.Pictures.Get(type switch
        {
            EMoneyType.Stack => $"IconMoneyStack{Math.Clamp(kind, 0, LargestStack) + 1}",
            EMoneyType.Floor or EMoneyType.Offline or EMoneyType.OfflineInStore => "IconMoneyBag",
            EMoneyType.GrowthOffer or EMoneyType.PhoneOrderButton => "IconMoneyStack3",
            EMoneyType.RectDisable => note + "Grey",
            _ => note,
        });
    }
}
