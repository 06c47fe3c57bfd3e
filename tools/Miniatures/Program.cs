/*
 * Pictures what players see, group by group, and either keeps the pictures or compares them with
 * the kept ones. It returns 0 if nothing changed, 1 if something did and 2 for wrong arguments.
 */
using Tools;

// Start it in the repository's root: tools/miniatures
const string KeptFolder = "tools/Miniatures/Kept";
const string ChangedFolder = "TestResults/Miniatures";

bool isKeeping = args is ["--keep"];
if (args.Length > 0 && !isKeeping)
{
    Console.Error.WriteLine("usage: tools/miniatures [--keep]");
    return 2;
}

Console.SetError(TextWriter.Null);      // the game's log
// Pictures of an earlier run would otherwise pass for changes of this one.
if (Directory.Exists(ChangedFolder))
    Directory.Delete(ChangedFolder, recursive: true);
using var sights = new Sights();
int seen = 0, changed = 0;
foreach ((string group, IEnumerable<Sight> pictures) in sights.Groups)
{
    // The pictures are made while they are enumerated, so the list makes each just once.
    List<Sight> now = [.. pictures];
    seen += now.Count;
    if (isKeeping)
        KeptSheet.Write(Path.Join(KeptFolder, group), now);
    else
        changed += Comparison.Report(KeptSheet.Read(Path.Join(KeptFolder, group), now[0].Size), now, Path.Join(ChangedFolder, group));
}

Console.WriteLine(isKeeping ? $"{seen} pictures are kept in {KeptFolder}." : $"{changed} of {seen} pictures look different from those in {KeptFolder}.");
return changed == 0 ? 0 : 1;
