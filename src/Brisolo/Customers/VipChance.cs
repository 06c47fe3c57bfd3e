namespace Brisolo;

/// <summary>The chance that the next to come is a VIP. It drops to 0 with each VIP, and grows again with everybody else.</summary>
public sealed class VipChance
{
    public float Percent { get; set; }

    /// <summary>Whether the next one is a VIP, where there are <paramref name="kinds"/> of them. None comes early in the game.</summary>
    public bool Draw(int kinds, float highestPercent)
    {
        GameManager game = gameManager;
        if (!game.CheckVIPCustomerTime)
            return false;
        bool isVip = kinds > 0 && Percent > Dice.Range(0, 100) && game.CheckInterstitialTime();
        Percent = isVip ? 0 : Math.Min(Percent + 1, highestPercent);
        return isVip;
    }
}
