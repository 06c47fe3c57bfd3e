/*
 * Builds the grounds of each restaurant and looks at them with the game's own camera settings from
 * every distinct outlook, in a very wide and in a tall window. Ends of roads are projected onto
 * the screen, where none may appear. The other way round, a grid of points on the screen is cast
 * onto the floor, and each needs something standing near it. Faults gather in a set, because views
 * that overlap find the same ones.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

/// <summary>Wherever the camera looks, the world goes on to the edge of the widest and of the tallest window.</summary>
public class SurroundingsTests
{
    const float EmptiestPlain = 17;     // metres from any point of the picture to something that stands or floats
    const float Step = 2;

    public static TheoryData<int> All => [.. StageLayouts.Ids];

    [Theory]
    [MemberData(nameof(All))]
    public void No_road_ends_in_sight_and_no_picture_shows_an_empty_plain(int stageId)
    {
        AllContent.Define();
        StageLayout layout = StageLayouts.Of(stageId);
        StageBuilder.BuildGrounds(layout, new SceneObject("Stage"));
        // Still things without a shadow do not count, so they cannot fill an empty plain.
        Bounds[] standing = [.. Scenes.FindAll<ModelView>()
            .Where(static view => view.Mesh != null && (view.CastsShadow || !view.IsStill))
            .Select(BoundsOf)];
        Vector3[] ends = [.. Scenes.FindAll<ModelView>().Where(static view => view.Object.Name == "Road").SelectMany(static road => EndsOf(BoundsOf(road)))];

        var faults = new HashSet<string>();
        foreach ((int width, int height) in new[] { (2520, 1080), (720, 1280) })
        {
            Screen.Resize(width, height);
            Camera camera = new SceneObject("Eye").Add<Camera>(static eye => (eye.Size, eye.WideZoom) = (MyCamera.ORIGIN_OFFSET_SIZE, MyCamera.WideZoom));
            camera.Object.Angles = MyCamera.UsualAngles with { Y = StageLayouts.CameraAngleOf(stageId) };
            foreach ((float x, float z) in layout.Outlooks.Distinct())
            {
                // Steps back along the line of sight, which puts the outlook in the middle of the
                // picture. The angles have to be set before, as Forward depends on them.
                camera.Object.Position = new Vector3(x, 0, z) - (camera.Object.Forward * MyCamera.Distance);
                faults.UnionWith(ends.Where(end => IsSeen(camera, end)).Select(static end => $"The road ends at {end}."));
                faults.UnionWith(FloorSeenBy(camera)
                    .Where(point => !Array.Exists(standing, thing => IsNear(thing, point)))
                    .Select(static point => $"Nothing stands around {point}."));
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static Bounds BoundsOf(ModelView view) => view.Mesh!.Bounds.Transformed(view.Object.WorldMatrix);

    /// <summary>Points along both short edges.</summary>
    static IEnumerable<Vector3> EndsOf(Bounds road)
    {
        // The longer side is taken for the direction of the road, so its ends are the two shorter
        // sides.
        bool runsAlongX = road.Size.X > road.Size.Z;
        for (float share = 0; share <= 1; share += 0.1f)
        {
            Vector3 across = Vector3.Lerp(road.Min, road.Max, share) with { Y = 0 };
            yield return runsAlongX ? across with { X = road.Min.X } : across with { Z = road.Min.Z };
            yield return runsAlongX ? across with { X = road.Max.X } : across with { Z = road.Max.Z };
        }
    }

    static bool IsSeen(Camera camera, Vector3 point)
    {
        Vector2 place = camera.WorldToScreen(point);
        return place.X > 0 && place.Y > 0 && place.X < Screen.Size.X && place.Y < Screen.Size.Y;
    }

    static IEnumerable<Vector3> FloorSeenBy(Camera camera)
    {
        // Turns metres into pixels: at 0.01 units per pixel, 2 metres are 200 pixels.
        float step = Step / camera.UnitsPerPixel;
        for (float x = 0; x < Screen.Size.X; x += step)
        {
            for (float y = 0; y < Screen.Size.Y; y += step)
            {
                Ray sight = camera.RayAt(new Vector2(x, y));
                // Follows the sight to height 0: from a height of 8 with a direction of (0, -0.8,
                // 0.6) it goes 10 far and lands 6 ahead. Rounding to whole metres lets the set of
                // faults merge points from different views.
                yield return Vector3.Round(sight.Origin - (sight.Direction * (sight.Origin.Y / sight.Direction.Y)));
            }
        }
    }

    /// <summary>
    /// Measures to the nearest point of the thing's outline on the floor, so a point beneath it has
    /// distance 0 and its height plays no part.
    /// </summary>
    static bool IsNear(Bounds thing, Vector3 point) =>
        Vector3.Distance(Vector3.Clamp(point, thing.Min with { Y = 0 }, thing.Max with { Y = 0 }), point) < EmptiestPlain;
}
