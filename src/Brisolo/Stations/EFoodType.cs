namespace Brisolo;

/// <summary>
/// The places on a restaurant's menu: three for each zone. Stocks, carried stacks and orders go by them. What is
/// cooked for a place depends on the restaurant.
/// </summary>
public enum EFoodType
{
    None = -1,
    Type1,
    Type2,
    Type3,
    Type4,
    Type5,
    Type6,
    Total,
}
