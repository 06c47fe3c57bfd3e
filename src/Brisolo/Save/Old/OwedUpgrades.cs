namespace Brisolo.Save;

/// <summary>
/// Earlier versions sold the upgrades of some tables in the first restaurant before the tables, and gave nothing for them.
/// Whatever is paid brings its stars at once, so stars that belong to nothing tell how many upgrades are still owed. Where
/// it may have been either of two, the player gets the dearer.
/// </summary>
public sealed class OwedUpgrades : IFeature
{
    void IFeature.EnterStage()
    {
        if (gameManager is not { StageId: 0, CurInstanceData: { } record })
            return;
        int starsLeft = record.stageStarExp - StarsOfAllThatStands();
        IEnumerable<TableArea> plainTables = gameManager.ZoneTableAreas
            .SelectMany(static pads => pads)
            .Where(static pad => pad is { upgradeCount: > 0, table.grade: 0 })
            .OrderByDescending(static pad => pad.tableUpgradeArea.WholeMoneyPrice);
        foreach (TableArea pad in plainTables.TakeWhile(pad => (starsLeft -= pad.Stars) >= 0).ToArray())
            pad.tableUpgradeArea.GiveGrade();
    }

    static int StarsOfAllThatStands()
    {
        SceneObject restaurant = gameManager.CurStage.Object;
        return restaurant.GetAllInChildren<PaidArea>(includeHidden: true).Where(static pad => pad is not GradeArea && pad.MoneyOwed == 0).Sum(static pad => pad.Stars)
            + restaurant.GetAllInChildren<Graded>(includeHidden: true).Sum(StarsOfGrades);
    }

    static int StarsOfGrades(Graded station) =>
        Enumerable.Range(1, Math.Max(station.grade, 0)).Sum(grade => Facility.Of(station).StarsOf(station.LookOf(grade)));
}
