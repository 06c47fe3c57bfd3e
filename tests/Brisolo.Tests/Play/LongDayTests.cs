/*
 * Checks half an hour of play for faults and for growth. Live plays ten minutes, counts scene
 * objects and managed memory, plays the other twenty and compares. The two tests differ only in
 * the frame action that they hand to Live, and both share the inspector hired in the constructor.
 */
namespace Brisolo.Tests.Play;

/// <summary>Half an hour in which somebody does everything there is to do, or nothing at all, under an inspector's eyes.</summary>
public sealed class LongDayTests
{
    const int MinutesToFill = 10;       // until every pool has had its busiest moment
    const int Minutes = 30;
    const double MostGrowth = 1.05;

    readonly Inspector inspector;

    public LongDayTests()
    {
        Restaurant.Open();
        inspector = Inspector.Hire();
    }

    [Fact]
    public void A_cook_who_never_rests_loses_nobody_and_nothing()
    {
        Live(Players.TirelessCook().PlayFrame);
        Assert.True(Singletons.gameManager.Money > 10_000);
    }

    [Fact]
    public void A_cook_who_does_nothing_finds_everything_as_it_was()
    {
        Live(static () => GameLoop.RunFrame());
        Assert.Equal(Singletons.gameManager.CurStage.maxCustomerCount, Singletons.gameManager.ZoneCounters[0][0].Line.Members.Count);
    }

    void Live(Action frame)
    {
        Pass(MinutesToFill, frame);
        (int things, long bytes) = (CountThings(), GC.GetTotalMemory(forceFullCollection: true));
        Pass(Minutes - MinutesToFill, frame);

        // Faults come first: Pass ends early on a fault, and the counts below would then belong to
        // a shorter day.
        Assert.True(inspector.Faults.Count == 0, string.Join('\n', inspector.Faults));
        // With 2,000 things after ten minutes, up to 2,100 pass at the end.
        Assert.InRange(CountThings(), 0, MostGrowth * things);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, MostGrowth * bytes);
    }

    void Pass(int minutes, Action frame)
    {
        // Stops at the first fault, not at the end of the time.
        for (double end = Clock.Now + (60 * minutes); Clock.Now < end && inspector.Faults.Count == 0;)
            frame();
    }

    static int CountThings() => Scenes.Roots.Sum(Count);

    static int Count(SceneObject thing) => 1 + thing.Children.Sum(Count);
}
