namespace Game.Tutorial;

/// <summary>The features that explain themselves when a player first meets them.</summary>
public enum ETutorialType
{
    BattlePath,
    Counter,
    Draw,
    WorldMap,
    RollingOffer,
    Roulette,
    SkinRoom,
    StaffRoom,
    Delivery,
}
