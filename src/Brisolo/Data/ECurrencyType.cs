namespace Vantrel.Statics;

/// <summary>What things are paid with and rewards are made of.</summary>
public enum ECurrencyType
{
    Unknown,
    Money,
    Jewel,
    Ticket,
    Money_Event,
    AD,
    StarLevel,
    InApp,
    Token,
}
