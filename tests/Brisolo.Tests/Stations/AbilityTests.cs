/*
 * Compares the figure on an upgrade panel with a gain measured in the running game. Each entry of
 * Rows says which station to upgrade, which label to look for, how to measure, how two
 * measurements make a gain, and how far it may be off. The test measures once before any upgrade,
 * then goes through grades and looks, and holds each gain against that first measurement, not
 * against the previous one.
 */
using System.Text.RegularExpressions;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Stations.Measured;

namespace Brisolo.Tests.Stations;

/// <summary>What the player is promised for an upgrade, against what he then sees in the restaurant.</summary>
public class AbilityTests
{
    const float ByFrames = 2.5f;        // percent: panels round up, and the shortest work takes a few frames

    /// <summary>
    /// Stations are given as functions because this table is filled before a restaurant is open.
    /// Gains in pace and tips are percentages, the others plain differences: a tip that goes from
    /// 10 to 12 has gained 20.
    /// </summary>
    static readonly Dictionary<string, Ability> Rows = new()
    {
        ["a machine's pace"] = new(static () => Grill.node, LocaleKey.UPGRADE_ABILITY_SPEED, SecondsToCook, Faster, ByFrames),
        ["a machine's room"] = new(static () => Grill.node, LocaleKey.UPGRADE_ABILITY_CAPACITY, static () => RoomOf(Grill.Output), More),
        ["a cashier's pace"] = new(static () => Checkout.node, LocaleKey.UPGRADE_ABILITY_SPEED, static () => SecondsToSell(isVip: false), Faster, ByFrames),
        ["a packer's pace"] = new(static () => Packing.node, LocaleKey.UPGRADE_ABILITY_SPEED, SecondsToPack, Faster, ByFrames),
        ["a packing table's room"] = new(static () => Packing.node, LocaleKey.UPGRADE_ABILITY_CAPACITY, static () => RoomOf(Packing.Output), More),
        ["what a car pays"] = new(static () => DriveThru.Window.node, LocaleKey.UPGRADE_ABILITY_PRICE, PriceOfBox, More),
        ["the time of a meal"] = new(static () => DiningTable, LocaleKey.UPGRADE_ABILITY_SPEED, static () => EatTwo().Seconds, Faster, ByFrames),
        ["a tip"] = new(static () => DiningTable, LocaleKey.UPGRADE_ABILITY_PRICE, static () => EatTwo().Tip, static (first, now) => 100 * ((now / first) - 1)),
    };

    /// <summary>
    /// Only the names go to the theory; the test looks up the functions by name.
    /// </summary>
    public static TheoryData<string> Abilities => [.. Rows.Keys];

    [Theory]
    [MemberData(nameof(Abilities))]
    public void Every_grade_and_look_does_what_its_panel_promises(string ability)
    {
        Open();
        DriveThru.Build();
        // Puts pooled things back before the first measurement, so that nothing left from the
        // opening disturbs it.
        Singletons.objectPoolManager.PushAll();
        (Func<Graded> find, string label, Func<float> measure, Func<float, float, float> gain, float tolerance) = Rows[ability];
        Graded station = find();
        float first = measure();
        for (int grade = 1; grade <= 2; grade++)
        {
            for (int look = 0; look <= 2; look++)
            {
                station.SetGrade(grade);
                station.SetType(look);
                float gained = gain(first, measure());
                string promise = new LookChoice(PadOf(station), isNewGrade: false).AbilityText(look);
                Assert.True(MathF.Abs(PromisedIn(promise, label) - gained) < tolerance, $"Grade {grade}, look {look}: {gained} instead of {promise}");
            }
        }
    }

    /// <summary>
    /// Measures time, so less is better: from 4 seconds down to 3 is 100 * (1 - 3 / 4) = 25
    /// percent.
    /// </summary>
    static float Faster(float first, float now) => 100 * (1 - (now / first));

    static float More(float first, float now) => now - first;

    /// <summary>
    /// The pattern is greedy and stays on the label's line, so the last plus with digits counts:
    /// "+10 +25" gives 25. Without a match the promise is 0, and then the measurement must show no
    /// gain either.
    /// </summary>
    static int PromisedIn(string promise, string label) =>
        Regex.Match(promise, label.Locale() + @".*\+(\d+)") is { Success: true } found ? int.Parse(found.Groups[1].Value) : 0;

    /// <summary>
    /// A table has its pad on its table area; whatever else is measured must be a Node, or the cast
    /// fails.
    /// </summary>
    static GradeArea PadOf(Graded station) => station is Table table ? table.tablearea.tableUpgradeArea : ((Node)station).upgradeArea!;

    sealed record Ability(Func<Graded> Station, string Label, Func<float> Measure, Func<float, float, float> Gain, float Tolerance = 0.5f);
}
