namespace Brisolo.Content;

/// <summary>The garden before the door, and the land that opens later.</summary>
public static partial class FirstRestaurant
{
    static readonly Color PathColor = "#E6D6BA";

    static readonly Prop Monument = new(static shape => shape
        .Paint(Palette.Leaf).Cylinder(default, 0.9f, 0.14f, 0.05f)
        .Around(12, bed => bed.Paint(Palette.Coral).Bead(new(0, 0.18f, 0.76f), new(0.2f, 0.16f, 0.2f)))
        .Paint(Palette.White).Cylinder(default, 0.6f, 0.26f).Cylinder(default, 0.48f, 0.5f)
        .At(new(0, 0.5f, 0), top => top.Scale(new Vector3(2), cup => cup.Add(Models.Get("Trophy")!))));

    static void BuildGarden(Scenery put)
    {
        put.Draw("Lawn", shape => shape.Mown(put.Theme.Lawn, GardenEdge, -2.6f, -0.3f, 31), isFlat: true);
        put.Draw("Path", shape => shape.Slabs(PathColor, 1.02f, GardenEdge, 1.1f, 0, 4.1f), isFlat: true);
        put.Model("DoorFrame", -0.1f, 2.6f, ToStreet);

        // No pots beside the gate: its leaves swing both ways.
        put.Model("BurgerSign", -8, -2, 200, blocks: 0.6f);
        put.Model("Bench", -1.7f, 5.6f, ToLane, blocks: 0.8f);
        put.Model("FlowerPatch", -5.2f, 5.2f);
        put.Model("FlowerPatch", -5.4f, 0.5f, 40, 0.8f);
        put.Model("MenuStand", -6.6f, 4.8f, 250, blocks: 0.6f);
        put.Model("Cat", -0.1f, 6.6f, 250, rise: 0.42f);
        put.Row("Hedge", (-6.1f, -2.25f), (-4, -2.25f), 2);
        put.Model("FlowerBed", -1.6f, -2.2f);
        put.Row("Tuft", (-6.8f, 6.1f), (-1, 5.8f), 4);
        put.Row("Tuft", (-4.2f, 0.6f), (-2.4f, 0.8f), 2);

        // The queues of these two will cross the lawn.
        put.Draw("SteppingStones", shape => shape
            .SteppingStones(PathColor, GardenEdge, -2.8f, Layout.Station("Kiosk").Queue[^1].Z)
            .SteppingStones(PathColor, GardenEdge, -2.8f, Layout.Station("Kiosk").SecondQueue[^1].Z)
            .SteppingStones(PathColor, GardenEdge, -2.8f, Layout.Station("TakeOutTable").Z), isFlat: true);
    }

    static void BuildStructures(Scenery put) => put.Model(Monument, 5, -1.3f, 225);

    /// <summary>
    /// A plot for sale: wild grass, a sign, and a fence towards the street and the door. Plots open in a row, so
    /// the next plot's fence closes the far side.
    /// </summary>
    static void BuildClosedPlot(Scenery put, Place plot)
    {
        (float fromX, float toX) = (plot.X - (plot.Depth / 2), plot.X + (plot.Depth / 2));
        (float fromZ, float toZ) = (plot.Z - (plot.Width / 2), plot.Z + (plot.Width / 2));
        put.Close(fromX, fromZ, toX, toZ);
        put.Draw("WildGrass", shape => shape.Paint(put.Theme.Lawn.Shade(0.86f)).Area(fromX, fromZ, toX, toZ, -0.008f), isFlat: true);
        put.Fence((fromX, fromZ), (fromX, toZ));
        put.Fence((fromX, fromZ), (toX, fromZ));
        put.Model("ForSale", fromX + 0.7f, plot.Z, ToStreet);
    }

    static void BuildClosedPlot1(Scenery put)
    {
        BuildClosedPlot(put, Layout.Station("Plot1").Floor);
        put.Model("Tree3", -2, 13.3f, 30, 0.9f);
        put.Model("Bush1", -4.6f, 13.6f, 80);
        put.Model("Rock", -2.2f, 10.6f, 20);
        put.Model("Bush2", -5, 10.4f);
        put.Row("Tuft", (-5.4f, 12.7f), (-1.6f, 11.2f), 4);
    }

    static void BuildClosedPlot2(Scenery put)
    {
        BuildClosedPlot(put, Layout.Station("Plot2").Floor);
        put.Model("Tree1", -2.2f, 19, 200, 0.95f);
        put.Model("Bush1", -4.9f, 16.8f, 10);
        put.Model("Planks", -4.2f, 19.8f, 70);
        put.Row("Tuft", (-5.6f, 18.8f), (-1.8f, 16.6f), 4);
    }

    static void BuildClosedPlot3(Scenery put)
    {
        BuildClosedPlot(put, Layout.Station("Plot3").Floor);
        put.Model("Tree4", -2, 24, 50);
        put.Model("Tree1", -2.6f, 28.8f, 120);
        put.Model("Rock", -5, 24.4f, 60);
        put.Model("Bush2", -4.4f, 29.6f);
        put.Row("Tuft", (-5.6f, 28.4f), (-2, 26.2f), 4);
    }

    /// <summary>A terrace under parasols, where guests will draw their own drinks.</summary>
    static void BuildOpenPlot1(Scenery put)
    {
        put.Draw("Deck", shape => shape.Planks(Palette.LightWood, GardenEdge, 8.8f, -0.3f, 15), isFlat: true);
        put.Model("RoundRug", -4.3f, 11.7f);
        put.Model("Bunting", -0.6f, 12.2f, ToStreet);
        put.Model("Parasol", -6.8f, 9.9f, blocks: 0.4f);
        put.Model("LemonTree", -1.1f, 9.7f, blocks: 0.5f);
    }

    /// <summary>A quiet yard with a duck pond, where guests will wait for the rest room.</summary>
    static void BuildOpenPlot2(Scenery put)
    {
        put.Draw("Yard", shape => shape.Slabs("#CFE6E4", 1, GardenEdge, 15, -0.3f, 21)
            .Carpet(Palette.Teal, (-7, 17.4f, -3.9f, 18.6f)), isFlat: true);
        put.Row("Hedge", (0.1f, 16.4f), (0.1f, 20), 3, facing: 90);
        put.Model("DuckPond", -6.3f, 16.2f, blocks: 1.6f);
        put.Model("Duck", -6.85f, 15.95f, 160, rise: 0.18f);
        put.Model("Duck", -6.4f, 15.6f, 110, 0.65f, rise: 0.2f);
        put.Model("Bench", -7, 20.7f, ToLane, blocks: 0.8f);
        put.Model("Pigeon", -6.65f, 20.7f, 230, rise: 0.46f);
        put.Model("Pot3", -3.1f, 20.7f, blocks: 0.4f);
        put.Model("FlowerBed", -6.85f, 19.5f, ToStreet, 0.7f);

        // On the terrace next to it, where until now its price lay.
        put.Model("DeckChair", -6.5f, 13.6f, 230, blocks: 0.7f);
        put.Model("DeckChair", -6.6f, 12, 215, blocks: 0.7f);
        put.Model("Ball", -6.3f, 14.5f);
    }

    /// <summary>A forecourt with a way in and a way out. The spaces come with the car park.</summary>
    static void BuildOpenPlot3(Scenery put)
    {
        put.Draw("Asphalt", shape => shape.Paint(Palette.Asphalt.Shade(1.15f)).Area(GardenEdge, 21, 0, 31, -0.005f)
            .Area(Kerb, 22.2f, GardenEdge, 24.6f, 0.004f).Area(Kerb, 28.5f, GardenEdge, 30.9f, 0.004f), isFlat: true);
        put.Draw("Kerbs", shape => shape.Paint("#EFEAE0").Kerb((-0.1f, 21), (-0.1f, 31.1f)).Kerb((GardenEdge, 31.1f), (-0.1f, 31.1f)));
        put.Row("Hedge", (0.5f, 22.2f), (0.5f, 30), 4, facing: 90);
        put.Model("ParkingSign", -7.1f, 25.1f, 240, blocks: 0.2f);
        put.Model("Scooter", -6.5f, 21.6f, 80, blocks: 0.8f);
        put.Model("Lamp", 0.1f, 27.6f, ToStreet);
        put.Row("Bollard", (-7.1f, 27.5f), (-7.1f, 28.2f), 2, blocks: 0.2f);
    }
}
