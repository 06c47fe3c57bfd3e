/*
 * Follows the program from Launcher.Start through the loading screen into a running restaurant,
 * and checks what it logs, remembers and does without focus. Time passes through
 * GameLoop.RunSeconds, so the waits are counted in game frames and not by the wall clock. Tests
 * that read the log subscribe to Log.Written, and take the handler off again because the event is
 * static.
 */
using Vantrel.Core;

namespace Brisolo.Tests.Core;

public sealed class StartTests
{
    [Fact]
    public void The_loading_screen_lasts_three_seconds_and_ends_once()
    {
        Launcher.Start(new GameOptions { Seed = 1 });
        GameLoop.RunFrame();
        int completions = 0;
        Loader.OnLoadComplete = () => completions++;

        GameLoop.RunSeconds(2.8f);
        // The Game scene is already current at this point, but the loading screen still covers it
        // until three seconds have passed.
        Assert.False(Loader.IsDone);
        Assert.Equal("Game", Scenes.Current?.Name);

        GameLoop.RunSeconds(0.5f);
        Assert.True(Loader.IsDone);
        Assert.True(Singletons.gameManager.isLoading);

        GameLoop.RunSeconds(5);
        Assert.False(Singletons.gameManager.isLoading);
        Assert.Equal(1, completions);
        // The callback is dropped once it has run, which keeps it from being called a second time.
        Assert.Null(Loader.OnLoadComplete);
    }

    [Fact]
    public void The_log_of_a_good_start_holds_its_five_marks_its_channel_the_roster_and_nothing_else()
    {
        var lines = new List<string>();
        Log.Written += Note;
        Restaurant.Open();
        Log.Written -= Note;

        Assert.True(lines.Remove("=Platform.GetChannel()desktop"));
        Assert.Equal(1, lines.RemoveAll(static line => line.StartsWith("[StaffRoomManager - LoadData]", StringComparison.Ordinal)));
        // The channel and roster lines were removed above, so any line beyond the five steps, or a
        // step out of order, fails here.
        Assert.Equal(Enumerable.Range(0, 5).Select(step => $"App=>Start=={step}"), lines);
        Assert.Equal(0, Log.ErrorCount);

        void Note(LogLevel level, string line) => lines.Add(line);
    }

    [Fact]
    public void A_developer_reads_in_the_log_why_the_loading_screen_stays()
    {
        var lines = new List<string>();
        Launcher.Start(new GameOptions { Seed = 1 });
        GameLoop.RunSeconds(0.5f);
        Log.Filter = LogLevel.Info;
        Log.Written += Note;
        GameLoop.RunSeconds(1);
        // With the clock's scale at 0 the loading screen can't get on. In these eleven seconds the
        // waiting line is logged twice with 0, and End follows after the scale is back at 1.
        Clock.Scale = 0;
        GameLoop.RunSeconds(11);
        Clock.Scale = 1;
        GameLoop.RunSeconds(8);
        Log.Written -= Note;

        Assert.Equal(["timescale: 1", "timescale: 0", "timescale: 0"],
            lines.Where(static line => line.Contains("DirectingWhile")).Select(static line => line.Split("] ")[1]));
        Assert.Contains("[Vantrel.Loader.Start] End", lines);

        void Note(LogLevel level, string line) => lines.Add(line);
    }

    [Fact]
    public void A_newcomer_stays_one_until_the_next_version()
    {
        Launcher.Start(new GameOptions { Seed = 1 });
        GameLoop.RunSeconds(5);
        GameManager game = Singletons.gameManager;
        Assert.True(game.NewUser);

        game.CurInstanceData!.stageProgress = 10;
        Assert.True(game.NewUser);

        // The mark of a newcomer is kept under a key with the version in it. Deleting it stands
        // for the next version, where the progress of 10 then counts.
        Preferences.Delete("NewUser_" + Vantrel.BuildTools.BuildSetting.VERSION);
        Assert.False(game.NewUser);
    }

    [Fact]
    public void A_switch_holds_for_one_run()
    {
        // Of two settings for the same switch the later one holds. The second start has none and
        // falls back to 0.
        Restaurant.Open("AB_SEGWAY=2", "AB_SEGWAY=1");
        Assert.Equal(1, Singletons.gameManager.ABSegway);

        Restaurant.Open();
        Assert.Equal(0, Singletons.gameManager.ABSegway);
    }

    [Fact]
    public void The_restaurant_stands_still_while_the_player_looks_elsewhere()
    {
        Restaurant.Open();
        double before = Clock.Now;

        GameLoop.SetFocus(false);
        GameLoop.RunSeconds(1);
        // Without focus the clock doesn't move at all, hence the exact comparison. Afterwards it
        // goes on from the same time, with no jump for the second missed.
        Assert.Equal(before, Clock.Now);

        GameLoop.SetFocus(true);
        GameLoop.RunSeconds(1);
        Assert.Equal(before + 1, Clock.Now, 0.001);
    }
}
