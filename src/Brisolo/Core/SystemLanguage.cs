namespace Brisolo;

/// <summary>The languages that the game tells apart. The numbers are stored in the preferences.</summary>
public enum SystemLanguage
{
    English = 10,
    Japanese = 22,
    Korean = 23,
    Russian = 30,
    ChineseTraditional = 41,
    Unknown = 43,
}
