namespace Common;

/// <summary>Pictures that go with what they stand for.</summary>
public static partial class Helper
{
    const int LargestStack = 2;

    public static Picture? GetSprite(SpriteId id) => SpriteStorage.Get(id);

    public static Picture? GetOfferRewardSprite(OfferRewardId id) => SpriteStorage.Get(id);

    /// <summary>The money of this restaurant, or of the main one while the player is at an event. Stacks and bags grow with their kind.</summary>
    public static Picture? GetMoneySprite(EMoneyType type, int kind = 0, bool isForceMainMoney = false)
    {
        bool isEventMoney = !isForceMainMoney && Singletons.gameManager?.IsEventStage() == true;
        string note = isEventMoney ? "IconEventMoney" : "IconMoney";
        return Brisolo.Content.Pictures.Get(type switch
        {
            EMoneyType.Stack => $"IconMoneyStack{Math.Clamp(kind, 0, LargestStack) + 1}",
            EMoneyType.Floor or EMoneyType.Offline or EMoneyType.OfflineInStore => "IconMoneyBag",
            EMoneyType.GrowthOffer or EMoneyType.PhoneOrderButton => "IconMoneyStack3",
            EMoneyType.RectDisable => note + "Grey",
            _ => note,
        });
    }
}
