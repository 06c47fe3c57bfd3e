/*
 * Checks Clock, Calendar and Dice by running the game loop for known times and comparing what they
 * show.
 */
namespace Hearth.Tests;

public class ClockTests
{
    [Fact]
    public void Only_game_time_obeys_the_time_scale()
    {
        GameLoop.RunSeconds(1);
        // Each second is 60 frames. Frames go on counting at scale 0, hence 120, while game time
        // stays at 1.
        Clock.Scale = 0;
        GameLoop.RunSeconds(1);

        Assert.Equal(1, Clock.Now, 0.001);
        Assert.Equal(2, Clock.UnscaledNow, 0.001);
        Assert.Equal(0, Clock.Delta + Clock.SmoothDelta);
        Assert.Equal(120, Clock.Frame);
    }

    [Fact]
    public void A_long_frame_moves_the_game_a_little_and_the_wall_clock_all_the_way()
    {
        GameLoop.RunSeconds(1);
        // A frame of 5 seconds adds 0.1 to game time but 5 to real time.
        GameLoop.RunFrame(5);

        Assert.Equal(1.1, Clock.Now, 0.001);
        Assert.Equal(6, Clock.RealNow, 0.001);
        Assert.InRange(Clock.SmoothDelta, Clock.FrameSeconds, 0.05f);
    }

    [Fact]
    public void A_calendar_with_a_start_date_runs_with_the_game()
    {
        GameLoop.RunSeconds(5);
        Calendar.StartAt(new DateTime(2026, 1, 31, 23, 59, 30, DateTimeKind.Utc));
        GameLoop.RunSeconds(60);

        Assert.Equal(new DateTime(2026, 2, 1, 0, 0, 30), Calendar.UtcNow, TimeSpan.FromMilliseconds(10));
        Assert.Equal(Calendar.UtcNow, Calendar.LocalNow);
    }

    [Fact]
    public void Luck_repeats_itself_from_a_kept_state()
    {
        Dice.Seed(7);
        // The state has to be taken before the first draw, so that setting it back repeats all
        // three.
        ulong kept = Dice.State;
        var first = (Dice.Value, Dice.Range(1f, 2f), Dice.Range(0, 6));

        Dice.State = kept;

        Assert.Equal(first, (Dice.Value, Dice.Range(1f, 2f), Dice.Range(0, 6)));
    }
}
