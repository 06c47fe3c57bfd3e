namespace Vantrel.Statics;

/// <summary>What something is paid with.</summary>
public enum ECostType
{
    Unknown,
    Free,
    AD,
    Money,
    Jewel,
    InApp,
    Token,
}
