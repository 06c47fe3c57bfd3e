namespace Vantrel.Liftdeck.Analytics;

/// <summary>What was offered. The names are part of the keys under which offers are counted.</summary>
public enum EOfferId
{
    None,
    EventButton,
    Money_Floor,
    Speed_Floor,
    Capacity_Floor,
    Cleaner,
    Ads,
    Ads15,
    Ads30,
    STARTERPACK_TIMEDEAL,
    PremiumPro,
    PremiumPro10,
    PremiumPro20,
    VIP,
    Jewel25,
    Jewel20Off75,
    Jewel30Off350,
    Jewel40Off150,
    Jewel50Off330,
    Draw_Junior,
    Draw_Junior30,
    Draw_Senior,
    Draw_Senior30,
    Invite,
    Youtube,
    Tiktok,
    Instagram,
}
