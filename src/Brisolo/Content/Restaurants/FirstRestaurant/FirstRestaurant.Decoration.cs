namespace Brisolo.Content;

/// <summary>What the restaurant's decoration pack puts up. None of it stands in anybody's way.</summary>
public static partial class FirstRestaurant
{
    static void BuildDecoration(Scenery put)
    {
        const float WallTop = 2.5f;
        for (float x = 1.7f; x < ZoneEnd; x += 2.9f)
            put.Model("Bunting", x, Depth + 0.1f, ToLane, size: 0.52f, rise: WallTop);
        foreach ((float x, float z) in new[] { (0, 5), (0, 8), (0, 11), (0, 0), (3, 0), (6, 0), (9, 0), (17, 0) })
            put.Model("Balloons", x, z, facing: 40 * (x + z));
    }
}
