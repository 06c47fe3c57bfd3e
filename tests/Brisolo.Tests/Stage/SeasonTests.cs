/*
 * Starts a restaurant on a given day and checks which decoration, if any, is active at its front
 * door.
 */
namespace Brisolo.Tests.Stage;

public sealed class SeasonTests
{
    /// <summary>
    /// The last two cases share one switch: with it the tree still stands on 3 January, but no
    /// longer on the 5th.
    /// </summary>
    [Theory]
    [InlineData("2026-12-17", null)]
    [InlineData("2026-12-26", "ChristmasTree")]
    [InlineData("2026-12-27", null)]
    [InlineData("2026-10-30", "Pumpkins")]
    [InlineData("2027-01-03", "ChristmasTree", "AB_SE_E_D=10")]
    [InlineData("2027-01-05", null, "AB_SE_E_D=10")]
    public void The_front_door_is_decorated_around_the_holidays(string day, string? decoration, params string[] switches)
    {
        Restaurant.Begin(switches: switches);
        // The day has to be set before the restaurant is furnished.
        Calendar.StartAt(DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture));

        Restaurant.Furnish();

        Assert.Equal(decoration, Scenes.Find<SeasonCheck>()!.Object.Children.FirstOrDefault(static thing => thing.ActiveInHierarchy)?.Name);
    }
}
