using Brisolo.Shop;

namespace Brisolo.Save;

/// <summary>
/// When later restaurants got purses of their own, those that were barely begun with the shared money were set back to a
/// fresh start. That happens once, before any stage is put up, and before <see cref="CurrencyReformNotice"/> marks it as done.
/// </summary>
public sealed class PurseRepair : IFeature
{
    const int FirstStage = CurrencyReformNotice.FirstStageWithOwnPurse;
    const int MostGoals = 3;                // of a restaurant that is barely begun

    public static void MoneyReformProgressCheck()
    {
        foreach (InstanceSaveData record in gameManager.InstanceData.Skip(FirstStage).Where(IsBarelyBegun).Where(HasOwnPurse))
        {
            record.Clear();
            record.Save();
            gameManager.Offline.Forget(record.stageId);
        }
    }

    void IFeature.Load()
    {
        bool isTold = Preferences.GetBool(CurrencyReformNotice.ToldKey);
        if (!isTold && gameManager.StageCount > FirstStage + 1 && GoalsOf(gameManager.InstanceData[FirstStage]) > 0)
            Guard.Try(MoneyReformProgressCheck);
    }

    /// <summary>A record that is not converted yet has no goals, however far it has come: its steps count.</summary>
    static int? GoalsOf(InstanceSaveData record) =>
        OldProgress.IsOld(record) ? record.zoneProgressIndex[0] : record.stageFlowIndex is [var goals, ..] ? goals : null;

    static bool IsBarelyBegun(InstanceSaveData record) => GoalsOf(record) <= MostGoals;

    static bool HasOwnPurse(InstanceSaveData record) =>
        gameManager.GetStageData(record.stageId)?.money_index != gameManager.GetStageData(record.stageId - 1)?.money_index;
}
