// Kills a game 200 times while it saves, each time at a random moment, and counts how often the next start finds the
// state before or after the save that was cut off.
// usage: tools/kill-test [TIMES]
using Hearth;
using KillTest;

Log.Filter = LogLevel.Error;
if (args is ["save", var folder])
    return Saver.SaveForever(folder);

int times = args is [var count] && int.TryParse(count, out int asked) ? asked : 200;
int good = Enumerable.Range(1, times).Count(Victim.SurvivesBeingKilled);
GameLoop.Reset();
Directory.Delete(Victim.Folder, recursive: true);
Console.WriteLine($"{good} of {times} loads good");
return good == times ? 0 : 1;
