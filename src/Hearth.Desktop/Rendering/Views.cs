namespace Hearth.Desktop;

/// <summary>What the camera sees of the world, and the part of it that the sun must light for that.</summary>
static class Views
{
    const float LowestFloor = -0.5f;     // metres: nothing to be seen lies deeper
    const float TallestThing = 4.5f;     // metres: whatever stands higher is lit, but may lose the end of its shadow
    const float Depth = 60;              // metres before and behind the middle of the picture

    internal static View Of(Camera camera)
    {
        SceneObject eye = camera.Object;
        Vector2 half = Screen.Size / 2 * camera.UnitsPerPixel;
        Vector3 floor = Reach(eye.Position, eye.Forward, 0);
        return new View(floor, camera.IsMirrored ? -eye.Right : eye.Right, eye.Up, eye.Forward, new Vector3(half, Depth));
    }

    /// <summary>The sun's view of all that <paramref name="seen"/> shows, in steps of a texel so that shadows stand still.</summary>
    internal static View Of(Vector3 sunForward, in View seen, Vector2 texels)
    {
        Vector3 right = Vector3.Normalize(Vector3.Cross(seen.Up, sunForward));
        Vector3 up = Vector3.Cross(sunForward, right);
        (var min, var max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (float height in (ReadOnlySpan<float>)[LowestFloor, TallestThing])
        {
            for (int corner = 0; corner < 4; corner++)
            {
                Vector3 toSide = seen.Right * seen.HalfSize.X * ((corner & 1) == 0 ? -1 : 1);
                Vector3 toEdge = seen.Up * seen.HalfSize.Y * ((corner & 2) == 0 ? -1 : 1);
                Vector3 point = Reach(seen.Center + toSide + toEdge, seen.Forward, height);
                var place = new Vector2(Vector3.Dot(point, right), Vector3.Dot(point, up));
                (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
            }
        }

        Vector2 size = max - min;
        Vector2 texel = size / texels;
        Vector2 middle = (min + max) / 2 / texel;
        middle = new Vector2(MathF.Round(middle.X), MathF.Round(middle.Y)) * texel;
        Vector3 center = (right * middle.X) + (up * middle.Y) + (sunForward * Vector3.Dot(seen.Center, sunForward));
        return new View(center, right, up, sunForward, new Vector3(size / 2, Depth));
    }

    /// <summary>The square view from one side that a thing just fills.</summary>
    internal static View Around(in Bounds thing, Quaternion turn)
    {
        Vector3 right = Vector3.Transform(Vector3.UnitX, turn);
        Vector3 up = Vector3.Transform(Vector3.UnitY, turn);
        Vector3 half = thing.Size / 2;
        float reach = MathF.Max(Vector3.Dot(half, Vector3.Abs(right)), Vector3.Dot(half, Vector3.Abs(up)));
        return new View(thing.Center, right, up, Vector3.Transform(Vector3.UnitZ, turn), new Vector3(reach, reach, half.Length() + 1));
    }

    /// <summary>Follows a line of sight to where it meets a height.</summary>
    static Vector3 Reach(Vector3 from, Vector3 direction, float height)
    {
        float slope = Math.Min(direction.Y, -0.1f);
        return from + (direction * ((height - from.Y) / slope));
    }
}
