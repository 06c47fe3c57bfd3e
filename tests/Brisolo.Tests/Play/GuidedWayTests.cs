/*
 * Follows the guide's arrow with a newcomer who does nothing else, and checks the places it led
 * him to. Follow plays frame by frame until a given step is done and returns the list of places.
 * The tests look in that list for circles, for the right order of places, and for the last place
 * reached. One test goes on by itself after Follow and watches how long the guide stays silent.
 */
using Brisolo.Scripting;
using static Brisolo.GuideIndex;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>Somebody does just what the guide says. Whatever he fetches reaches its place, and he never goes in circles.</summary>
public sealed class GuidedWayTests
{
    static GuideManager Guide => GuideManager.Instance!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void From_the_first_note_to_the_first_toilet_no_step_leads_to_the_same_place_again_and_again(bool hasKeys)
    {
        const int MostRounds = 3;       // some steps take more than a new cook can carry
        Begin();
        List<(GuideIndex Step, string Place)> shown = Follow(new StraightNewcomer(new PlainPlayer(Habits.Plain)) { HasKeys = hasKeys }, to: Clean_Toilet);

        // Step and place are counted together, so the same counter may come up again under a later
        // step; one pair may appear at most three times.
        Assert.All(shown.CountBy(static arrow => arrow), static arrow => Assert.InRange(arrow.Value, 1, MostRounds));
        Assert.Equal("RestRoomMess", shown[^1].Place);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_helpers_it_leads_past_counter_and_bin_to_the_first_driver_and_to_the_kiosk(bool hasKeys)
    {
        Begin();
        Singletons.gameManager.SkipTutorialsCheat();
        BuildEverything();
        // Without new guests nothing but the cook's own errands decides what the guide shows.
        Singletons.customerSpawner.SpawnStop();
        Guide.GuideIndex = PickUp_Coffee2;
        // The index alone is not enough: the guide is switched off and resumed so that it shows
        // the step it was moved to.
        Guide.InActive();
        Guide.Resume();
        List<(GuideIndex Step, string Place)> shown = Follow(new StraightNewcomer(Players.Newcomer()) { HasKeys = hasKeys }, to: Put_It_Kiosk);

        // The round from machine to packing table may repeat, as his hands may hold too little for
        // one go; everything after it must come exactly once and in this order.
        Assert.Matches(
            "^(Machine1 PackageTableStorage PackageTablePost )+PackageTablePickup DriveWindowStorage DriveWindowPost Machine1 KioskFront$",
            string.Join(' ', shown.Select(static arrow => arrow.Place)));
    }

    [Fact]
    public void Whoever_can_not_pay_the_second_table_yet_is_always_told_how_to_earn_it()
    {
        const float LongestSilence = 1;     // seconds
        Begin();
        StraightNewcomer newcomer = new(Players.Newcomer());
        Follow(newcomer, to: Throw_EmptyCup);
        PaidArea pad = Singletons.gameManager.ZoneTableAreas[0][1];
        for (double lastHint = Clock.Now; Guide.GuideIndex <= Create_Table2; newcomer.PlayFrame())
        {
            // An arrow counts as a hint, and so does having enough money, since then he can simply
            // pay. Only the time with neither adds up.
            if (Guide.Target != null || Singletons.gameManager.Money >= pad.MoneyOwed)
                lastHint = Clock.Now;
            Assert.InRange(Clock.Now - lastHint, 0, LongestSilence);
        }
    }

    /// <summary>Tells where the arrow has led him, until that step was done.</summary>
    static List<(GuideIndex Step, string Place)> Follow(StraightNewcomer newcomer, GuideIndex to)
    {
        const float Patience = 1800;    // seconds
        List<(GuideIndex Step, string Place)> shown = [];
        // The step given as the last is played too: the loop ends once the guide has gone beyond
        // it.
        for (double end = Clock.Now + Patience; Guide.GuideIndex <= to; newcomer.PlayFrame())
        {
            // Only a change of place adds an entry, so an arrow that blinks off and returns to the
            // same place is not counted twice. In an empty list the last place is null, so the
            // first arrow gets in.
            if (Guide.Target is { } arrow && arrow.Name != shown.LastOrDefault().Place)
                shown.Add((Guide.GuideIndex, arrow.Name));
            Assert.True(Clock.Now < end, $"He is still at {Guide.GuideIndex}, after {string.Join(' ', shown.TakeLast(9))}: {newcomer.Thought}.");
        }

        return shown;
    }
}
