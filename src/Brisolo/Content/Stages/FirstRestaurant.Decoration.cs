namespace Brisolo.Content;

/// <summary>What the restaurant's decoration pack puts up. None of it stands in anybody's way.</summary>
public static partial class FirstRestaurant
{
    static void BuildDecoration(Scenery put)
    {
        put.Row("Bunting", (3.1f, Depth - 0.25f), (14.5f, Depth - 0.25f), 3, ToLane);
        put.Row("Balloons", (-0.1f, 5), (-0.1f, 14), 4);
        put.Row("Balloons", (0, -0.1f), (9, -0.1f), 4);
        put.Model("Balloons", 17.6f, 0.2f);
    }
}
