namespace Brisolo.Tests.Play;

public sealed class FirstDayTests
{
    const float QuarterOfAnHour = 15 * 60;

    [Fact]
    public void Whoever_follows_the_arrow_buys_land_within_a_quarter_of_an_hour()
    {
        Restaurant.Begin();
        var newcomer = new Newcomer();
        while (GuideManager.Instance!.GuideIndex < GuideIndex.Open_HROffice && Clock.Now < QuarterOfAnHour)
            newcomer.Play();

        Assert.True(GuideManager.Instance.GuideIndex == GuideIndex.Open_HROffice, $"He is still at {GuideManager.Instance.GuideIndex}: {newcomer.Thought}.");
    }
}
