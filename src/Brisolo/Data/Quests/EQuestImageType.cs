namespace Vantrel.Statics;

/// <summary>What the picture of a quest shows.</summary>
public enum EQuestImageType
{
    Unknown,
    Burger,
    BurgerPackage,
    Coke,
    Potato,
    Table,
    Progress,
    Hotdog,
    PineappleJuice,
    Icecream,
    HawaiiPackage,
}
