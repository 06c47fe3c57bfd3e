using System.Runtime.CompilerServices;

namespace Brisolo.Tests.Save;

/// <summary>What no later version may change, in a file of the folder Pinned.</summary>
static class PinnedLines
{
    /// <summary>Every pinned line must still be true. New ones are added by their first run, which fails so that they are committed.</summary>
    public static void Check(string name, string[] lines, [CallerFilePath] string here = "")
    {
        string file = Path.Join(Path.GetDirectoryName(here), "Pinned", name + ".txt");
        string[] pinned = File.Exists(file) ? File.ReadAllLines(file) : [];
        string[] changed = [.. pinned.Except(lines)], added = [.. lines.Except(pinned)];
        Assert.True(changed.Length == 0, $"Was\n{string.Join('\n', changed)}\nbut is now\n{string.Join('\n', added)}");

        File.AppendAllLines(file, added);
        Assert.True(added.Length == 0, $"New lines are pinned now: commit {file}.");
    }
}
