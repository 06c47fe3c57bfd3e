/*
 * Reads the arguments as pairs of name and value, then plays one LongShift for each frame rate and
 * counts the faults it yields. The exit code is 0 without faults, 1 with some and 2 for a bad
 * argument.
 */
using Brisolo;
using Soak;
using Tools;

GameOptions options = ToolGame.Usual;
(int hours, int stageId, int[] rates) = (4, 0, [60, 15]);
try
{
    foreach (string[] pair in args.Chunk(2))
    {
        // An odd argument at the end makes a pair of one, whose name is read here too. Whatever is
        // no number becomes 0, which the guards below refuse.
        int number = int.TryParse(pair[^1], out int read) ? read : 0;
        switch (pair)
        {
            case ["--hours", _] when number > 0: hours = number; break;
            case ["--restaurant", var value]: stageId = ToolGame.ReadRestaurant(value); break;
            case ["--rate", _] when number > 0: rates = [number]; break;
            // Must stay above the general pair, which would hand a bad number to the game's
            // options.
            case ["--hours" or "--rate", var value]: throw new ArgumentException($"{pair[0]} can't be \"{value}\".");
            case [var name, var value]: options = options.With(name, value); break;
            default: throw new ArgumentException($"\"{pair[0]}\" is unknown, or needs a value.");
        }
    }
}
catch (ArgumentException mistake)
{
    Console.Error.WriteLine($"{mistake.Message}\nusage: tools/soak [--hours 4] [--restaurant 0] [--rate 60|15] {GameOptions.Usage}");
    return 2;
}

int faults = 0;
foreach (int rate in rates)
{
    Console.WriteLine($"Restaurant {stageId} at {rate} frames a second");
    foreach (string fault in new LongShift(options, stageId, rate).Work(hours))
        Console.WriteLine($"  fault {++faults}: {fault}");
}

GameLoop.Reset();
return faults == 0 ? 0 : 1;
