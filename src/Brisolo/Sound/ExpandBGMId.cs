namespace Brisolo;

/// <summary>The tune of the second zone, by the restaurant's purse. Each is named like its <see cref="BGMId"/>.</summary>
public enum ExpandBGMId
{
    USA_Expand,
    France_Expand,
    UK_Expand,
    Total,
}
