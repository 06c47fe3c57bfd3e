namespace Brisolo.Tests.Stage;

public sealed class SeasonTests
{
    [Theory]
    [InlineData("2026-12-17", null)]
    [InlineData("2026-12-26", "ChristmasTree")]
    [InlineData("2026-12-27", null)]
    [InlineData("2026-10-30", "Pumpkins")]
    public void As_the_game_ships_the_front_door_is_decorated_around_the_holidays(string day, string? decoration)
    {
        Restaurant.Begin();
        Calendar.StartAt(DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture));

        Restaurant.Furnish();

        Assert.Equal(decoration, Scenes.Find<SeasonCheck>()!.Object.Children.FirstOrDefault(static thing => thing.ActiveInHierarchy)?.Name);
    }
}
