namespace Brisolo;

/// <summary>Gauges that show how long something in the restaurant still takes.</summary>
public enum ObjectGaugeType
{
    Trouble_Call,
    Trouble_Sleep,
    Restroom,
    SelfDrink,
    Parking,
    Enforcement,
    Total,
}
