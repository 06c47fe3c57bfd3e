namespace Brisolo.Content;

/// <summary>What the player sees but never reaches: the park over the road, the neighbours behind the house.</summary>
public static partial class FirstRestaurant
{
    static void BuildTown(Scenery put)
    {
        put.Draw("Ground", shape => shape.Lawn(put.Theme.Lawn, -70, -60, 90, 90), isFlat: true);
        BuildPark(put);
        BuildIsland(put);
        BuildNeighbours(put);
    }

    /// <summary>Beyond the far pavement everything stays low next to the road, so that cars are never hidden.</summary>
    static void BuildPark(Scenery put)
    {
        put.Row("Hedge", (-20.6f, -24), (-20.6f, -2), 10, facing: 90);
        put.Row("Hedge", (-20.6f, 6), (-20.6f, 42), 16, facing: 90);
        put.Draw("ParkPath", shape => shape.Slabs("#E0CFAE", 1.2f, -40, 0.8f, -20.2f, 3.2f), isFlat: true);
        put.Row("FlowerBed", (-22.4f, 0.2f), (-31, 0.2f), 4);
        put.Row("Bench", (-24, 4.2f), (-30, 4.2f), 2, facing: ToLane);
        put.Model("Picnic", -23.4f, 10.4f, 20);
        put.Model("Ball", -22.6f, 12.4f);
        put.Wood(-38, -26, -24, -1.5f, count: 12);
        put.Wood(-38, 6.5f, -24.5f, 44, count: 20);
    }

    /// <summary>The green between the street and the drive-through lane.</summary>
    static void BuildIsland(Scenery put)
    {
        put.Draw("Pond", shape => shape
            .Paint("#E8DDC6").Prism(new(4, -0.02f, -15), 0.05f, 0.02f, Outline.Rounded(9, 6, 2.8f, 6))
            .Paint("#7FCDEB").Prism(new(4, 0.02f, -15), 0.025f, 0.01f, Outline.Rounded(8.2f, 5.2f, 2.5f, 6))
            .Paint("#A9E3F5").Prism(new(3, 0.042f, -14.6f), 0.008f, 0.002f, Outline.Rounded(3.4f, 1.4f, 0.6f, 4)));
        Vector3[] roundThePond = Along((1.4f, -15), (2.6f, -13.6f), (5.4f, -13.4f), (6.9f, -14.8f), (5.6f, -16.4f), (2.4f, -16.5f), (1.4f, -15));
        for (int duck = 0; duck < 4; duck++)
            put.Wander("Duck", roundThePond, speed: 0.35f, start: 3 - (0.55f * duck), size: duck == 0 ? 1.1f : 0.65f);
        put.Row("Hedge", (-8, -7.2f), (-2, -7.2f), 3);
        put.Row("Hedge", (9, -7.2f), (20, -7.2f), 6);
        put.Model("FlowerBed", 2.4f, -7.4f);
        put.Model("Tree3", -6.6f, -11.4f, 10);
        put.Model("Tree1", -7.5f, -17, 140, 1.1f);
        put.Model("Tree1", 11.6f, -12.2f, 50);
        put.Model("Tree2", 14.4f, -15, 0, 1.1f);
        put.Model("Tree2", 16.6f, -13.2f, 30, 0.9f);
        put.Model("Tree4", 18.8f, -18, 30);
        put.Model("Bench", -1.8f, -12.2f, 20);
        put.Row("FlowerBed", (19, -1.4f), (23, -1.4f), 2);
        put.Row("Bush2", (26.5f, -1.5f), (35, -1.5f), 5);
        put.Row("Tree1", (27, -8), (40, -8), 4, facing: 40);
    }

    static void BuildNeighbours(Scenery put)
    {
        put.Draw("BackPath", shape => shape.Slabs("#E0CFAE", 1.4f, -0.2f, 22.4f, 60, 24.4f), isFlat: true);
        put.Model("House1", 6, 27.6f, ToLane);
        put.Model("House2", 12.6f, 28, ToLane);
        put.Model("Shop1", 19.2f, 27.6f, ToLane);
        put.Model("House3", 26, 27.6f, ToLane);
        put.Model("House4", 33, 28, ToLane);
        put.Model("Shop2", 40, 27.6f, ToLane);
        put.Model("Car3", 9.4f, 26.4f, ToLane);
        put.Model("Scooter", 22.4f, 25.4f, 150);
        put.Model("Car6", 29.5f, 26.6f, ToLane);
        put.Model("House2", 44, 16, ToStreet);
        put.Model("House1", 44, 8, ToStreet);
        put.Model("House3", 44, 0, ToStreet);
        foreach ((float x, float z, string tree) in new[]
        {
            (2.2f, 18.6f, "Tree1"), (5.4f, 19.8f, "Tree3"), (9.4f, 18.4f, "Tree1"), (13.6f, 19.6f, "Tree4"), (17.6f, 18.6f, "Tree1"),
            (22, 19.4f, "Tree2"), (24, 18.2f, "Tree2"), (28.6f, 19.2f, "Tree1"), (33, 18.4f, "Tree3"), (37.6f, 19, "Tree1"),
            (39.6f, 12, "Tree4"), (39.4f, 4, "Tree1"), (1.6f, 30, "Tree4"), (9.4f, 33, "Tree1"),
        })
        {
            put.Model(tree, x, z, (x * 37) % 360, 0.95f + (x * 7 % 3 / 12));
        }

        put.Row("Hedge", (-6, 31.7f), (-1.2f, 31.7f), 3);
        put.Wood(-6, 34, 6, 46, count: 12);
        put.Row("Hedge", (3, 21.6f), (37, 21.6f), 14);
    }
}
