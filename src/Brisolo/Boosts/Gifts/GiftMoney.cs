namespace Brisolo;

/// <summary>How many notes a gift of money brings: enough for the dearest thing that the player could buy now.</summary>
public static class GiftMoney
{
    static IEnumerable<PaidArea> Pads => gameManager.CurStage.Object.GetAllInChildren<PaidArea>()
        .Where(static pad => pad is not (DoorCreateArea or ExpandStageArea or GoodsTableCreateArea));

    public static int Notes() => GetMoneyADObjectReward() is > 0 and var notes ? notes : GetMoneyADObjectRewardMax();

    /// <summary>What notes are worth to whoever picks them up now, as far as a purse holds it.</summary>
    public static long Worth(int notes) => Amount.Fit((long)notes * gameManager.MoneyUnit * gameManager.Multipliers.OfMoney);

    /// <summary>The largest whole price among the pads on offer; 0 when there are none.</summary>
    public static int GetMoneyADObjectReward() =>
        Pads.Where(static pad => pad.IsOnOffer).Select(static pad => int.CreateSaturating(pad.MaxCreateCost)).DefaultIfEmpty().Max();

    /// <summary>The largest price of any grade of anything in this restaurant.</summary>
    public static int GetMoneyADObjectRewardMax() =>
        Pads.SelectMany(PricesOf).Select(static price => price.cost.FirstOrDefault().itemCount).DefaultIfEmpty().Max();

    static CostData[] PricesOf(PaidArea pad) => pad switch
    {
        CreateArea station => station._node.GetUpgradableObject().levelCost,
        SkinRoomArea or ParkingArea or KioskArea or TakeOutTableArea when !pad.IsLive => [],
        BuildPad thing => thing.levelCost,
        _ => [],
    };
}
