/*
 * Checks that the marker on an empty storage place always has a picture to show. One test compares
 * every counter of each restaurant with the grey twin of its first food; the other hands a marker
 * foods that need a substitute.
 */
using Brisolo.Content;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

public class StorageMarkerTests
{
    public static TheoryData<int> All => [.. StageLayouts.Ids];

    [Theory]
    [MemberData(nameof(All))]
    public void An_empty_place_pictures_the_food_of_its_restaurant(int stageId)
    {
        EnterStage(stageId);
        BuildEverything();
        Assert.All(Singletons.gameManager.ZoneCounters.SelectMany(static zone => zone), counter =>
        {
            Picture? food = Pictures.GreyTwinOf(StageItemTypes.ModelOf(counter.GetFoodList.Values.First().ItemType));
            // Without this check two missing pictures would count as the same one.
            Assert.NotNull(food);
            Assert.Same(food, counter.storageGuideObject.Picture.Picture);
        });
    }

    [Theory]
    [InlineData(ItemType.Burger3)]
    [InlineData(ItemType.Burger7)]
    [InlineData(ItemType.Burger9)]
    public void A_food_without_a_picture_of_its_own_has_one_too(ItemType food)
    {
        Open();
        StorageMarker marker = Singletons.gameManager.ZoneCounters[0][0].storageGuideObject;
        // Watching a new stack changes the food without entering another restaurant.
        marker.Watch(new FoodStack(food, 1));
        Assert.NotNull(marker.Picture.Picture);
    }
}
