// Prints what the engine's moving parts and the whole game cost. Half of all rounds are faster than the median, one in
// a hundred is slower than "99 of 100". Times of the processor, or of a thread, leave out the waiting on a busy machine.
// usage: tools/measure [engine] [rush] [starts] [switches] [drawing]
using Measure;

Dictionary<string, Action> subjects = new()
{
    ["engine"] = Engine.Report,
    ["rush"] = Rush.Report,
    ["starts"] = Starts.Report,
    ["switches"] = Switches.Report,
    ["drawing"] = Drawing.Report,
};

if (args.Except(subjects.Keys).Any())
{
    Console.WriteLine($"usage: tools/measure [{string.Join("] [", subjects.Keys)}]");
    return 2;
}

Console.SetError(TextWriter.Null);
Hearth.Log.Written += static (level, line) => Console.Write(level == Hearth.LogLevel.Error ? $"{line}\n" : "");
foreach (string subject in args.Length > 0 ? args : [.. subjects.Keys])
{
    subjects[subject]();
    Console.WriteLine();
}

return 0;
