namespace Brisolo;

/// <summary>What a button is about: money is green, jewels yellow, adverts blue, tokens pink; grey can't be had.</summary>
public enum ButtonColor
{
    Green,
    Yellow,
    Blue,
    Pink,
    Gray,
    Red,
    Purple,
    White,
}
