using static Brisolo.GuideIndex;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>Somebody does just what the guide says. Whatever he fetches reaches its place, and he never has to go for it again.</summary>
public sealed class GuidedWayTests
{
    static GuideManager Guide => GuideManager.Instance!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_the_first_day_the_arrow_leads_to_the_bin_and_then_out_of_the_house(bool hasKeys)
    {
        Begin();
        string way = Follow(new StraightNewcomer { HasKeys = hasKeys }, from: PickUp_Money, to: Open_HROffice);

        Assert.Matches("^MoneyPile DoorPad Table1Pad Machine1Slot Counter1Slot Counter1SellPoint( Machine1 Counter1 Counter1SellPoint)+ Table1 TrashBox1 ", way);
        Assert.EndsWith(" Plot1Pad", way, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Past_the_counter_it_leads_to_the_first_driver_and_to_the_kiosk(bool hasKeys)
    {
        Begin();
        Singletons.gameManager.SkipTutorialsCheat();
        BuildEverything();
        string way = Follow(new StraightNewcomer { HasKeys = hasKeys }, from: PickUp_Coffee2, to: Clean_Toilet);

        Assert.Matches(
            "^(Machine1 PackageTableStorage PackageTablePost )+PackageTablePickup DriveWindowStorage DriveWindowPost Machine1 KioskFront$", way);
    }

    /// <summary>Tells where the arrow has led him.</summary>
    static string Follow(StraightNewcomer newcomer, GuideIndex from, GuideIndex to)
    {
        const float Patience = 300;     // seconds
        List<string> shown = [];
        Guide.GuideIndex = from;
        Guide.InActive();
        Guide.Resume();
        for (double end = Clock.Now + Patience; Guide.GuideIndex < to; newcomer.PlayFrame())
        {
            if (Guide.Target is { } arrow && arrow.Name != shown.LastOrDefault())
                shown.Add(arrow.Name);
            Assert.True(Clock.Now < end, $"He is still at {Guide.GuideIndex}, after {string.Join(' ', shown)}: {newcomer.Thought}.");
        }

        return string.Join(' ', shown);
    }
}
