namespace Brisolo.Tests.Save;

/// <summary>Folders that earlier versions of the game left behind. They are never changed: players have the same ones.</summary>
public sealed class KeptSaveTests : IDisposable
{
    readonly SaveFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_first_quarter_of_an_hour_loads_with_its_money_stars_and_goals()
    {
        folder.CopyKept("QuarterOfAnHour");
        Restaurant.Enter(folder.Path);

        GameManager game = Singletons.gameManager;
        Assert.Equal((5720, 18), (game.Money, game.Jewel));
        Assert.Equal((5, 76), (game.CurInstanceData!.stageStarLevel, game.CurInstanceData.stageStarExp));
        Assert.Equal([6, 4, 4, 4, 2, 6, 1, 0, 0], game.StageFlowIndex);
    }
}
