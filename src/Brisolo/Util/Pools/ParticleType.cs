namespace Brisolo;

/// <summary>Effects that appear in the restaurant for a moment.</summary>
public enum ParticleType
{
    DollorExplosion,
    ConfettiRain,
    BuildEffect,
    SellEffect,
    DeathEffect,
    CoinEffect,
    UpgradeEffect,
    CarSmokeEffect,
    SmileEffect,
    AngryEffect,
    SleepEffect,
    FootEffect1,
    FootEffect2,
    EatFireEffect,
    DollerEffect,
    ShineEffect,
    Touch,
    StaffUpgradeEffect,
    Total,
}
