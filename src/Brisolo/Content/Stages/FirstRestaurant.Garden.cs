/*
 * Places the garden's scenery and the three plots that are still closed. Each closed plot first
 * goes through BuildClosedPlot, which derives fence, grass and sign from the plot's place, and
 * then gets its own plants. Garden things and those plants have fixed stage coordinates.
 */
namespace Brisolo.Content;

/// <summary>The garden before the door, and the land that opens later.</summary>
public static partial class FirstRestaurant
{
    const float GardenEnd = 8.7f;

    static void BuildGarden(Scenery put)
    {
        put.Draw("Lawn", shape => shape.Mown(put.Theme.Lawn, GardenEdge, -2.6f, -0.3f, 31), isFlat: true);
        put.Draw("Path", shape => shape.Slabs("#F6E9D2", 1.02f, GardenEdge, 1.1f, 0, 4.1f), isFlat: true);
        put.Model("DoorFrame", -0.1f, 2.6f, ToStreet);

        put.Row("Pot3", (-0.75f, 0.5f), (-0.75f, 4.7f), 2, blocks: 0.5f);
        put.Model("BurgerSign", -6.5f, 5, 200, blocks: 0.6f);
        put.Model("Bench", -3.4f, 5.1f, ToLane, blocks: 0.8f);
        put.Model("Bush2", -2.1f, 5.4f, blocks: 0.6f);
        put.Model("FlowerPatch", -4.8f, 5.3f);
        put.Model("FlowerPatch", -5.4f, 0.5f, 40, 0.8f);
        put.Model("MenuStand", -6.6f, 0.6f, 250, blocks: 0.6f);
        put.Model("Cat", -0.1f, 6.6f, 250);
        put.Row("Hedge", (-6.1f, -2.3f), (-1.3f, -2.3f), 3);
        put.Row("Tuft", (-6.8f, 6.4f), (-1, 8.2f), 5);
        put.Row("Tuft", (-5.6f, -1.4f), (-2, 0.2f), 3);
    }

    /// <summary>Land that nobody looks after yet: a fence, wild green, and a sign that it can be had.</summary>
    static void BuildClosedPlot(Scenery put, Place plot)
    {
        // Depth runs along X and Width along Z, because the plots lie turned to the stage's axes.
        // A plot at X = -4 with a depth of 5 would reach from -6.5 to -1.5.
        float fromX = plot.X - (plot.Depth / 2);
        float toX = plot.X + (plot.Depth / 2);
        float fromZ = plot.Z - (plot.Width / 2);
        float toZ = plot.Z + (plot.Width / 2);
        // The closed area is 0.2 larger than the fence on each side, so it covers the fence line
        // too.
        put.Close(fromX - 0.2f, fromZ - 0.2f, toX + 0.2f, toZ + 0.2f);
        // The grass lies 0.008 below zero height, which keeps it from sharing a plane with ground
        // drawn at zero.
        put.Draw("WildGrass", shape => shape.Paint(put.Theme.Lawn.Shade(0.86f)).Area(fromX, fromZ, toX, toZ, -0.008f), isFlat: true);
        put.Fence((fromX, fromZ), (fromX, toZ));
        put.Fence((fromX, fromZ), (toX, fromZ));
        put.Fence((fromX, toZ), (toX, toZ));
        put.Fence((toX, fromZ), (toX, toZ));
        // The sign stands 0.7 inside the fence on the low X side, halfway along Z.
        put.Model("ForSale", fromX + 0.7f, plot.Z, ToStreet);
    }

    static void BuildClosedPlot1(Scenery put)
    {
        // Only the fence, grass and sign follow the plot's entry in Places. The plants below do
        // not, so moving the plot means moving them as well.
        BuildClosedPlot(put, Places["Plot1"]);
        put.Model("Tree3", -2, 13.3f, 30, 0.9f);
        put.Model("Bush1", -4.6f, 13.6f, 80);
        put.Model("Rock", -2.2f, 10.6f, 20);
        put.Model("Bush2", -5, 10.4f);
        put.Row("Tuft", (-5.4f, 12.7f), (-1.6f, 11.2f), 4);
    }

    static void BuildClosedPlot2(Scenery put)
    {
        // As with the first plot, the plants below must be moved by hand if this entry changes.
        BuildClosedPlot(put, Places["Plot2"]);
        put.Model("Tree1", -2.2f, 19, 200, 0.95f);
        put.Model("Bush1", -4.9f, 16.8f, 10);
        put.Model("Planks", -4.2f, 19.8f, 70);
        put.Row("Tuft", (-5.6f, 18.8f), (-1.8f, 16.6f), 4);
    }

    static void BuildClosedPlot3(Scenery put)
    {
        // The coordinates below are again the stage's own and must stay within this plot's bounds.
        BuildClosedPlot(put, Places["Plot3"]);
        put.Model("Tree4", -2, 24, 50);
        put.Model("Tree1", -2.6f, 28.8f, 120);
        put.Model("Rock", -5, 24.4f, 60);
        put.Model("Bush2", -4.4f, 29.6f);
        put.Row("Tuft", (-5.6f, 28.4f), (-2, 26.2f), 4);
    }
}
