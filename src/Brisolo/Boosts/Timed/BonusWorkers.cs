/*
 * Puts the first worker of the stage's skin list and of its decoration list to work, or hides him,
 * by the bonus now in force. Both checks run on entering a stage and again when a skin or
 * decoration changes.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The workers who come with an outfit and with a decoration, for as long as the player has these.</summary>
public sealed class BonusWorkers : IFeature
{
    public static void SkinWorkerEmployCheck() =>
        Employ(gameManager.CurStage.SkinWorkers, skinManager.BonusOf(ESkinAbilityType.StaffMore) > 0);

    public static void DecorationWorkerEmployCheck() =>
        Employ(gameManager.CurStage.DecorationWorkers, decorationManager.ApplyDecorationStats(EDecorationAbilityType.StaffMore) == 1);

    void IFeature.Load()
    {
        GameFeatures.Get<SkinManager>().ChangeSkinEvent += SkinWorkerEmployCheck;
        GameFeatures.Get<DecorationManager>().ChangeDecorationEvent += DecorationWorkerEmployCheck;
    }

    void IFeature.EnterStage()
    {
        SkinWorkerEmployCheck();
        DecorationWorkerEmployCheck();
    }

    static void Employ(List<Worker> workers, bool isEmployed)
    {
        // An empty list or a null first entry ends it here; entries after the first are not looked
        // at.
        if (workers is not [{ } worker, ..])
            return;
        if (!isEmployed)
        {
            // Hiding leaves the expansion areas unchecked; they are asked only after a worker has
            // started.
            worker.Object.Active = false;
            return;
        }

        worker.StartWork();
        foreach (ExpandStageArea expansion in gameManager.ZoneExpandStageArea.SelectMany(static zone => zone))
            expansion.ConditionCheck();
    }
}
