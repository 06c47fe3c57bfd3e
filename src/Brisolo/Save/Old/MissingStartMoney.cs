namespace Brisolo.Save;

/// <summary>
/// Earlier versions lost the start money of a restaurant that was opened in one session and entered in a later one.
/// Whoever first comes there with this version, and is without it, gets it. Later he may have spent it on an outfit.
/// </summary>
public sealed class MissingStartMoney : IFeature
{
    static MoneyArea Pile => gameManager.ZoneMoneyAreas[0][0];

    static long StartMoney => (long)Pile.moneyCount * gameManager.MoneyUnit;

    /// <summary>Until the first sale, start money goes from the pile into the purse, and from there into pads.</summary>
    static long MoneyHere =>
        ((long)Pile.MoneyCountForData * gameManager.MoneyUnit) + gameManager.Money
        + gameManager.CurStage.Object.GetAllInChildren<PaidArea>(includeHidden: true).Sum(static pad => pad.MoneyPaid);

    /// <summary>Under which the preferences know that this was looked into.</summary>
    public static string KeyOf(int stageId) => $"HadStartMoney_{stageId}";

    void IFeature.EnterStage()
    {
        string key = KeyOf(gameManager.StageId);
        if (Preferences.GetBool(key))
            return;
        Preferences.SetBool(key, true);
        if (gameManager.CurInstanceData is { HasSold: false } && MoneyHere < StartMoney)
            Pile.SetMoneyCount(Pile.moneyCount);
    }
}
