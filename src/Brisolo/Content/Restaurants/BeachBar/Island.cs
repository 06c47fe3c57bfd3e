/*
 * Builds the surroundings of the beach bar, in the same coordinates as the floor plan in BeachBar.
 * LayOut hands Build to the lot, and Build draws lagoon and bridge, then sets out palms,
 * undergrowth, beach things and whatever swims. Ground is made of thin layers whose heights decide
 * what covers what, from Water at -0.3 up to the lawn at -0.02. The circles in Land shape the
 * coast, so things meant for dry ground must stay inside them and floating things outside.
 */
namespace Brisolo.Content;

/// <summary>What lies around the beach bar: sand in a lagoon, a bridge that carries the street, a jungle, and a small volcano that smokes.</summary>
static class Island
{
    internal static readonly Color Hibiscus = "#FF5E8A";
    /// <summary>
    /// Shores reads this colour while the class is being set up, and static fields are filled in
    /// the order they are written, so Sand must stay above Shores.
    /// </summary>
    internal static readonly Color Sand = "#F7E3B0";
    internal static readonly Color Ocean = "#1FB4CF";

    const float Water = -0.3f;              // metres below the sand
    const float Far = 110;
    /// <summary>
    /// Must equal the z at which BeachBar.LayOut places the street.
    /// </summary>
    const float Bridge = -7;                // z at which the street begins

    static readonly Color Lawn = "#7CCB62";

    /// <summary>The land is what these circles cover.</summary>
    static readonly (float X, float Z, float Radius)[] Land =
    [
        (6, 7, 10), (14, 11, 9), (14, 2.4f, 4.2f), (2, -3.5f, 7), (8, -4, 5), (-1, 4, 4.6f), (-0.5f, 11, 5.4f),
        (0, 20, 7), (9, 29, 14), (-2, 37, 10), (20, 21, 8.5f), (22, 8.5f, 6.2f), (23.5f, 14, 4.6f),
        (24.6f, -2.6f, 2.8f), (-11, 9, 2.2f), (35, 9, 2), (9, -22, 3), (12.4f, -21.4f, 2), (-12, -2, 1.1f), (33, -25, 3),
    ];

    /// <summary>From the deep to the dry: how far beyond the land each colour reaches, and how high it lies.</summary>
    static readonly (float Reach, Color Color, float Height)[] Shores =
    [
        (6.5f, "#2CC7D6", Water + 0.01f), (3.6f, "#4FDBDA", Water + 0.02f), (2, "#8DEBDB", Water + 0.03f), (0.95f, "#F4FFFA", Water + 0.05f),
        (0.7f, "#E6CB92", Water + 0.1f), (0, Sand, -0.03f),
    ];

    /// <summary>
    /// Leaning is the turn in degrees that points the palm's forward bend. Several palms stand on
    /// islets of their own, such as (35, 9), and need the matching circle in Land.
    /// </summary>
    static readonly (float X, float Z, float Leaning)[] Palms =
    [
        (-4.9f, -3, 250), (-5, 13.5f, 280), (-5.6f, 18, 300), (18.6f, 3, 150),
        (27.2f, 10.5f, 100), (26.8f, 14.6f, 60), (22.6f, 16.2f, 30), (-11, 9.4f, 290), (35, 9, 80),
        (7.8f, -22.4f, 230), (10, -23.4f, 160), (12.8f, -21.8f, 100), (33, -25.5f, 120), (2, 20, 320),
        (6.5f, 19.8f, 20), (11, 20.4f, 330), (15.5f, 19.8f, 50), (20, 20.4f, 10), (24.5f, 20, 80),
    ];

    internal static void Build(Scenery put)
    {
        put.Draw("Lagoon", DrawLagoon, isFlat: true);
        put.Draw("Bridge", DrawBridge);
        // Sizes run 0.9, 1, 1.1 and over again. The foot is set at -0.05, just under the sand at
        // -0.03, so that no gap shows.
        foreach ((int i, (float x, float z, float leaning)) in Palms.Index())
            put.Bob(Jungle.Palm, new Vector3(x, -0.05f, z), leaning, size: 0.9f + (0.1f * (i % 3)), swing: 0.025f);
        GrowJungle(put);
        FurnishBeach(put);
        FillLagoon(put);
    }

    static void GrowJungle(Scenery put)
    {
        Prop[] undergrowth = [Jungle.Fern, Jungle.Blossoms, Jungle.Fern, Jungle.Boulder, Jungle.Blossoms];
        // Starts at z = 18.8, behind the hall, whose back wall is at 17.
        put.Strew(undergrowth, new(1.5f, 18.8f, 26, 24), count: 44);
        put.Strew([Jungle.Palm, Jungle.Fern, Jungle.Blossoms], new(3, 24, 20, 36), count: 36);
        // A narrow strip on the far side of the drive-through's way out, which runs to (-2.2, 40);
        // planting nearer to that x would put ferns in the lane.
        put.Strew(undergrowth, new(-6.6f, 19, -5.6f, 38), count: 10);
        // The volcano's foot has a radius of 2.7 and just fits its land circle of 2.8. The smoke
        // hangs over the same point, above the rim at 3.
        put.Model(Jungle.Volcano, 24.6f, -2.6f, 225);
        put.Bob(Jungle.Smoke, new Vector3(24.6f, 3.7f, -2.6f), 45, swing: 0.16f);
        put.Model(Jungle.Blossoms, 10.4f, -1.3f, blocks: 0.8f);
        put.Model(Jungle.Fern, 12.6f, -1.2f, 40, size: 0.7f);
        put.Model(Jungle.Blossoms, 17.3f, 1.7f, 80, size: 0.8f);
        put.Model(Jungle.Boulder, -12, -2);
    }

    static void FurnishBeach(Scenery put)
    {
        // One torch 2 to each side of the entrance, which LayOut puts at x = 7.
        put.Row(BeachThings.Torch, (5, -2.6f), (9, -2.6f), 2, blocks: 0.3f);
        put.Model(BeachThings.Surfboards, 2.8f, -1, Looking.DownRight, blocks: 1);
        put.Model(BeachThings.Totem, 10.2f, -5.6f, 170, blocks: 0.8f);
        put.Model(BeachThings.SandCastle, 3.6f, -4.2f, 20, blocks: 1.1f);
        put.Model(BeachThings.Ball, 9.8f, -3.3f);
        put.Model(BeachThings.Sunshade, 23.6f, 14.2f);
        put.Row(BeachThings.Lounger, (24.9f, 13.9f), (25, 15.4f), 2, Looking.UpRight);
        put.Model(BeachThings.Chest, -10.4f, 8, 215);
        // This totem, the blossoms and the pineapples below it stand inside the hall's outline, so
        // they have to keep clear of its tables and doors.
        put.Model(BeachThings.Totem, 19.8f, 5.2f, 225, size: 0.8f, blocks: 0.7f);
        put.Model(Jungle.Blossoms, 15.6f, 0.8f, size: 0.7f, blocks: 0.7f);
        put.Model(BeachThings.Pineapples, 12.6f, 0.7f, blocks: 1);
        // The last point repeats the first, so the path closes; it turns back at 4.8, short of the
        // torch at x = 5.
        put.Wander(SeaLife.Crab, [new(1.5f, 0, -2.6f), new(4.8f, 0, -2.4f), new(1.5f, 0, -2.6f)], speed: 0.5f, start: 0);
    }

    static void FillLagoon(Scenery put)
    {
        put.Bob(SeaLife.Canoe, new Vector3(16.4f, Water, -4.9f), 80);
        put.Bob(SeaLife.Canoe, new Vector3(-8.2f, Water, 2.6f), 10);
        put.Bob(SeaLife.Flamingo, new Vector3(20.2f, Water, 0.4f), 200);
        put.Bob(SeaLife.Flamingo, new Vector3(30.4f, Water, 6), 250);
        put.Bob(SeaLife.Canoe, new Vector3(2.4f, Water, -17.4f), 100);
        put.Bob(SeaLife.Flamingo, new Vector3(13.6f, Water, -16.6f), 230);
        put.Circle(SeaLife.Turtle, new Vector3(7.6f, Water, -16.9f), radius: 1, speed: 0.4f);
        put.Circle(SeaLife.Turtle, new Vector3(-11, Water, 9), radius: 3.4f, speed: 0.5f, start: 14);
        put.Circle(SeaLife.Turtle, new Vector3(19.2f, Water, -2.4f), radius: 1.3f, speed: 0.5f, start: 6);
        // Three dolphins share each path, and the different starts keep them apart. The first ring
        // runs around the islet at (35, 9), well outside its radius of 2.
        for (int i = 0; i < 3; i++)
        {
            put.Wander(SeaLife.Dolphin, Leaps(35, 9, radius: 4.6f), speed: 3, start: 4.5f * i);
            put.Wander(SeaLife.Dolphin, Leaps(-17.5f, 1, radius: 5), speed: 3, start: 5 * i);
        }
    }

    /// <summary>A circle that rises out of the water and dives again, four times in a round.</summary>
    static Vector3[] Leaps(float x, float z, float radius)
    {
        // One step more than Steps brings the last point back onto the first. A leap takes 12
        // steps: step 3 is the top, at -0.3 + 1.1 = 0.8, and step 9 the bottom, at -1.4.
        const int Steps = 48;
        const float Height = 1.1f;
        return [.. Enumerable.Range(0, Steps + 1).Select(static step => MathF.Tau * step / Steps)
            .Select(angle => new Vector3(x + (radius * MathF.Cos(angle)), Water + (Height * MathF.Sin(4 * angle)), z + (radius * MathF.Sin(angle))))];
    }

    static void DrawLagoon(Shape shape)
    {
        const int Glints = 700;
        const float Thin = 0.005f;
        shape.Paint(Ocean).Area(-Far, -Far, Far, Far, Water);
        // Each colour lies higher than the one before, from -0.29 up to the sand at -0.03. Where
        // circles overlap, the sand of one therefore hides the shallows of another, and they join
        // into one coast.
        foreach ((float reach, Color color, float height) in Shores)
        {
            // Land circles with a radius under 4 get narrower shores: at radius 2 a reach of 6.5
            // shrinks to 3.25, while at radius 10 it stays whole. The prism starts Thin lower, so
            // its top lies at the stated height.
            foreach ((float x, float z, float radius) in Land)
                shape.Paint(color).Prism(new(x, height - Thin, z), Thin, 0, Outline.Circle(radius + (reach * Math.Min(1, radius / 4)), steps: 48));
        }

        // The lawn ends at -0.02, a hair above the sand, and both circles stay within the land.
        shape.Paint(Lawn).Prism(new(9, -0.025f, 29), Thin, 0, Outline.Circle(11.5f, steps: 48))
            .Prism(new(20, -0.025f, 22.5f), Thin, 0, Outline.Circle(5.5f, steps: 48));
        shape.Paint("#D5FBF6");
        // Glints are spread over land and sea alike. At -0.26 they lie above the three water
        // colours but below foam and sand, which hide those that fall on the shore.
        foreach ((int i, (float x, float z)) in new WalkArea(-40, -45, 60, 50).Spread(Glints).Index())
            shape.At(new(x, Water + 0.04f, z), 45, glint => glint.Sheet(default, 0.35f + (0.2f * (i % 3)), 0.07f));
    }

    /// <summary>The deck under the street, and the posts along both its edges.</summary>
    static void DrawBridge(Shape shape)
    {
        const float Apart = 2.4f;
        const float Yonder = Bridge + Street.NarrowEdge;
        // The deck reaches from the water up to -0.03, level with the sand, and 0.1 past the
        // street on both sides. Its depth is Bridge minus Yonder, so NarrowEdge has to be
        // negative.
        shape.Paint(Palette.DarkWood).Box(new(12, Water, (Bridge + Yonder) / 2), new(114, -Water - 0.03f, Bridge - Yonder + 0.2f), 0);
        for (float x = -44; x < 68; x += Apart)
        {
            Post(x, Yonder - 0.1f);
            // No posts on the near side between -6 and 12, where the beach in front of the bar
            // meets the street.
            if (x is < -6 or > 12)
                Post(x, Bridge + 0.15f);
        }

        void Post(float x, float z) => shape
            .Paint(Palette.DarkWood).Cylinder(new(x, Water, z), 0.14f, 0.58f, 0).Paint(Bamboo.Thatch).Cylinder(new(x, 0.08f, z), 0.16f, 0.1f, 0);
    }
}
