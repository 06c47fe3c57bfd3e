namespace Brisolo.Save;

/// <summary>
/// Earlier versions lost the start money of a restaurant that was opened in one session and entered in a later one.
/// Whoever stands there without it gets it now.
/// </summary>
public sealed class MissingStartMoney : IFeature
{
    static MoneyArea Pile => gameManager.ZoneMoneyAreas[0][0];

    static long StartMoney => (long)Pile.moneyCount * gameManager.MoneyUnit;

    /// <summary>Start money only goes from the pile into the purse, and from there into pads: until the first sale it can't become less.</summary>
    static long MoneyHere =>
        ((long)Pile.MoneyCountForData * gameManager.MoneyUnit) + gameManager.Money
        + gameManager.CurStage.Object.GetAllInChildren<PaidArea>(includeHidden: true).Sum(static pad => pad.MoneyPaid);

    void IFeature.EnterStage()
    {
        if (gameManager.CurInstanceData is { HasSold: false } && MoneyHere < StartMoney)
            Pile.SetMoneyCount(Pile.moneyCount);
    }
}
