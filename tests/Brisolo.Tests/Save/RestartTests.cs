/*
 * Plays a restaurant, quits or stops it, and starts it again from the same folder to see what came
 * back. Each test has its own SaveFolder, which resets the game and points the storage at itself
 * when built, and resets and deletes itself at the end. Open can therefore be called repeatedly
 * within a test and takes up what the previous run wrote. The tests that compare saves read
 * LastSave before the next start, because that start writes into the same folder.
 */
using Brisolo.Content;
using Brisolo.Game.Util;
using Vantrel.Core;
using Vantrel.Util;

namespace Brisolo.Tests.Save;

public sealed class RestartTests : IDisposable
{
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_restart_finds_the_restaurant_as_it_was_left()
    {
        Open();
        Game.ZoneDoorCreateAreas[0][0].SetPrice(new() { [ItemType.Money] = 0 });
        // Equal to the door's worth, because a start makes up missing stars, and the save after
        // the restart would then differ from the one before it.
        Game.CurInstanceData!.stageStarExp = Game.ZoneDoorCreateAreas[0][0].Stars;
        Restaurant.RunUntil(() => Game.StageProgress > 0);
        Restaurant.RunUntil(() => !Singletons.followCamera.IsFocusing);
        Game.Money = 340;
        Game.PlayerMaxCountLevel = 2;
        Game.ZoneWorkerCount[1] = 3;
        // Moves the cook off his starting place, where the check of his position would pass even
        // if nothing had been restored.
        Restaurant.PushStick(0.5f, 1, seconds: 1.5f);
        Restaurant.Cook.CreateItem(ItemType.Burger1);
        Restaurant.Cook.CreateItem(ItemType.EmptyCup);
        Vector3 place = Restaurant.Cook.Object.Position;
        GameLoop.Quit();
        string left = LastSave.Read();

        Open();
        Assert.Equal(340, Game.Money);
        Assert.Equal([ItemType.Burger1, ItemType.EmptyCup], Restaurant.Cook.GetItems.Select(item => item.itemType));
        Assert.Equal(place, Restaurant.Cook.Object.Position, Within(0.02f));
        // No frame is played between the restart and this save, so any difference comes from the
        // loading itself.
        Game.SaveInstanceData();
        Assert.Equal(left, LastSave.Read());
    }

    [Fact]
    public void What_has_grown_for_years_is_no_damage_to_the_next_start()
    {
        Open();
        Restaurant.Carry(ItemType.EmptyCup, 1100);
        for (int charge = 0; charge < 1100; charge++)
            Game.CleanerLevels.Raise();
        GameLoop.Quit();

        Open();
        // Both 1100s lie above these ranges, so a start has to cut them down. The lower bounds
        // make sure that it does not simply begin again at zero.
        Assert.InRange(Restaurant.Cook.CountOf(ItemType.EmptyCup), 100, 999);
        Assert.InRange(Game.CleanerLevels.CleanerChargeTimeLevel, 900, 999);
    }

    [Fact]
    public void The_second_launch_knows_that_somebody_came_back()
    {
        Open();
        Assert.Equal(1, User.Stage);
        Open();
        Assert.Equal(2, User.Stage);
    }

    [Fact]
    public void Whoever_has_achieved_nothing_yet_begins_at_the_door()
    {
        Open();
        Vector3 start = Restaurant.Cook.Object.Position;
        Restaurant.PushStick(0, 1, seconds: 1);
        GameLoop.Quit();

        Open();
        // Without any progress the place he walked to is not taken up. The comparison is exact
        // here, while a restored place may be off by 0.02.
        Assert.Equal(start, Restaurant.Cook.Object.Position);
    }

    [Fact]
    public void Whoever_has_fewer_stars_than_his_restaurant_is_worth_gets_the_rest()
    {
        Open();
        Restaurant.Furnish();
        // The precondition of this test: Furnish pays for areas without giving their stars, so the
        // whole worth is still owed at the next start.
        Assert.Equal(0, Game.CurInstanceData!.stageStarExp);
        GameLoop.Quit();

        Open();
        // What the stars are counted from. The range ..2 takes the tables 0 and 1, and a pad
        // missing here or one too many would change the sum.
        PaidArea[] paid =
        [
            Game.ZoneDoorCreateAreas[0][0], .. Game.ZoneTableAreas[0][..2], Game.ZoneCreateAreas[0][0],
            Game.ZoneCreateAreas[0][1], Game.ZoneUpgradeAreas[0][1],
        ];
        Assert.Equal(paid.Sum(pad => pad.Stars), Game.CurInstanceData.stageStarExp);
    }

    [Fact]
    public void After_a_quiet_minute_the_game_saves_by_itself()
    {
        Open();
        Game.Money = 50;
        // The save must come after more than 55 seconds and no later than 62, the sum of both
        // runs.
        GameLoop.RunSeconds(55);
        Assert.Equal(0, SavedMoney());

        GameLoop.RunSeconds(7);
        Assert.Equal(50, SavedMoney());
    }

    [Theory]
    [InlineData("StageMoneySave")]
    [InlineData("JewelTokenSave")]
    [InlineData("InstanceSaveData")]
    public void A_file_that_is_cut_short_costs_nothing(string name)
    {
        Open();
        Game.AddMoneyWithSave(100);
        Game.Jewel = 5;
        GameLoop.Quit();
        // Read only after Quit, so that the game does not write the whole file again over the
        // seven characters that are left of it.
        string file = name.EncodeToBase64(), left = LastSave.Read(), cut = folder[file][..7];
        folder[file] = cut;

        Open();
        Assert.Contains(name, Assert.Single(ErrorLog.Take()), StringComparison.Ordinal);
        // The cut text stays available under the added ending .damaged, while the money and the 5
        // jewels come back whole.
        Assert.Equal((cut, left, 5), (folder[file + ".damaged"], LastSave.Read(), Game.Jewel));
    }

    [Fact]
    public void Without_its_tables_the_restaurant_opens_and_leaves_all_saves_alone()
    {
        Open();
        Game.AddMoneyWithSave(100);
        GameLoop.Quit();
        string left = LastSave.Read();

        string tables = ContentFiles.Folder;
        try
        {
            // The save folder holds no tables, so the game starts without them. The setting is
            // static and would reach other tests, which is why the finally block puts it back.
            ContentFiles.Folder = folder.Path;
            Restaurant.Enter(folder.Path);
            Restaurant.RunUntil(() => !Game.isLoading, seconds: 40);
            Game.AddMoneyWithSave(1);
            GameLoop.Quit();
        }
        finally
        {
            ContentFiles.Folder = tables;
        }

        Assert.Equal(left, LastSave.Read());
        // Errors in the log are accepted here, as long as none of them contains this word.
        Assert.DoesNotContain(ErrorLog.Take(), error => error.Contains("예외", StringComparison.Ordinal));
    }

    [Fact]
    public void A_game_that_could_not_read_everything_leaves_all_saves_alone()
    {
        Open();
        Game.AddMoneyWithSave(100);
        GameLoop.Quit();
        string left = LastSave.Read();

        // Attached before Open, because the reading happens during the start, and taken off right
        // after it, because Log.Written is static and would keep the handler.
        Log.Written += FailToReadStaff;
        Open();
        Log.Written -= FailToReadStaff;
        // Money and jewels are both changed, so that a save of either would show in the
        // comparison.
        Game.AddMoneyWithSave(1);
        Game.Jewel += 1;
        GameLoop.Quit();

        Assert.Equal(left, LastSave.Read());
        ErrorLog.Expect("StaffRoomFeature.Load");

        static void FailToReadStaff(LogLevel level, string line)
        {
            // Throwing while this line is logged breaks off the loading from inside, as a failing
            // disk would, without touching any file.
            if (line.StartsWith("[StaffRoomManager - LoadData]", StringComparison.Ordinal))
                throw new IOException();
        }
    }

    void Open() => Restaurant.Begin(folder.Path);

    static int SavedMoney()
    {
        // Pending writes reach the disk first, so a 0 means that the game has not saved yet, not
        // that a write is still under way.
        Storage.Flush();
        return int.Parse(FileIOUtil.Load("StageMoneySave", FileIOUtil.MembersOf)![0].Value);
    }
}
