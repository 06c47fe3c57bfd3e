// Kills the real, playing game at random moments, and checks that the next start finds nothing lost and nothing doubled,
// and can be played on. The first restaurant is played in short legs, each from what a killed game left of the leg before.
using KillTest;

const int LegsOfRestaurant = 40;    // about
const int MostLegs = 100;
const string Start = "until loading = false";

if (args.Length > 2 || !Array.TrueForAll(args, static count => ushort.TryParse(count, out _)))
{
    Console.Error.WriteLine("usage: tools/kill-test [KILLS_IN_PLAY] [KILLS_IN_SWITCHES]");
    return 2;
}

int inPlay = args is [var first, ..] ? int.Parse(first) : 200;
int inSwitches = args is [_, var second] ? int.Parse(second) : 100;
string[] leg = [Start, .. Enumerable.Repeat("autoplay 25", 6)];
string[] journey = [Start, "cheat StageChangeCheat 1", "cheat StageChangeCheat 0", "cheat StageChangeCheat 2", "cheat StageChangeCheat 0"];

Console.SetError(TextWriter.Null);
DirectoryInfo work = Directory.CreateTempSubdirectory("brisolo-kill-");
var play = new Play(leg, work.CreateSubdirectory("new").FullName, new DateTime(2026, 1, 31, 12, 0, 0, DateTimeKind.Utc));
Trial playing = new("In play"), switching = new("In switches");
int killsInLeg = Math.Max(1, inPlay / LegsOfRestaurant), legs = 0, progress = 0;
while (legs < MostLegs && (progress < 100 || playing.Kills < inPlay))
{
    // One of them comes late, so that the game gets on.
    int[] steps = progress < 100 && playing.Kills >= inPlay ? [leg.Length - 1] : [leg.Length - 1, .. AnySteps(killsInLeg - 1, 0, leg.Length - 1)];
    play = play with { Saves = playing.Hold(play, steps), Date = play.Date.AddMinutes(3) };
    progress = Rehearsal.ProgressOf(play);
    if (++legs % 10 == 0)
        Console.WriteLine($"{playing} The restaurant is at {progress} %.");
}

Console.WriteLine($"{playing} After {legs} legs the restaurant is at {progress} %.");
if (inSwitches > 0)
    switching.Hold(play with { Steps = journey }, AnySteps(inSwitches, 1, journey.Length));
Console.WriteLine(switching);

GameLoop.Reset();
if (!playing.HasPassed || !switching.HasPassed || progress < 100)
    return 1;
work.Delete(recursive: true);
return 0;

static int[] AnySteps(int count, int from, int before) => Random.Shared.GetItems<int>([.. Enumerable.Range(from, before - from)], count);
