namespace Brisolo;

/// <summary>The tunes of the game. A restaurant has two: one for each zone.</summary>
public enum BGMId
{
    USA,
    USA_Expand,
    France,
    France_Expand,
    UK,
    UK_Expand,
    WorldMap,
    SkinRoom,
    Hawaii,
}
