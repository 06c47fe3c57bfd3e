namespace Vantrel.Statics;

/// <summary>What may stand on a menu. Which item a burger is depends on the restaurant.</summary>
public enum EFoodType
{
    None,
    Burger,
    Coke,
    Potato,
    Hotdog,
    Icecream,
    Chicken,
    PineappleJuice,
    Shake,
    Coffee1,
    Frosty,
    AnimalFry,
    Coffee2,
    CarrotCake,
    Coffee3,
    Icecream2,
    Coffee4,

    // Named, but cooked nowhere yet.
    CheeseBurger,
    CheeseFry,
    Whopper,
    Sprite,
    NugetKing,
}
