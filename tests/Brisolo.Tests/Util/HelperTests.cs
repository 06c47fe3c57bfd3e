/*
 * Tests the text, colour and menu helpers with tables of inputs and expected results. They are
 * static functions of their arguments, so nothing is set up beforehand; the one trace they leave
 * is the error log, which the test for unknown dishes reads.
 */
using Common;
using ESkinAbilityType = Vantrel.Statics.ESkinAbilityType;

namespace Brisolo.Tests.Util;

public sealed class HelperTests
{
    /// <summary>
    /// Digits after the second decimal are dropped: 12345 is 12.345 thousand and shows 12.34K, and
    /// 999999 stays 999.99K without turning into 1M. Negative counts get no letter, and one that is
    /// cut to nothing loses its sign.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999, "999")]
    [InlineData(999.5f, "999.5")]
    [InlineData(1000, "1K")]
    [InlineData(1010, "1K")]
    [InlineData(1234, "1.23K")]
    [InlineData(12345, "12.34K")]
    [InlineData(999999, "999.99K")]
    [InlineData(1200000, "1.2M")]
    [InlineData(2147483647, "2.14B")]
    [InlineData(-1500, "-1500")]
    [InlineData(-0.001f, "0")]
    public void Counts_are_cut_never_rounded(float value, string text) => Assert.Equal("x" + text, Helper.GetCountText(value, "x"));

    /// <summary>
    /// Negative times count as zero. From one minute on the full form starts at days and drops the
    /// seconds, so 3725 s is 0d 1h 2m. The minute form shows only the minutes and seconds within
    /// the hour, which turns 26 hours into 0m 0s.
    /// </summary>
    [Theory]
    [InlineData(-5, "0s", "0s", "0s")]
    [InlineData(59, "59s", "59s", "59s")]
    [InlineData(61, "0d 0h 1m", "1m 1s", "1m 1s")]
    [InlineData(3725, "0d 1h 2m", "1h 2m 5s", "2m 5s")]
    [InlineData(93600, "1d 2h 0m", "1d 2h 0m ", "0m 0s")]
    public void Times_say_no_more_than_what_matters(int seconds, string full, string brief, string minutes)
    {
        Assert.Equal(full, Helper.GetTimer(TimeSpan.FromSeconds(seconds)));
        Assert.Equal(brief, Helper.GetTimerShowDigit(TimeSpan.FromSeconds(seconds)));
        Assert.Equal(minutes, Helper.GetTimerShowMinute(TimeSpan.FromSeconds(seconds)));
    }

    /// <summary>
    /// Only the presence of each kind counts, not the amount: 2 burgers and 1 potato match a table
    /// with 1 and 5. An order for nothing matches no table, not even an empty one.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 1, 1, 0, 5, true)]
    [InlineData(2, 0, 1, 1, 0, 0, false)]
    [InlineData(0, 1, 0, 1, 1, 0, false)]
    [InlineData(0, 0, 0, 0, 0, 0, false)]
    public void An_order_matches_a_table_that_has_just_its_kinds(int burger, int drink,
        int potato, int tableBurger, int tableDrink, int tablePotato, bool matches) =>
        Assert.Equal(matches, Helper.GetSameMenuKind(burger, drink, potato, tableBurger, tableDrink, tablePotato));

    /// <summary>
    /// The teens are the exception: 11, 13 and 112 take th although 21 takes st. Zero and negative
    /// numbers take th too.
    /// </summary>
    [Fact]
    public void Ranks_have_their_English_endings() => Assert.Equal(
        "1st 2nd 3rd 4th 11th 13th 21st 112th 0th -1th", string.Join(' ', ((int[])[1, 2, 3, 4, 11, 13, 21, 112, 0, -1]).Select(Helper.GetNumberSuffix)));

    /// <summary>
    /// Blue always equals green in these cases. Short forms double each digit, so the last 8 of
    /// #F008 is 0x88, or 136 of 255. A second argument replaces the alpha, but text that is no
    /// colour stays fully white and ignores it.
    /// </summary>
    [Theory]
    [InlineData("#FF0000", 1, 0, 1)]
    [InlineData("#f00", 1, 0, 1)]
    [InlineData("#F008", 1, 0, 0x88 / 255f)]
    [InlineData("red", 1, 0, 1)]
    [InlineData("tomato?", 1, 1, 1)]
    public void A_colour_may_be_written_short_or_called_by_its_name_and_what_is_none_is_white(string text, float red, float green, float alpha) =>
        Assert.Equal((new Color(red, green, green, alpha), green == 1 ? 1 : 0.5f), (Helper.HexColor(text), Helper.HexColor(text, 0.5f).A));

    /// <summary>
    /// Each ability has its own scale: player speed is shown times ten, machine speed as a
    /// percentage and capacity as it is.
    /// </summary>
    [Theory]
    [InlineData(0.3f, ESkinAbilityType.PlayerSpeedUp, "+3")]
    [InlineData(0.25f, ESkinAbilityType.MachineSpeedUp, "+25%")]
    [InlineData(2, ESkinAbilityType.PlayerCapUp, "+2")]
    public void Outfits_say_what_they_add(float value, ESkinAbilityType ability, string text) =>
        Assert.Equal(text, Helper.GetOffsetSkinData(value, ability));

    [Fact]
    public void A_dish_that_nobody_cooks_is_no_item_and_is_told_of()
    {
        Assert.Equal(ItemType.Total, Helper.GetStageItemType(0, Vantrel.Statics.EFoodType.Whopper));
        // The cast makes a value that the enum does not name, so the log shows its number where
        // Whopper shows its name.
        Assert.Equal(ItemType.Total, Helper.GetStageItemType(0, (Vantrel.Statics.EFoodType)99));
        Assert.Equal(["Whopper key isn't exist", "99 key isn't exist"], ErrorLog.Take());
    }

    /// <summary>
    /// The item's number is not simply the stage plus one: stage 0 gives Burger1 and stage 2
    /// Potato3, but stage 6 gives Burger6. Frosty has no number, and Total stands for no item.
    /// </summary>
    [Theory]
    [InlineData(0, Vantrel.Statics.EFoodType.Burger, ItemType.Burger1)]
    [InlineData(6, Vantrel.Statics.EFoodType.Burger, ItemType.Burger6)]
    [InlineData(2, Vantrel.Statics.EFoodType.Potato, ItemType.Potato3)]
    [InlineData(5, Vantrel.Statics.EFoodType.Frosty, ItemType.Frosty)]
    [InlineData(9, Vantrel.Statics.EFoodType.Coke, ItemType.Total)]
    [InlineData(0, Vantrel.Statics.EFoodType.None, ItemType.Total)]
    public void A_dish_is_another_item_in_another_restaurant(int stageId, Vantrel.Statics.EFoodType dish, ItemType item) =>
        Assert.Equal(item, Helper.GetStageItemType(stageId, dish));
}
