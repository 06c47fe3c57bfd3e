namespace Brisolo;

/// <summary>A choice of places on the menu.</summary>
[Flags]
public enum EFoodTypeFlag
{
    None = 0,
    Type1 = 1,
    Type2 = 2,
    Type3 = 4,
    Type4 = 8,
    Type5 = 16,
    Type6 = 32,
}
