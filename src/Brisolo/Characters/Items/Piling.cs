namespace Brisolo;

/// <summary>How high a pile of items grows. A hundred cups, one on the other, would reach across the whole picture.</summary>
public static class Piling
{
    public const float CupInCup = 0.1f;     // metres, as all of these

    const float LooseHeight = 1.5f;         // above it, items are pressed together more and more
    const float MostHeight = 2.8f;

    /// <summary>How much higher the next item lies, on one whose foot is that far up the pile.</summary>
    public static float RiseOn(Item item, float height)
    {
        float loose = item.itemType == ItemType.EmptyCup ? CupInCup : item.ItemSizeY;
        return loose * Math.Clamp((MostHeight - height) / (MostHeight - LooseHeight), 0, 1);
    }
}
