/*
 * Furnishes the land around the house and street with scenery out of the player's reach. BuildTown
 * lays the lawn first and then calls one method for each neighbourhood. These share no state and
 * depend on each other only through coordinates: many literals here repeat or clear an edge of the
 * road, lane or house, so moving such an edge means checking them. Flat ground is drawn in place,
 * while buildings and plants come from models by name or from the props in TownThings.
 */
namespace Brisolo.Content;

/// <summary>What the player sees but never reaches: the park over the road, the kitchen garden and the neighbours behind the house, the farm.</summary>
public static partial class FirstRestaurant
{
    static void BuildTown(Scenery put)
    {
        put.Draw("Ground", shape => shape.Lawn(put.Theme.Lawn, -110, -110, 120, 120), isFlat: true);
        BuildPark(put);
        BuildIsland(put);
        BuildCinema(put);
        BuildKitchenGarden(put);
        BuildNeighbours(put);
        BuildFarm(put);
    }

    /// <summary>Beyond the far pavement everything stays low next to the road, so that cars are never hidden.</summary>
    static void BuildPark(Scenery put)
    {
        // This hedge and the next leave z from −2 to 6 open for the park path, which starts at x =
        // −20.2, the outer edge of the far pavement.
        put.Row("Hedge", (-20.6f, RoadFrom), (-20.6f, -2), 28, facing: 90);
        put.Row("Hedge", (-20.6f, 6), (-20.6f, RoadTo), 31, facing: 90);
        put.Draw("ParkPath", shape => shape.Slabs("#E0CFAE", 1.2f, -60, 0.8f, -20.2f, 3.2f), isFlat: true);
        put.Row("FlowerBed", (-22.4f, 0.2f), (-31, 0.2f), 4);
        put.Row("Bench", (-24, 4.2f), (-30, 4.2f), 2, facing: ToLane);
        put.Model(TownThings.Playground, -26.4f, -4.4f, ToLane);
        put.Model("Picnic", -23.4f, 6.6f, 20);
        put.Draw("Pitch", DrawPitch, isFlat: true);
        // Both goals stand 0.2 inside the end lines, at the middle of the pitch's width. A goal's
        // net falls back towards −z, so this one needs no turn and the other is turned round to
        // face it.
        put.Model(TownThings.Goal, -31, 9.2f);
        put.Model(TownThings.Goal, -31, 28.8f, ToLane);
        put.Model("Ball", -29.6f, 16.4f);
        // Houses stand 8.6 apart in two runs. The break between z = −14 and 36 leaves room for
        // playground, path and pitch.
        foreach ((string house, float z) in new[]
        {
            ("House4", -14), ("House1", -22.6f), ("House3", -31.2f), ("House2", -39.8f), ("House1", -48.4f),
            ("House4", 36), ("House1", 44.6f), ("House3", 53.2f),
        })
        {
            put.Model(house, -27, z, 90);
            // Half of 8.6 back, so each tree stands midway between two houses. The angle grows
            // with z only to make the same model look different from tree to tree.
            put.Model("Tree1", -25, z - 4.3f, 10 * z);
        }

        put.Wood(-42, -56, -31, -9, count: 40);
        put.Wood(-42, 32, -31, 56, count: 20);
    }

    /// <summary>
    /// WalkArea serves only as a rectangle here; nobody walks on the pitch. The grass reaches 1
    /// metre past the lines on each side.
    /// </summary>
    static void DrawPitch(Shape shape)
    {
        const float Line = 0.12f;
        const float Height = 0.004f;
        WalkArea pitch = new(-38, 9, -24, 29);
        shape.Mown("#7CC95C", pitch.FromX - 1, pitch.FromZ - 1, pitch.ToX + 1, pitch.ToZ + 1).Paint(Palette.White);
        foreach (float z in new[] { pitch.FromZ, 19, pitch.ToZ })
            shape.Area(pitch.FromX, z - Line, pitch.ToX, z, Height);
        foreach (float x in new[] { pitch.FromX, pitch.ToX })
            shape.Area(x - Line, pitch.FromZ, x, pitch.ToZ, Height);
        // The ring's centre is sunk by 0.04, so only the top of its 0.06 thick tube shows, like a
        // painted line.
        shape.Ring(new(-31, -0.04f, 19), 2.6f, 0.06f);
    }

    /// <summary>The green between the street and the drive-through lane, with a filling station for all who pass.</summary>
    static void BuildIsland(Scenery put)
    {
        // The yard and two driveways. The driveways end at z = −6, 0.1 inside the lane's edge at
        // −6.1, and lie 0.008 above its asphalt, so that no lawn shows at the joint.
        put.Draw("Forecourt", shape => shape.Paint(Palette.Asphalt.Shade(1.15f))
            .Area(0.6f, -17.4f, 18.4f, -8.4f, -0.012f).Area(1.4f, -8.4f, 4.6f, -6, -0.012f).Area(14.4f, -8.4f, 17.6f, -6, -0.012f), isFlat: true);
        put.Model(TownThings.FillingStation, 9.4f, -13.2f);
        put.Model("Car3", 10.2f, -11.4f, 90);
        put.Model("Car5", 7.4f, -15.2f, ToStreet);
        put.Model("Shop1", 16.4f, -12.8f, ToStreet);
        // The two hedges stop short of the driveways, which take x from 1.4 to 4.6 and from 14.4
        // to 17.6.
        put.Row("Hedge", (-8, -7.2f), (-1, -7.2f), 4);
        put.Row("Hedge", (6.4f, -7.4f), (12.6f, -7.4f), 4);
        put.Row("FlowerBed", (-1.4f, -9.6f), (-1.4f, -15.4f), 3, facing: 90);
        put.Model(TownThings.SauceBottles, -4.4f, -9.8f, 225);
        put.Model("Tree1", -6.4f, -15, 140, 1.1f);
        put.Model("Bench", -6.9f, -9, 40);
        // Sand, water and glint have their tops at 0.03, 0.045 and 0.05: each must end above the
        // one below it or it would vanish.
        put.Draw("Pond", shape => shape
            .Paint("#E8DDC6").Prism(new(-2, -0.02f, -23), 0.05f, 0.02f, Outline.Rounded(11, 7, 3, 6))
            .Paint("#7FCDEB").Prism(new(-2, 0.02f, -23), 0.025f, 0.01f, Outline.Rounded(10.2f, 6.2f, 2.7f, 6))
            .Paint("#A9E3F5").Prism(new(-3, 0.042f, -22.6f), 0.008f, 0.002f, Outline.Rounded(3.8f, 1.6f, 0.7f, 4)));
        // The last corner repeats the first, so that the ducks swim a closed round. It keeps
        // inside the water, which spans x from −7.1 to 3.1 and z from −26.1 to −19.9.
        Vector3[] roundThePond = Along((-4.6f, -23), (-3.4f, -21.6f), (-0.6f, -21.4f), (0.9f, -22.8f), (-0.4f, -24.4f), (-3.6f, -24.5f), (-4.6f, -23));
        // The first duck is the big one, and the small ones follow 0.55 apart, at 2.45, 1.9 and
        // 1.35. Counting back from 3 keeps the starts above zero.
        for (int duck = 0; duck < 4; duck++)
            put.Wander("Duck", roundThePond, speed: 0.35f, start: 3 - (0.55f * duck), size: duck == 0 ? 1.1f : 0.65f);
        put.Model("Tree2", 5.6f, -23, 0, 1.1f);
        put.Model("Tree1", 15.4f, -22.4f, 50);
        put.Model("Tree4", 18.8f, -20, 30);
        put.Row("FlowerBed", (19, -1.4f), (23, -1.4f), 2);
    }

    /// <summary>Where the guests' cars come from.</summary>
    static void BuildCinema(Scenery put)
    {
        // The second strip joins the yard to the street between z = −56 and −52; the hedge and
        // bushes below leave that stretch open.
        put.Draw("CinemaYard", shape => shape.Paint(Palette.Asphalt.Shade(1.15f)).Area(-8, -58, 8, -40, -0.012f)
            .Area(Kerb, -56, -8, -52, -0.012f).Paint("#E9E6DF").Row(7, new(2.3f, 0, 0), bay => bay.Area(-0.05f, -51.6f, 0.05f, -47.8f, -0.006f)), isFlat: true);
        put.Model(TownThings.CinemaScreen, 0, -41.4f, ToLane);
        foreach ((int i, string car) in new[] { "Car1", "Car4", "Car2", "Car6", "Car3" }.Index())
            put.Model(car, -5.75f + (2.3f * i), -49.7f);
        put.Row("Hedge", (-8.6f, -29), (-8.6f, -50), 9, facing: 90);
        put.Row("Bush2", (-8.6f, -59), (-8.6f, RoadFrom), 2);
        put.Row("Tree1", (-4, -29.6f), (8, -30.4f), 4, facing: 40);
        put.Wood(9, -58, 20, -27, count: 22);
    }

    /// <summary>Behind the kitchen grows what its cook needs.</summary>
    static void BuildKitchenGarden(Scenery put)
    {
        put.Draw("KitchenPath", shape => shape.Slabs("#E0CFAE", 1, 8.6f, 15.4f, 9.8f, 21), isFlat: true);
        foreach ((int i, Prop bed) in new[] { TownThings.Lettuce, TownThings.Tomatoes, TownThings.Onions, TownThings.Lettuce }.Index())
        {
            // Rows at z = 16.7, 17.85, 19 and 20.15. A bed is 0.7 deep, so 0.45 stays free between
            // them.
            float z = 16.7f + (1.15f * i);
            put.Row(bed, (2, z), (6.3f, z), 2);
            // Beds are 4.2 long, so the left pair ends at x = 8.4 and the right one starts at 10,
            // clear of the path. The crops alternate here so that the first three rows differ from
            // left to right.
            put.Row(i % 2 == 0 ? TownThings.Tomatoes : TownThings.Lettuce, (12.1f, z), (16.4f, z), 2);
        }

        put.Model(TownThings.Scarecrow, 9.2f, 18.2f, 225);
        put.Model(TownThings.WaterTower, 20.6f, 18.9f, 20);
    }

    static void BuildNeighbours(Scenery put)
    {
        put.Draw("BackPath", shape => shape.Slabs("#E0CFAE", 1.4f, -0.2f, 22.4f, 70, 24.4f), isFlat: true);
        put.Model("House1", 6, 27.6f, ToLane);
        put.Model("House2", 12.6f, 28, ToLane);
        put.Model("Shop1", 19.2f, 27.6f, ToLane);
        put.Model("House3", 26, 27.6f, ToLane);
        put.Model("House4", 33, 28, ToLane);
        put.Model("Shop2", 40, 27.6f, ToLane);
        put.Model("House1", 47, 27.6f, ToLane);
        put.Model("Car3", 9.4f, 26.4f, ToLane);
        put.Model("Scooter", 22.4f, 25.4f, 150);
        put.Model("Car6", 29.5f, 26.6f, ToLane);
        put.Model("House2", 44, 16, ToStreet);
        put.Model("House3", 44, 8, ToStreet);
        foreach ((float x, float z, string tree) in new[]
        {
            (24.4f, 18.6f, "Tree2"), (28.6f, 19.2f, "Tree1"), (33, 18.4f, "Tree3"), (37.6f, 19, "Tree1"),
            (39.6f, 12, "Tree4"), (39.4f, 4, "Tree1"), (1.6f, 30, "Tree4"), (9.4f, 33, "Tree1"),
        })
        {
            // Angle and size come from x, so each tree looks different but the same at every
            // start. For x = 24.4 the angle is 182.8 and the size about 1.18. Sizes run from 0.95
            // to below 1.2; a negative x would make them smaller.
            put.Model(tree, x, z, (x * 37) % 360, 0.95f + (x * 7 % 3 / 12));
        }

        put.Row("Hedge", (-6, 31.7f), (-1.2f, 31.7f), 3);
        foreach ((int i, string house) in new[] { "House3", "House4", "Shop2" }.Index())
            put.Model(house, -3.4f, 38.4f + (7.4f * i), ToStreet);
        put.Wood(1, 34, 56, 56, count: 50);
        put.Row("Hedge", (1, 21.7f), (37, 21.7f), 15);
    }

    static void BuildFarm(Scenery put)
    {
        // The track and its branch overlap where they meet, which does not show, as they share one
        // paint and height.
        put.Draw("FarmTrack", shape => shape.Paint("#DDBB84").Area(25, -6.4f, 60, -3.8f, -0.012f).Area(38.6f, -30, 41, -3.8f, -0.012f), isFlat: true);
        put.Model(TownThings.Barn, 46.5f, -11, ToStreet);
        put.Model(TownThings.Silo, 45, -17);
        put.Model(TownThings.Silo, 48, -17.4f, size: 0.9f);
        // Nine rows, from z = −9 to −28.2. Three 4 metre pieces 4.1 apart end at x = 38.4, just
        // before the branch of the track at 38.6.
        for (float z = -9; z > -29; z -= 2.4f)
            put.Row(TownThings.Wheat, (28.2f, z), (36.4f, z), 3);
        // Four rows, at z = −1.8, −0.6, 0.6 and 1.8. The beds stand 4.4 apart and are 4.2 long, so
        // their ends do not touch.
        for (float z = -1.8f; z < 2; z += 1.2f)
            put.Row(TownThings.Lettuce, (39.6f, z), (52.8f, z), 4);
        put.Row("Bush2", (26.5f, -1.5f), (35, -1.5f), 5);
        put.Fence((26, -7.2f), (38, -7.2f));
        put.Model(TownThings.Scarecrow, 38, -8.4f, 225);
        put.Wood(26, -44, 56, -31, count: 20);
        put.Wood(52, 2, 60, 24, count: 10);
    }
}
