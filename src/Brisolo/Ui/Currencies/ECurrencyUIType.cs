namespace Brisolo;

/// <summary>The boxes that show what the player has, from the top down.</summary>
public enum ECurrencyUIType
{
    Money,
    EventMoney,
    Jewel,
    MaxMoney,
    Token,
}
