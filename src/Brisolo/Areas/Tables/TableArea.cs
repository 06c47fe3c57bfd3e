/*
 * Turns a paid price into a dining table, then watches for upgrades to it. OnPaid records the
 * table as built, Show gives it the look of its grade and recounts the tables, and OnFilled may
 * open buttons on the screen in stage 0. The count of granted upgrades is kept here but spent by
 * tableUpgradeArea, which OnFrame switches on.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Builds a dining table. It stays on afterwards and offers the upgrades that the restaurant's goals grant.</summary>
public sealed class TableArea : BuildPad
{
    const string FirstTableKey = "Create_Table1";

    public Table table = null!;
    public TableUpgradeArea tableUpgradeArea = null!;

    /// <summary>Upgrades that were granted and not bought yet.</summary>
    public int upgradeCount;

    protected override PayRules Rules { get; } = new()
    {
        Stars = EStarLevelFacilityType.Table,
        Guide = [GuideIndex.Create_Table1, GuideIndex.Create_Table2],
        HidesGuideWhilePaying = true,
    };

    protected override SceneObject Built => table.Object;

    public override void SetPrice(Dictionary<ItemType, int>? cost)
    {
        // Read before the price is restored: a table that already has a grade skips OnPaid, so an
        // event quest does not count it again.
        bool wasStanding = table.grade >= 0;
        base.SetPrice(cost);

        // The game ended while the last note flew.
        if (IsPaid && !wasStanding)
            OnPaid();
    }

    protected override void OnPaid()
    {
        // An unbuilt table goes from -1 to 0; one at grade 2 stays there.
        table.grade = Math.Max(table.grade, 0);
        if (gameManager.StageId == 0 && GuideManager.Instance?.GuideIndex == GuideIndex.Create_Table1)
            Preferences.SetInt(FirstTableKey, 1);
        if (gameManager.IsEventStage())
            EventStageQuestEventTrigger.EventOccurred(EQuestConditionType.QCN_E_CREATE_TABLE, 1);
    }

    protected override void OnFilled()
    {
        base.OnFilled();
        if (gameManager.StageId != 0)
            return;
        // Equality, not a minimum: only the table that brings the count to exactly the configured
        // number triggers this.
        if (gameManager.TotalActiveTableCount == RemoteConfig.AB_RL_TC.RemoteConfigAsInt())
            uiManager.ActiveRouletteBtn(true);
        if (gameManager.TotalActiveTableCount == RemoteConfig.AB_DV_TC.RemoteConfigAsInt())
            uiManager.OpenDeliveryButtonUI(isAnimation: true);
    }

    protected override void Show(bool isBuilt)
    {
        base.Show(isBuilt);
        if (isBuilt)
            table.SetGrade(table.grade);
        gameManager.CountTables();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Only switches the pad on; hiding it is left to the pad's own PriceSetting.
        if (tableUpgradeArea.IsOffered)
            tableUpgradeArea.Object.Active = true;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        upgradeCount = 0;
    }
}
