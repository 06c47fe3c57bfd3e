/*
 * Builds the map's sea and land as two models and sets them in the world with circling sailboats.
 * Define registers the drawing methods; AddTo places the results by name, among them MapSailboat,
 * which MapVehicles registers. Islands goes through the restaurants by stage id and draws the
 * land, the stop and the way to the next one. Land stacks four layers on outlines from Coast, the
 * widest and lowest first.
 */
namespace Brisolo.Content;

/// <summary>What lies between the miniatures: the sea, the islands, the roads and the dotted ways of the plane.</summary>
static class MapSea
{
    internal const float Level = -0.45f;        // metres

    const int CoastSteps = 44;
    const int WaySteps = 24;
    const float Extent = 300;
    const float RoadWidth = 1.5f;
    const float CoastReach = 9;                 // from a restaurant: the plane's way is dotted only over the sea

    internal static readonly Color Water = "#46B4E6";

    static readonly Color Shallows = "#6FD2EE";
    static readonly Color Foam = "#D9F6FB";
    static readonly Color Sand = "#F6DFA8";

    static readonly (float X, float Z)[] Islets = [(-37, 9), (42, 2), (-35, 47), (33, 52), (0.5f, 30)];
    static readonly (float X, float Z, float Radius)[] Boats = [(-12, 8, 2.2f), (1, 13, 2), (30, 41, 2.6f), (-33, 58, 3), (-45, 18, 2.4f), (47, 15, 2.4f)];
    static readonly Vector3 Whale = new(-45, Level, 36);
    static readonly Vector3 Atoll = new(44, 0, 41);

    internal static void Define()
    {
        Models.Add("MapSea", Sea);
        Models.Add("MapIslands", Islands, 0.7f);
    }

    internal static void AddTo(SceneObject world)
    {
        Models.AddTo(world, "MapSea").Get<ModelView>()!.CastsShadow = false;
        Models.AddTo(world, "MapIslands");
        foreach ((float x, float z, float radius) in Boats)
        {
            // An empty pivot: the boat is set off from it by the radius, so turning the pivot
            // sails the boat in a circle. The yaw of 9 * x spreads the starting points.
            var round = new SceneObject("Cruise", world) { LocalPosition = new Vector3(x, Level, z), LocalAngles = new Vector3(0, 9 * x, 0) };
            // Dividing by the radius gives the boats one speed: 12.5 degrees a second at radius 2
            // and 10 at 2.5 both make about 0.44 metres a second.
            round.Add<Spinner>().DegreesPerSecond = new Vector3(0, 25 / radius, 0);
            Models.AddTo(round, "MapSailboat").LocalPosition = new Vector3(-radius, 0, 0);
        }
    }

    static void Sea(Shape shape)
    {
        shape.Paint(Water).Sheet(MapPlan.Middle with { Y = Level - 0.04f }, Extent, Extent).Paint("#8ADCF4");

        // Little waves in rows, each pushed aside by another amount so that no pattern shows.
        for (int i = 0; i < 420; i++)
        {
            // The 420 waves fill 20 columns, 7 metres apart, and 21 rows, 6 apart. Wave 21 is in
            // column 1 of row 1, at (-61, -30) before the sines move it. They depend on i alone,
            // so the sea comes out the same each time.
            var place = new Vector3((i % 20 * 7) - 68 + (3 * MathF.Sin(i * 12.9f)), Level - 0.03f, (i / 20 * 6) - 36 + (2.5f * MathF.Sin(i * 7.3f)));
            shape.Prism(place, 0.005f, 0, Outline.Rounded(1.3f, 0.24f, 0.11f, 2))
                .Prism(place + new Vector3(0.7f, 0, -0.5f), 0.005f, 0, Outline.Rounded(0.7f, 0.24f, 0.11f, 2));
        }
    }

    static void Islands(Shape shape)
    {
        for (int stageId = 0; stageId < Miniatures.All.Length; stageId++)
        {
            Miniature toy = Miniatures.All[stageId];
            // Odd stages lie 12 millimetres lower, so that the flat tops of neighbours do not
            // share a plane and flicker where they overlap.
            Land(shape, MapPlan.Around(stageId, toy.Land.Middle), toy.Land.Radius * MapPlan.StoreScale, toy.Ground, top: -0.012f * (stageId % 2));
            shape.Paint(Palette.White).Cylinder(MapPlan.Around(stageId, MapPlan.Stop), 1.45f, 0.06f, 0.02f)
                .Paint(Palette.Asphalt).Cylinder(MapPlan.Around(stageId, MapPlan.Stop), 1.25f, 0.075f, 0);
            // The last restaurant has no next one; Way would read past the end of the places.
            if (stageId + 1 < Miniatures.All.Length)
                Way(shape, stageId);
        }

        foreach ((float x, float z) in Islets)
        {
            Land(shape, new(x, 0, z), 1.5f, Palette.Grass, top: 0);
            shape.Prop(x < 0 ? "Tree1" : "Tree2", new(x, 0, z + 0.3f), 0.8f).Prop("Rock", new(x + 0.8f, 0, z - 0.6f), 1.2f);
        }

        // A wide window shows open sea at both sides.
        Land(shape, Atoll, 2.6f, Sand, top: 0);
        shape.At(Atoll, atoll => atoll
            .Each(palm => palm.Scale(new(0.8f), small => small.Add(Jungle.Palm.MeshIn(FirstRestaurant.Layout.Theme)!)), (-0.9f, 0.6f), (1.1f, 0)))
            .At(Whale, 115, DrawWhale);
    }

    static void DrawWhale(Shape shape) => shape
        .Paint(Foam).Ball(default, new Vector3(3.2f, 0.06f, 4.6f))
        .Paint("#4A72C4").Ball(new(0, 0.3f, 0.2f), new Vector3(2.5f, 2, 3.4f)).Capsule(new(0, 0.1f, -1.1f), new(0, 1.2f, -2.6f), 0.7f, 0.22f)
        .Mirrored(side => side
            .Paint("#4A72C4").Capsule(new(0, 1.2f, -2.6f), new(0.8f, 1.6f, -3), 0.3f, 0.12f)
            .Paint(Palette.White).Ball(new(0.92f, 0.75f, 0.95f), 0.2f).Paint(Palette.Iron).Ball(new(1.02f, 0.8f, 1), 0.12f))
        .At(new(0, 1.2f, 0.5f), spout => spout.Paint(Foam).Around(4, jet => jet.Tube(0.1f, 0.3f, default, new(0, 1.1f, 0.15f), new(0, 0.85f, 0.65f))));

    static void Way(Shape shape, int from)
    {
        bool isRoad = MapPlan.HasRoadFrom(from);
        // Ground under the road, lower than that of either neighbour so that it slips beneath
        // them. Its colour is that of the neighbour with more green in it.
        if (isRoad)
            Land(shape, MapPlan.OnWay(from, 0.5f) + new Vector3(0, 0, 3), 5.6f,
                Miniatures.All[from..(from + 2)].MaxBy(static toy => toy.Ground.G)!.Ground, top: -0.03f);
        for (int step = 0; step < WaySteps; step++)
        {
            (Vector3 here, Vector3 next) = (MapPlan.OnWay(from, step / (float)WaySteps), MapPlan.OnWay(from, (step + 1f) / WaySteps));
            Vector3 leg = next - here;
            // Dashes fall on odd steps, which leaves gaps between them. A road's limit is 0, so
            // its dashes run on over the land.
            bool hasDash = step % 2 == 1 && Vector3.Distance(here, MapPlan.PlaceOf(MapPlan.NearestTo(here))) > (isRoad ? 0 : CoastReach);
            // A piece is drawn along z, hence X before Z in Atan2: a leg along z gives 0 degrees,
            // one along x gives 90.
            shape.At((here + next) / 2, float.RadiansToDegrees(MathF.Atan2(leg.X, leg.Z)), piece =>
            {
                // The extra 0.1 makes the pieces overlap, so that no gap opens where the road
                // bends.
                if (isRoad)
                    piece.Paint(Palette.Asphalt).Sheet(new(0, 0.07f, 0), RoadWidth, leg.Length() + 0.1f);
                if (hasDash)
                    piece.Paint(Palette.White).Patch(new(0, 0.07f, 0), isRoad ? 0.14f : 0.3f, 0.8f * leg.Length(), 0.06f);
            });
        }
    }

    /// <summary>Land with its beach, surf and shallows. Those of neighbours run into one another.</summary>
    static void Land(Shape shape, Vector3 middle, float radius, Color ground, float top) => shape
        .Paint(Shallows).Prism(middle with { Y = Level - 0.02f }, 0.01f, 0, Coast(middle, radius + 2.3f))
        .Paint(Foam).Prism(middle with { Y = Level }, 0.01f, 0, Coast(middle, radius + 1.15f))
        .Paint(Sand).Prism(middle with { Y = Level }, 0.2f + top, 0.1f, Coast(middle, radius + 0.85f))
        .Paint(ground).Prism(middle with { Y = -0.3f }, 0.3f + top, 0.12f, Coast(middle, radius));

    /// <summary>
    /// A circle with two waves on it, which move the shore by 7 percent at most: radius 10 stays
    /// between 9.3 and 10.7. Whole multiples of the angle let the ends meet. The phase comes from
    /// the middle, so the layers of one island swell together and do not cross.
    /// </summary>
    static (float X, float Z)[] Coast(Vector3 middle, float radius) => [.. Enumerable.Range(0, CoastSteps).Select(step =>
    {
        float angle = MathF.Tau * step / CoastSteps;
        float reach = radius * (1 + (0.04f * MathF.Sin((3 * angle) + middle.X)) + (0.03f * MathF.Sin((5 * angle) + middle.Z + middle.X)));
        return (reach * MathF.Cos(angle), reach * MathF.Sin(angle));
    })];
}
