namespace Brisolo;

/// <summary>Gifts that appear on the floor when the player runs short of something. None has been thought of yet.</summary>
public static class FloorGifts
{
    /// <summary>There was more food than the cook could carry.</summary>
    public static void CheckCallCapacityADObject()
    {
    }

    /// <summary>The purse ran empty on a pad: something was paid, and so many percent are missing.</summary>
    public static void CheckCallMoneyADObject(bool isReduceCost, float remainRate)
    {
    }
}
