/*
 * Runs the monkey on a new game and on a kept save under several sets of switches. Each case has
 * its own save folder, and Dispose removes the traces. The monkey itself throws when something
 * goes wrong, so the test only reports what was pressed and met.
 */
using Brisolo.Tests.Save;
using Xunit.Abstractions;

namespace Brisolo.Tests.Play;

/// <summary>A short visit of the <see cref="Monkey"/>; tools/monkey-test lets it stay.</summary>
public sealed class MonkeyTests(ITestOutputHelper output) : IDisposable
{
    const int UsualPresses = 150;

    readonly SaveFolder folder = new();
    /// <summary>
    /// The error stream is shared by the whole process, so Dispose has to put this one back.
    /// </summary>
    readonly TextWriter log = Console.Error;

    public void Dispose()
    {
        Console.SetError(log);
        folder.Dispose();
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("QuarterOfAnHour", "")]
    [InlineData("QuarterOfAnHour", "AB_DRAW=0 AB_SKIN_UI=0 AB_UPGRADE=1 AB_TABLEAD=1 AB_RO_ACT=0")]
    [InlineData("QuarterOfAnHour",
        "AB_SKIN_UI=1 AB_FLOORAD=0 AB_ISPOPUP=1 AB_BANNER=1 AB_RO_ON=30 AB_RO_OFF=10 AB_RL_TC=0 AB_RL_RV=20 AB_RL_TIME=2 "
        + "AB_DV_TC=0 AB_DV_ON=2 AB_DV_OFF=1")]
    [InlineData("QuarterOfAnHour", "AB_DRAW=1")]
    [InlineData("QuarterOfAnHour", SwitchSet.SecondLayouts)]
    public void Whatever_is_pressed_there_is_no_error_no_debt_and_always_a_way_back(string keptSave, string switches)
    {
        Console.SetError(TextWriter.Null);      // thousands of harmless lines; errors come with the failure
        if (keptSave.Length > 0)
            folder.CopyKept(keptSave);
        // The length of the switches shifts the seed: "AB_DRAW=1" has nine characters and makes
        // seed 1 into 10. An empty text gives no switches, not one empty switch.
        var monkey = new Monkey(folder, switches.Split(' ', StringSplitOptions.RemoveEmptyEntries), Setting("BRISOLO_SEED", 1) + switches.Length);

        monkey.Run(Setting("BRISOLO_PRESSES", UsualPresses));

        output.WriteLine($"{monkey.Presses} presses on {monkey.Pressed.Count} controls: {string.Join(' ', monkey.Pressed)}");
        output.WriteLine($"Lessons: {string.Join(' ', monkey.Lessons)}");
    }

    /// <summary>
    /// A variable that is set but holds no whole number makes Parse throw; only a missing one gives
    /// the usual value.
    /// </summary>
    static int Setting(string name, int usual) => Environment.GetEnvironmentVariable(name) is { } number ? int.Parse(number) : usual;
}
