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
        float height = HeightOf(Coming, Coming.Count, column, on: HeightOf(Items, Items.Count, column));
        return new Landing(PlaceOfLowest(item) + new Vector3(0, height, 0), On: FootOf(column));
    }

    void Lay(int index)
    {
        Item item = Items[index];
        SceneObject thing = item.Object;
        EFoodType column = ColumnOf(item);
        int below = IndexBelow(index, column);
        Tweens.Kill(thing);
        thing.SetParent(below < 0 ? FootOf(column) : Items[below].Object, keepWorldPose: false);
        thing.LocalPosition = below < 0 ? PlaceOfLowest(item) : new Vector3(0, Piling.RiseOn(Items[below], HeightOf(Items, below, column)), 0);
        thing.LocalRotation = Quaternion.Identity;
        thing.LocalScale = Vector3.One;
    }

    int IndexBelow(int index, EFoodType column)
    {
        do
            index--;
        while (index >= 0 && !IsIn(column, Items[index]));
        return index;
    }

    SceneObject FootOf(EFoodType column) => column == EFoodType.None ? Place : tray.ColumnOf(column);

    static Vector3 PlaceOfLowest(Item item) => item.itemType.IsPackage() ? BoxBeforeChest : default;

    /// <summary>Of a column with the first <paramref name="count"/> items, on a pile that is that high already.</summary>
    static float HeightOf(IReadOnlyList<Item> items, int count, EFoodType column, float on = 0)
    {
        float height = on;
        for (int i = 0; i < count; i++)
            height += IsIn(column, items[i]) ? Piling.RiseOn(items[i], height) : 0;
        return height;
    }

    static bool IsIn(EFoodType column, Item item) => column == EFoodType.None || ColumnOf(item) == column;

    /// <summary>None for what stands on anything.</summary>
    static EFoodType ColumnOf(Item item) =>
        gameManager.IsSingleFoodCarry ? EFoodType.None : Common.Helper.GetEFoodType(item.itemType);
}
