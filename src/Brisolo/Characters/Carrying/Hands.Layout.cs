namespace Brisolo;

/// <summary>
/// Foods stand in a column for each kind; cups and boxes stand on whatever lies below them. Where a restaurant makes only
/// one food, everything is one pile. Each item hangs on the one below, so that a pile bends.
/// </summary>
public sealed partial class Hands
{
    /// <summary>A box is deeper than a burger: it stands a little ahead, clear of the chin.</summary>
    static readonly Vector3 BoxBeforeChest = new(0, 0, 0.12f);

    readonly Tray tray = new(carrier.Object);

    /// <summary>The carrier stands on a scooter, and holds the tray higher.</summary>
    public bool IsRiding { get; set; }

    /// <summary>Workers use the tray even for one pile; others only for several foods.</summary>
    public bool AlwaysOnTray { get; init; }

    /// <summary>Fits the tray and the carrier's arms to the load.</summary>
    public void Arrange()
    {
        tray.Arrange(Items, IsRiding, isWanted: AlwaysOnTray && Items is [var lowest, ..] && !lowest.itemType.IsPackage());
        carrier.ThisAnimator?.SetFloat("Carry", Items.Count > 0 ? 1 : 0);
        carrier.ThisAnimator?.Holds = tray.InHands ?? Place;
    }

    protected override Landing Aim(Item item)
    {
        EFoodType column = ColumnOf(item);
        item.Object.SetParent(FootOf(column));
        item.Object.TweenLocalAngles(default, Item.FlightSeconds);
        float height = HeightOf(Items, column) + HeightOf(Coming, column);
        return new Landing(PlaceOfLowest(item) + new Vector3(0, height, 0), On: FootOf(column));
    }

    void Lay(int index)
    {
        Item item = Items[index];
        SceneObject thing = item.Object;
        EFoodType column = ColumnOf(item);
        Item? below = Below(index, column);
        Tweens.Kill(thing);
        thing.SetParent(below?.Object ?? FootOf(column), keepWorldPose: false);
        thing.LocalPosition = below == null ? PlaceOfLowest(item) : new Vector3(0, below.ItemSizeY, 0);
        thing.LocalRotation = Quaternion.Identity;
        thing.LocalScale = Vector3.One;
    }

    Item? Below(int index, EFoodType column)
    {
        while (--index >= 0)
        {
            if (IsIn(column, Items[index]))
                return Items[index];
        }

        return null;
    }

    SceneObject FootOf(EFoodType column) => column == EFoodType.None ? Place : tray.ColumnOf(column);

    static Vector3 PlaceOfLowest(Item item) => item.itemType.IsPackage() ? BoxBeforeChest : default;

    static float HeightOf(IReadOnlyList<Item> items, EFoodType column)
    {
        float height = 0;
        for (int i = 0; i < items.Count; i++)
            height += IsIn(column, items[i]) ? items[i].ItemSizeY : 0;
        return height;
    }

    static bool IsIn(EFoodType column, Item item) => column == EFoodType.None || ColumnOf(item) == column;

    /// <summary>None for what stands on anything.</summary>
    static EFoodType ColumnOf(Item item) =>
        Singletons.gameManager.IsSingleFoodCarry ? EFoodType.None : Common.Helper.GetEFoodType(item.itemType);
}
