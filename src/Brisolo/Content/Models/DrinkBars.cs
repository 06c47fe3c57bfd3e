/*
 * Registers the bar, a standing table, a cup and one drink for each tank. The bar is drawn with
 * its tanks but without drinks; code that fills it takes the model's name from DrinkOf and its
 * position from PlaceOf. A tank's number, from 0, ties together name, place and flavour, so the
 * fruit on the lid has the colour of the drink.
 */
namespace Brisolo.Content;

/// <summary>The drink bar. The drinks in its tanks and the cups beside them are things of their own, so that they can run out.</summary>
static class DrinkBars
{
    /// <summary>
    /// Flavours needs a colour for every tank: a higher count without a further colour would index
    /// past the end of the array.
    /// </summary>
    internal const int Tanks = 3;
    internal const float TankFoot = 0.16f;      // metres

    const float Top = 0.86f;
    const float TankRadius = 0.28f;
    const float TankHeight = 0.6f;

    static readonly Color[] Flavours = [Palette.Red, Palette.Orange, "#8BD146"];

    internal static void Define()
    {
        ThemedModels.Add("DrinkBar", Bar);
        ThemedModels.Add("StandingTable", (shape, theme) => shape
            .Paint(theme.Trim).Cylinder(default, 0.3f, 0.06f).Cylinder(default, 0.055f, 0.95f, 0)
            .Paint(theme.Main).Cylinder(new(0, 0.92f, 0), 0.46f, 0.08f).Paint(theme.Trim).Cylinder(new(0, 0.97f, 0), 0.4f, 0.05f, 0.02f)
            .At(new(0.16f, 1.02f, 0.12f), BarCup).At(new(-0.18f, 1.02f, -0.08f), 70, BarCup));
        Models.Add("BarCup", BarCup);
        for (int tank = 0; tank < Tanks; tank++)
            AddDrink(tank);
    }

    internal static string DrinkOf(int tank) => $"BarDrink{tank + 1}";

    /// <summary>The middle of a tank's bottom.</summary>
    internal static Vector3 PlaceOf(int tank) => new(0.12f + (1.25f * (tank - 1)), Top + TankFoot, -0.1f);

    /// <summary>
    /// The drink is 0.012 wider than the tank, so it lies around the wall instead of sharing its
    /// surface, and ends 0.06 below the rim. As a parameter, tank is a separate variable for each
    /// lambda, which the loop's own counter would not be.
    /// </summary>
    static void AddDrink(int tank) =>
        Models.Add(DrinkOf(tank), shape => shape.Paint(Flavours[tank]).Cylinder(default, TankRadius + 0.012f, TankHeight - 0.06f, 0.01f));

    static void BarCup(Shape shape) => shape
        .Paint(Palette.White).Cone(default, 0.07f, 0.1f, 0.24f, 0.01f)
        .Paint(Palette.Coral).Cone(new(0, 0.08f, 0), 0.085f, 0.096f, 0.09f, 0)
        .Capsule(new(0, 0.2f, 0), new(0.04f, 0.36f, 0), 0.014f);

    /// <summary>
    /// The worktop ends exactly at Top, where the tanks are placed.
    /// </summary>
    static void Striped(Shape shape, Theme theme) => shape
        .Paint(theme.Accent.Shade(0.86f), theme.Accent, 0, 0.8f).Box(default, new(3.8f, Top - 0.06f, 0.9f), 0.06f)
        .Paint(theme.Trim).Row(8, new(0.46f, 0, 0), stripe => stripe.Box(new(0, 0.06f, 0.43f), new(0.22f, 0.68f, 0.06f), 0.02f))
        .Paint(Palette.Cream).Box(new(0, Top - 0.08f, 0), new(3.96f, 0.08f, 1.04f), 0.035f);

    static void Bar(Shape shape, Theme theme)
    {
        // Or gives back a drawing method, which is called at once with shape and theme. Both
        // choices are built to the height Top, so that the tanks fit on either.
        HouseStyle.Or(Striped, static (own, style) => style.Cabinet(own, new(3.86f, Top, 0.96f), isFine: true))(shape, theme);
        for (int tank = 0; tank < Tanks; tank++)
        {
            Color flavour = Flavours[tank];
            shape.At(PlaceOf(tank), place => Tank(place, flavour));
        }
    }

    /// <summary>The fruit on the lid tells what belongs in it, also when it is empty.</summary>
    static void Tank(Shape shape, Color flavour) => shape
        .Paint(Palette.Steel).Cone(new(0, -TankFoot, 0), TankRadius + 0.05f, TankRadius + 0.02f, TankFoot, 0.02f)
        .Paint("#DFF3FB").Cylinder(default, TankRadius, TankHeight, 0.02f)
        .Paint(Palette.White).Dome(new(0, TankHeight, 0), TankRadius + 0.02f, 0.1f)
        .Paint(Palette.Iron).Tube(0.035f, 0.05f, new(0, 0.12f, TankRadius), new(0, 0.12f, 0.43f), new(0, 0.02f, 0.43f))
        .Paint(flavour).Ball(new(0, TankHeight + 0.2f, 0), 0.14f)
        .Paint(Palette.DarkLeaf).Bead(new(0.06f, TankHeight + 0.35f, 0), new(0.18f, 0.06f, 0.1f));
}
