// Kills the real, playing game at random moments, and checks that the next start finds nothing lost and nothing doubled.
// usage: tools/kill-test [TIMES] [GAME_SECONDS]
using Hearth;
using KillTest;

int times = args is [var first, ..] && int.TryParse(first, out int asked) ? asked : 50;
int seconds = args is [_, var second] && int.TryParse(second, out int length) ? length : 600;
DirectoryInfo work = Directory.CreateTempSubdirectory("brisolo-kill-");
var play = new Play($"autoplay {seconds}", work.FullName);

Console.SetError(TextWriter.Null);
var rehearsal = new Rehearsal(play);
var victim = new Victim(play);
int good = 0, cut = 0;
for (int time = 1; time <= times; time++)
{
    string folder = victim.Kill(time);
    cut += File.Exists(Path.Join(folder, "Journal")) ? 1 : 0;
    if (rehearsal.FindFault(folder) is { } fault)
        Console.WriteLine($"kill {time}: {fault} See {folder}");
    else
        good++;
}

GameLoop.Reset();
if (good == times)
    work.Delete(recursive: true);
Console.WriteLine($"{good} of {times} kills cost nothing; {cut} came in the middle of a save. A whole game saves {rehearsal.SaveCount} times.");
return good == times ? 0 : 1;
