using static Vantrel.Statics.EFoodType;
using Dish = Vantrel.Statics.EFoodType;

namespace Brisolo.Content;

/// <summary>
/// Which kinds of food a restaurant sells. They are only names for saves and tables: what each looks like is up to the
/// restaurant's <see cref="Theme.Dishes"/>. So no two restaurants may come to the same item.
/// </summary>
/// <param name="First">What the machines of the first zone make, one each.</param>
/// <param name="Second">What all machines of the second zone make.</param>
public sealed record Menu(Dish[] First, Dish Second)
{
    // The third, the seventh and the ninth would only borrow another restaurant's burger; the last two have no drink and no fries of their own.
    static readonly Menu[] Main =
    [
        new([Burger, Coke], Hotdog),
        new([Burger, Coke, Potato], Chicken),
        new([Coffee1, Potato, Coke], CarrotCake),
        new([Burger, Coke], Potato),
        new([Burger, Coke], Potato),
        new([Burger, Coke], Potato),
        new([AnimalFry, Coke], Potato),
        new([Burger, Coke], Potato),
        new([Icecream, Shake], Frosty),
        new([Burger, Coffee2], Coffee3),
    ];

    static readonly Menu Event = new([PineappleJuice, Icecream2, Coffee4], None);

    public static int MainCount => Main.Length;

    public static Menu Of(int stageId) => stageId < StageManager.EVENT_STAGE_START_ID ? Main[stageId] : Event;

    /// <summary>The items of a restaurant, the first zone's before the second's.</summary>
    public static IEnumerable<ItemType> ItemsIn(int stageId) =>
        Of(stageId).First.Append(Of(stageId).Second).Where(dish => dish != None).Select(dish => StageItemTypes.Food(stageId, dish));
}
