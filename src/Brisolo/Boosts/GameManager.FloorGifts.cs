namespace Brisolo;

/// <summary>Gifts that appear on the floor when the player runs short of something. None has been thought of yet.</summary>
public sealed partial class GameManager
{
    /// <summary>There was more food than the cook could carry.</summary>
    public void CheckCallCapacityADObject()
    {
    }

    /// <summary>The purse ran empty on a pad: something was paid, and so many percent are missing.</summary>
    public void CheckCallMoneyADObject(bool isReduceCost, float remainRate)
    {
    }
}
