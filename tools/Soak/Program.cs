using Brisolo;
using Soak;

const string Usage = "usage: tools/soak [--hours 4] [--restaurant 0] [--seed 1] [--rate 60|15] [--switch KEY=VALUE]...";

var options = new GameOptions { Seed = 1, Date = new DateTime(2026, 1, 31) };
(int hours, int stageId, int[] rates) = (4, 0, [60, 15]);
foreach (string[] pair in args.Chunk(2))
{
    bool isNumber = int.TryParse(pair[^1], out int number);
    switch (pair)
    {
        case ["--hours", _] when number > 0: hours = number; break;
        case ["--restaurant", _] when isNumber: stageId = number; break;
        case ["--seed", _] when isNumber: options = options with { Seed = number }; break;
        case ["--rate", _] when number > 0: rates = [number]; break;
        case ["--switch", var setting] when setting.IndexOf('=') > 0: options = options.WithSwitch(setting); break;
        default:
            Console.Error.WriteLine(Usage);
            return 2;
    }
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
