namespace Game.Staff;

/// <summary>How the player came by a draw.</summary>
public enum EDrawMethodType
{
    Gem,
    Tutorial,
    JuniorPack,
    SeniorPack,
    Ad,
    Free,
    LevelUp,
}
