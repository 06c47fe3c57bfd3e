using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Save;

public sealed class OwedUpgradeTests : IDisposable
{
    readonly SaveFolder folder = new();

    /// <summary>The sixth table. In the kept game it is plain, and its upgrade is for sale.</summary>
    static TableArea Pad => Singletons.gameManager.ZoneTableAreas[0][5];

    public void Dispose() => folder.Dispose();

    /// <summary>Earlier versions took the money, gave the stars, and left the table as it was.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_upgrade_that_was_paid_before_its_table_stood_is_there_at_the_next_start(bool isTableBuilt)
    {
        folder.CopyKept("QuarterOfAnHour");
        Enter(folder.Path);
        RunFrames(2);
        Assert.Equal((0, true), (Pad.table.grade, Pad.tableUpgradeArea.IsOnOffer));
        if (isTableBuilt)
            Singletons.gameManager.CurInstanceData!.stageStarExp += Pad.Stars;
        else
            Pad.InitPrice();

        for (int start = 0; start < 2; start++)
        {
            GameLoop.Quit();
            Enter(folder.Path);
            RunFrames(2);
            Assert.Equal((isTableBuilt, false), (Pad.table.IsStanding, Pad.tableUpgradeArea.Object.Active));
        }

        Pad.SetPrice(new() { [ItemType.Money] = 0 });
        Assert.Equal((1, true), (Pad.table.grade, Pad.table.gradeObjects[1].tableObjects.ActiveInHierarchy));
    }
}
