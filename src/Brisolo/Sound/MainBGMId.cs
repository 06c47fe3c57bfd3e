namespace Brisolo;

/// <summary>The tune of the first zone, by the restaurant's purse. Each is named like its <see cref="BGMId"/>.</summary>
public enum MainBGMId
{
    USA,
    France,
    UK,
    Total,
}
