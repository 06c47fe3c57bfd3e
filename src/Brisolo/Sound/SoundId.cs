namespace Brisolo;

/// <summary>The short sounds of the game, by the names under which they are filed.</summary>
public enum SoundId
{
    BuildComplete,
    GetMoney,
    GaugeFill,
    GaugeMoneyFill,
    CarHorns,
    Trash,
    Upgrade,
    Roulette1,
    Roulette2,
    ButtonPress,
    PhoneRing,
}
