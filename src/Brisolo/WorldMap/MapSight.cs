using Brisolo.Content;

namespace Brisolo;

/// <summary>What the map's camera shows: the place in the middle, and how much around it as a share of the usual.</summary>
readonly record struct MapSight(Vector3 Middle, float Rate)
{
    internal const float Pitch = 42;        // degrees

    /// <summary>How far a way on the screen leads on the ground.</summary>
    internal static Vector3 OnGround(Vector2 way, float unitsPerPixel) =>
        new Vector3(way.X, 0, -way.Y / MathF.Sin(float.DegreesToRadians(Pitch))) * unitsPerPixel;

    /// <summary>Moved so that the edges of the map stay at or beyond those of the screen. A map that fits whole lies in the middle.</summary>
    internal MapSight WithinMap(Camera camera)
    {
        float unitsPerPixel = camera.UnitsPerPixel * WorldMapControl.CAMERA_BASE_ORTHO_SIZE * Rate / camera.Size;
        Vector3 play = Vector3.Max(MapPlan.HalfSize - Vector3.Abs(OnGround(Screen.Size / 2, unitsPerPixel)), Vector3.Zero);
        return this with { Middle = Vector3.Clamp(Middle, MapPlan.Middle - play, MapPlan.Middle + play) };
    }
}
