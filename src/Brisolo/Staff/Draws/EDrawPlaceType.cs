namespace Game.Staff;

/// <summary>Where a draw was made. Only after one in the store may the player draw again.</summary>
public enum EDrawPlaceType
{
    Store,
    LevelUp,
    IAP,
}
