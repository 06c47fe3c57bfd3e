namespace Vantrel.Liftdeck.Analytics;

/// <summary>What was offered. The names are part of the keys under which offers are counted.</summary>
public enum EOfferId
{
    None,
    Money_Floor,
    Speed_Floor,
    Capacity_Floor,
    Cleaner,
}
