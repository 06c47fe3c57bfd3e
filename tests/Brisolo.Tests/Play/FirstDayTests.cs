using Xunit.Abstractions;

namespace Brisolo.Tests.Play;

public sealed class FirstDayTests(ITestOutputHelper output)
{
    static GameManager Game => Singletons.gameManager;

    [Fact]
    public void Whoever_follows_the_arrow_buys_land_within_a_quarter_of_an_hour()
    {
        Restaurant.Begin();
        var newcomer = new Newcomer();
        GuideIndex step = default;
        double began = Clock.Now;
        string thought = "";
        while (GuideManager.Instance!.GuideIndex < GuideIndex.Open_HROffice && Clock.Now < 15 * 60)
        {
            newcomer.Play();
            if (GuideManager.Instance.GuideIndex != step)
            {
                output.WriteLine($"{Clock.Now - began,6:0.0} {GuideManager.Instance.GuideIndex} money {Game.Money} star {Game.CurInstanceData!.stageStarExp}");
                step = GuideManager.Instance.GuideIndex;
            }
            if (newcomer.Thought != thought && Clock.Now<400) { thought = newcomer.Thought; output.WriteLine($"        {Clock.Now - began,6:0.0} {thought} {Game.Money}"); }
        }

        Assert.Equal(GuideIndex.Open_HROffice, GuideManager.Instance.GuideIndex);
    }
}
