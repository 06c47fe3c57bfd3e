namespace Vantrel.Liftdeck.Ads;

/// <summary>The places in the game that ask for a video. Counters are stored under their names.</summary>
public enum EPlacement
{
    best_upgrade = 16,
    open_table = 22,
    starlv_x2 = 30,
}
