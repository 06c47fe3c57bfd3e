using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>What a staff member's next step costs, be it his unlocking or a level, and what may be given in its place.</summary>
public sealed record StaffPrices(Price Main, Price? Other = null)
{
    static readonly Price Video = new(ECurrencyType.AD, 0);

    public bool IsFree => Main is { Currency: ECurrencyType.Money, Amount: 0 };

    /// <summary>Null at his highest level.</summary>
    public static StaffPrices? Of(StaffRoomInst staff) => staff.IsUnlock ? OfLevel(staff) : OfUnlock(staff);

    /// <summary>Whether the player has the main price of somebody who is locked. It is asked with every note that he picks up.</summary>
    public static bool CanAfford(StaffRoomInst staff) => staff.UnlockCostType switch
    {
        ECurrencyType.Token => gameManager.Token >= staff.UnlockCostValue,
        ECurrencyType.Jewel => gameManager.Jewel >= staff.UnlockCostValue,
        ECurrencyType.Money => gameManager.Money >= InMoney(staff.UnlockCostValue).Amount,
        _ => false,
    };

    static StaffPrices OfUnlock(StaffRoomInst staff) => (staff.UnlockCostType, staff.UnlockCostValue) switch
    {
        (ECurrencyType.Money, > 0 and var units) => new(InMoney(units), JewelsOrVideo(GameManager.AD_JEWEL_USE_VALUE)),
        (ECurrencyType.Money or ECurrencyType.Token or ECurrencyType.InApp, var amount) => new(new Price(staff.UnlockCostType, amount)),
        var (currency, amount) => new(new Price(currency, amount), Video),
    };

    static StaffPrices? OfLevel(StaffRoomInst staff)
    {
        if (staff.Level >= staff.MaxLevel || !StaffRoomUpgradeData.GetUpgradeCost(staff, out ECurrencyType[] types, out int[] values))
            return null;
        return types[0] switch
        {
            ECurrencyType.Money => new(InMoney(values[0]), JewelsOrVideo(types[1] == ECurrencyType.Jewel ? values[1] : GameManager.AD_JEWEL_USE_VALUE)),
            ECurrencyType.Jewel => new(new Price(ECurrencyType.Jewel, values[0]), Video),
            _ => new(new Price(ECurrencyType.Jewel, GameManager.AD_JEWEL_USE_VALUE), Video),
        };
    }

    static Price InMoney(int units) => new(ECurrencyType.Money, Amount.Fit((long)units * Math.Max(1, gameManager.MoneyUnit)));

    static Price JewelsOrVideo(int jewels) => gameManager.Jewel >= jewels ? new Price(ECurrencyType.Jewel, jewels) : Video;
}
