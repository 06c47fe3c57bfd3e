namespace Brisolo;

/// <summary>The tabs of the testers' panel.</summary>
public enum CheatGroup
{
    Purse,
    Stage,
    People,
    Game,
}
