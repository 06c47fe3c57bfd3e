using Brisolo.Content;
using Vantrel.Util;

namespace Brisolo.Save;

/// <summary>
/// Older saves counted the steps done in each zone, where today's count the goals reached in each row. Such a record is
/// converted just before its stage is restored. Its star level stays, so no level is rewarded twice; missing stars come
/// with <see cref="StarsFeature"/>.
/// </summary>
public sealed class OldProgress : IFeature
{
    bool IFeature.IsVital => true;

    public static bool IsOld(InstanceSaveData record) => record.zoneProgressIndex[0] > 0 && record.stageFlowIndex is [] or [0, ..];

    /// <summary>Converts the record of the current stage.</summary>
    public static void ProgressToFlow()
    {
        if (gameManager.CurInstanceData is not { } record || !IsOld(record))
            return;
        Log.Warning($"Progress To Flow {record.stageId}");
        var purchases = new SavedPurchases(gameManager, record);
        var deal = new GoalDeal(gameManager.CurStage);

        // What he has paid for comes first, also when that is more than his steps tell.
        deal.ReachWhere(purchases.Has);
        deal.ReachUpTo(GoalCount(record, gameManager.CurStage));
        foreach (GoalOwner owner in GoalOwner.Of(deal.Goals, gameManager.CurStage))
        {
            purchases.Add(owner);
            if (record.stageId == 0)
                record.guideProgressIndex = Math.Max(record.guideProgressIndex, (int)GuideStepAfter(owner));
        }

        record.stageFlowIndex.Refill(deal.Reached);
    }

    /// <summary>The other stages are converted when they are entered. Until then they only get their stars, by which the map opens the next.</summary>
    public static void ProgressToFlowTotal()
    {
        foreach (InstanceSaveData record in gameManager.InstanceData.Concat(gameManager.EventInstanceData))
        {
            if (record.stageId != gameManager.StageId && IsOld(record) && StageLayouts.Has(record.stageId))
                GiveStars(record);
        }
    }

    void IFeature.EnterStage() => ProgressToFlow();

    void IFeature.AfterStart() => ProgressToFlowTotal();

    /// <summary>The share of all steps that were done is the share of goals that count; the saved percentage where it says more.</summary>
    static int GoalCount(InstanceSaveData record, Stage stage)
    {
        float share = Math.Max(record.zoneProgressIndex.Sum() / (float)StageDataPrev.UsualProgressMax, record.stageProgress / 100);
        return (int)(stage.StageFlows.Sum(static row => row.Progresses.Length) * share);
    }

    static void GiveStars(InstanceSaveData record)
    {
        // It is built switched off, and never wakes.
        Stage stage = ObjectUtil.LoadAndInstantiate<Stage>(StageLayouts.PathOf(record.stageId))!;
        var deal = new GoalDeal(stage);
        deal.ReachUpTo(GoalCount(record, stage));
        int stars = GoalOwner.StarsIn(deal.Goals, stage);
        stage.Object.Destroy();

        StarLevelManager.RaiseExpTo(record, stars);
        record.Save();
    }

    /// <summary>The guide must not lead to a pad that is gone.</summary>
    static GuideIndex GuideStepAfter(GoalOwner owner) => owner switch
    {
        { Pad: DoorCreateArea } => GuideIndex.Create_Table1,
        { Pad: TableArea pad } => pad == gameManager.ZoneTableAreas[0][0] ? GuideIndex.Create_Coffee_Machine : GuideIndex.Open_DistrictArea,
        { Station: CoffeeMachineNode } => GuideIndex.Create_Counter,
        { Station: CounterNode } => GuideIndex.Wait_Customer,
        { Pad: DistrictArea } => GuideIndex.Open_HROffice,
        { Pad: HRUpgradeAreaOpenArea } => GuideIndex.Open_UpgradeOffice,
        { Pad: PlayerUpgradeAreaOpenArea } => GuideIndex.Create_DriveThru,
        { Station: DriveCarCounterNode } => GuideIndex.Create_PackageTable,
        { Station: PackageTableNode } => GuideIndex.PickUp_Coffee2,
        _ => GuideIndex.PickUp_Money,
    };
}
