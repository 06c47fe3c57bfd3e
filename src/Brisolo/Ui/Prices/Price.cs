using Vantrel.Statics;

namespace Brisolo;

/// <summary>What something costs, and from which purse if it is money; -1 is the purse in hand.</summary>
public readonly record struct Price(ECurrencyType Currency, int Amount, int MoneyIndex = -1)
{
    /// <summary>Whether a click is worth trying. Tokens are counted only when they are paid.</summary>
    public bool IsWithinReach => Currency switch
    {
        ECurrencyType.Money => (HasOwnPurse ? gameManager.GetMoney(MoneyIndex) : gameManager.MainMoney) >= Amount,
        ECurrencyType.Money_Event => gameManager.EventMoney >= Amount,
        ECurrencyType.Jewel => gameManager.Jewel - gameManager.UnusableJewel >= Amount,
        _ => Currency is ECurrencyType.AD or ECurrencyType.Token,
    };

    bool HasOwnPurse => MoneyIndex >= 0;

    /// <summary>False, and nothing paid, when there is too little. An amount below 0 means that there is nothing left to buy.</summary>
    public bool Pay() => Amount >= 0 && Currency switch
    {
        ECurrencyType.Money or ECurrencyType.Money_Event when HasOwnPurse => gameManager.UseMoney(MoneyIndex, Amount),
        ECurrencyType.Money => gameManager.UseMainMoney(Amount),
        ECurrencyType.Money_Event => gameManager.UseEventMoney(Amount),
        ECurrencyType.Jewel => gameManager.UseJewel(Amount),
        ECurrencyType.Token => gameManager.UseToken(Amount),
        _ => Currency == ECurrencyType.AD,
    };

    /// <summary>Undoes <see cref="Pay"/> of jewels or of the money in hand, when what was paid for can't be given.</summary>
    public void GiveBack()
    {
        if (Currency == ECurrencyType.Jewel)
            gameManager.Jewel += Amount;
        else
            gameManager.AddMoneyWithSave(Amount);
    }

    /// <summary>Null for what is no currency to pay with.</summary>
    internal (ButtonColor Color, Picture? Icon)? Look(bool isUsable) => Currency switch
    {
        ECurrencyType.Money or ECurrencyType.Money_Event => (ButtonColor.Green, NoteOf(isUsable ? Common.EMoneyType.Rect : Common.EMoneyType.RectDisable)),
        ECurrencyType.Jewel => (ButtonColor.Yellow, SpriteStorage.Get(isUsable ? SpriteId.JewelUI : SpriteId.JewelUIDisable)),
        ECurrencyType.AD => (ButtonColor.Blue, SpriteStorage.Get(isUsable ? SpriteId.Ad : SpriteId.ADDisable)),
        ECurrencyType.Token => (ButtonColor.Pink, SpriteStorage.Get(isUsable ? SpriteId.Token : SpriteId.TokenDisable)),
        _ => null,
    };

    Picture? NoteOf(Common.EMoneyType type) =>
        MoneyIndex == gameManager.MaxMoneyIndex ? Common.Helper.GetMaxMoneySprite(type) : Common.Helper.GetMoneySprite(type, stageMoneyIndex: MoneyIndex);
}
