/*
 * Fills the finished first restaurant, then times each frame of five minutes of play. The whole
 * game is played twice from the same start, and the faster time of each frame counts. Begin and
 * Play also serve other measurements, which pass their own way to run a frame or their own time to
 * fill.
 */
using System.Text.Json.Nodes;
using Brisolo;
using Brisolo.Scripting;
using static Measure.WholeGame;
using static Tools.ToolGame;

namespace Measure;

/// <summary>The finished first restaurant at its busiest. The plain player steers the cook; his thinking is not measured.</summary>
static class Rush
{
    const int Staff = 8;
    const int GuestsInLine = 12;        // more than the game allows, to be sure of 40 in the house
    const int MinutesToFill = 10;       // until the pools have had their busiest moment
    const int MinutesMeasured = 5;
    const int FramesInMinute = 60 * Clock.FramesPerSecond;

    /// <summary>
    /// Keys in what GameState.Read gives, where each must hold a number, and also the words that
    /// are printed.
    /// </summary>
    static readonly string[] Counted = ["customers", "workers", "cars"];

    internal static void Report()
    {
        List<JsonObject> looks = [];
        Rounds before = Watch(looks), frames = Watch(looks);
        // Pairs the frames by index, which works because both runs have the same options and the
        // same number of frames. The looks of both runs go into one list, so the averages are over
        // ten.
        frames.TakeFaster(before);
        Console.WriteLine(Rounds.Heading);
        frames.Print("frame of the finished first restaurant");
        IEnumerable<string> present = Counted.Select(who => $"{looks.Average(look => (int)look[who]!):F0} {who}");
        Console.WriteLine($"  the faster of two runs, with {string.Join(", ", present)}");
    }

    internal static PlainPlayer Begin(int minutesToFill)
    {
        Start(Usual);
        BuildAll();
        TheGame.StaffCheat(Staff);
        TheGame.CurStage.maxCustomerCount = GuestsInLine;

        var cook = new PlainPlayer(Habits.Plain.Without(MapHabits.MoveOn) with { Offers = [] });
        Play(cook, minutesToFill * FramesInMinute, RunFrame);
        return cook;
    }

    internal static void Play(PlainPlayer cook, int frames, Action runFrame)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            // The cook decides before the frame and outside runFrame, so a caller that times
            // runFrame leaves his thinking out.
            cook.Play();
            runFrame();
        }
    }

    static Rounds Watch(List<JsonObject> looks)
    {
        PlainPlayer cook = Begin(MinutesToFill);
        var frames = new Rounds();
        for (int minute = 0; minute < MinutesMeasured; minute++)
        {
            Play(cook, FramesInMinute, () => frames.Run(RunFrame));
            looks.Add(GameState.Read());
        }

        return frames;
    }
}
