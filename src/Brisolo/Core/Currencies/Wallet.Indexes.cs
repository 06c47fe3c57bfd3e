using Vantrel.Statics;

namespace Brisolo;

/// <summary>Which purse is meant, by its money index: that of a restaurant, of this one, or of the newest.</summary>
public sealed partial class Wallet
{
    int? newestStage;

    public int CurMoneyIndex => gameManager.CurStageData?.money_index ?? 0;

    public int GetMainMoneyIndex => gameManager.IsEventStage() ? StageManager.EVENT_STAGE_START_ID : CurMoneyIndex;

    public int CurEventMoneyIndex => gameManager.IsEventStage() ? CurMoneyIndex : gameManager.CurrentEventStageId;

    /// <summary>What the current restaurant earns and pays in.</summary>
    public static ECurrencyType CurrentMoney => gameManager.IsEventStage() ? ECurrencyType.Money_Event : ECurrencyType.Money;

    /// <summary>On an event, the purse of the restaurant that the player came from.</summary>
    public int MainPurse =>
        (gameManager.IsEventStage() ? gameManager.GetStageData(gameManager.PrevMainStageId)?.money_index : null) ?? GetMainMoneyIndex;

    /// <summary>The newest restaurant that is open: what the player is given wherever he is, is meant for it.</summary>
    public int NewestStage => newestStage ??=
        gameManager.StageManager.stageData.FindLast(static row => Common.Helper.IsStageOpend(row.stage_id))?.stage_id ?? gameManager.StageId;

    public int MaxMoneyIndex => PurseOf(NewestStage);

    public int PurseOf(int stageId) => gameManager.GetStageData(stageId)?.money_index ?? CurMoneyIndex;

    internal void ForgetNewestStage() => newestStage = null;

    // No window tells here of what another restaurant has brought.
    void IFeature.EnterStage()
    {
        ForgetNewestStage();
        untold.Clear();
    }
}
