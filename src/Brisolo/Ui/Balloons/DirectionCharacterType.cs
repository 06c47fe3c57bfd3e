namespace Brisolo;

/// <summary>Who speaks in a little scene. The numbers are part of the keys of their texts.</summary>
public enum DirectionCharacterType
{
    Player,
    EstateAgent,
    Delivery,
    Streamer,
    Total,
}
