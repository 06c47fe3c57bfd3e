using Brisolo.Desktop;

const string Help = "usage: ./play [--headless] [--script FILE|-] [--data DIR] [--seed N] [--size WxH] [--date 2026-01-31T12:00:00Z] [--gallery FILE [TEXT]]";

try
{
    var arguments = Arguments.Read(args);
    using var script = arguments.OpenScript();
    return new GameRun(arguments, script).Play();
}
catch (ArgumentException wrong)
{
    Console.Error.WriteLine($"{wrong.Message} {Help}");
    return 2;
}
