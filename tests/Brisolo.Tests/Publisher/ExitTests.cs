/*
 * Checks how the game is left: the question that Escape brings up, the save that goes before the
 * end, and what the player is told when saving fails. The constructor starts a restaurant on a
 * save folder of its own and waits for a free screen. Tests that expect a value to survive start
 * the game again on the same folder and read it back, and those that block the journal also take
 * the resulting errors out of ErrorLog.
 */
using Brisolo.Tests.Save;
using Rv;
using Vantrel.Statics;

namespace Brisolo.Tests.Publisher;

public sealed class ExitTests : IDisposable
{
    readonly SaveFolder folder = new();

    public ExitTests()
    {
        Restaurant.Begin(folder.Path);
        Restaurant.RunUntil(() => WindowStack.IsScreenFree, seconds: 20);
    }

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Escape_asks_whether_to_leave_and_a_second_one_stays()
    {
        Keys.Tap(Key.Escape);
        Assert.True(GameExitManager.showExit);

        Keys.Tap(Key.Escape);
        GameLoop.RunSeconds(1);
        Assert.False(GameExitManager.showExit || GameLoop.IsQuitting);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Only_who_would_lose_a_boost_by_leaving_is_told_so(int minutesWon)
    {
        new Prize(Vantrel.Statics.ERewardType.FastEatBuff, minutesWon).Give();
        Keys.Tap(Key.Escape);
        Assert.Equal(minutesWon > 0, Shop.Shopper.TextsOn("BoostsEnd").Length > 0);
    }

    [Fact]
    public void Leaving_saves()
    {
        Keys.Tap(Key.Escape);
        // No save is asked for here, so finding 321 after the restart shows that leaving wrote it.
        Singletons.gameManager.Money = 321;
        Scenes.FindObject("LeaveButton")!.Get<Button>()!.Click();
        Assert.True(GameLoop.IsQuitting);

        Restaurant.Begin(folder.Path);
        Assert.Equal(321, Singletons.gameManager.Money);
    }

    [Fact]
    public void Whoever_leaves_while_nothing_can_be_saved_is_told_and_the_game_ends_once_it_can()
    {
        // A directory of this name keeps a file from being created there, so saving fails until it
        // is deleted.
        string blocked = Path.Join(folder.Path, "Journal.new");
        Directory.CreateDirectory(blocked);
        Singletons.gameManager.Money = 321;

        // The refusal holds only for now: the game stays open with a message and must end by
        // itself once a save succeeds.
        Assert.False(GameExitManager.MayLeave());
        GameLoop.RunSeconds(5);
        Assert.Contains(LocaleKey.EXIT_SAVING.Locale(), Shop.Shopper.TextsOn("Text"));
        Assert.False(GameLoop.IsQuitting);
        Assert.NotEmpty(ErrorLog.Take());

        Directory.Delete(blocked);
        Storage.Flush();
        int saves = 0;
        // Added after the flush, so it counts just the saves that follow.
        Storage.AddKeeper("Count", () => saves++);
        Restaurant.RunUntil(static () => GameLoop.IsQuitting);
        Assert.Equal(1, saves);     // the last one: a slow disk would never be done with another before it
        folder.KillAndStart();
        Assert.Equal(321, Singletons.gameManager.Money);
    }

    [Fact]
    public void Whoever_knows_that_nothing_can_be_saved_may_leave_all_the_same()
    {
        Storage.Stop();
        // With the storage stopped there is no later save to wait for, so the button must end the
        // game at once.
        Assert.False(GameExitManager.MayLeave());
        Assert.Contains(LocaleKey.EXIT_UNSAVED.Locale(), Shop.Shopper.TextsOn("Text"));
        Shop.Shopper.Press("LeaveButton");
        Assert.True(GameLoop.IsQuitting);
    }

    [Fact]
    public void Whoever_reads_that_nothing_can_be_saved_leaves_at_the_first_press()
    {
        Directory.CreateDirectory(Path.Join(folder.Path, "Journal.new"));
        Singletons.gameManager.AddMoneyWithSave(321);
        // Here the failure is known before Escape, so the question itself carries the warning and
        // one press is enough.
        Restaurant.RunUntil(static () => !Storage.CanSave);
        Keys.Tap(Key.Escape);
        Assert.Contains(LocaleKey.EXIT_UNSAVED.Locale(), Shop.Shopper.TextsOn("Text"));

        Shop.Shopper.Press("LeaveButton");
        Assert.True(GameLoop.IsQuitting);
        Assert.NotEmpty(ErrorLog.Take());
    }

    [Fact]
    public void A_change_of_restaurant_is_no_answer_to_the_question_on_leaving()
    {
        Storage.Stop();
        Assert.True(Singletons.gameManager.StageChange(2));
        Assert.False(GameExitManager.MayLeave());
        // The question must still be open when the other restaurant has loaded.
        Restaurant.RunUntil(static () => !Singletons.gameManager.isLoading, seconds: 20);
        Assert.True(GameExitManager.showExit);
    }

    [Fact]
    public void After_a_reset_of_all_data_the_leaving_game_writes_nothing_back()
    {
        Singletons.gameManager.AddMoneyWithSave(321);
        GameLoop.RunFrame();

        // The reset also has to hold against the save on quitting, so the folder must end up
        // empty, not merely without the 321.
        GameTest.ResetGameData();
        GameLoop.RunFrame();

        Assert.True(GameLoop.IsQuitting);
        Assert.Empty(Directory.GetFileSystemEntries(folder.Path));
    }
}
