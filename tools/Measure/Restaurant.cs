/*
 * Builds the room that the walking and path-finding scenes share, and picks random places on its
 * floor, which is centred on the origin.
 */
using System.Numerics;

namespace Measure;

/// <summary>A dining room of 24 by 18 metres with twelve tables of four chairs.</summary>
static class Restaurant
{
    internal static readonly Vector2 Size = new(24, 18);

    internal static void Build()
    {
        GameLoop.Reset();
        // The same seed for each build, so the places drawn afterwards repeat from run to run.
        Dice.Seed(1);
        new SceneObject("Stage").Add<NavSurface>().AddFloor(Vector3.Zero, new Vector3(Size.X, 0, Size.Y));
        // Four columns and three rows, 5 apart: table 0 stands at (-7.5, -5), table 11 at (7.5,
        // 5).
        for (int i = 0; i < 12; i++)
            BuildTable(new Vector3((i % 4 * 5) - 7.5f, 0, (i / 4 * 5) - 5));
    }

    internal static Vector3 Anywhere() => new(Dice.Range(-0.5f, 0.5f) * Size.X, 0, Dice.Range(-0.5f, 0.5f) * Size.Y);

    static void BuildTable(Vector3 place)
    {
        var table = new SceneObject("Table") { Position = place };
        table.Add<NavObstacle>();
        for (int i = 0; i < 4; i++)
        {
            var chair = new SceneObject("Chair", table) { LocalPosition = Vector3.Transform(Vector3.UnitZ * 0.9f, Turns.FromAngles(0, i * 90, 0)) };
            chair.Add<NavObstacle>(obstacle => obstacle.Size = new Vector3(0.5f, 1, 0.5f));
        }
    }
}
