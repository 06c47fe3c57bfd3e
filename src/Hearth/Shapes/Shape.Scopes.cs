namespace Hearth;

/// <summary>Where parts of a model stand: moved, turned, scaled, mirrored or repeated.</summary>
public sealed partial class Shape
{
    public Shape At(Vector3 place, Action<Shape> part) => Within(Matrix4x4.CreateTranslation(place), part);

    /// <summary>At a place, turned around the upright axis by <paramref name="yaw"/> degrees.</summary>
    public Shape At(Vector3 place, float yaw, Action<Shape> part) =>
        At(place, moved => moved.Turn(new Vector3(0, yaw, 0), part));

    /// <summary>Turned by degrees around x, y and z, see <see cref="Turns"/>.</summary>
    public Shape Turn(Vector3 angles, Action<Shape> part) =>
        Within(Matrix4x4.CreateFromQuaternion(Turns.FromAngles(angles)), part);

    /// <summary>Stands the part on one point, so that what was up in it leads to another.</summary>
    public Shape Along(Vector3 from, Vector3 to, Action<Shape> part)
    {
        Matrix4x4 fromUpright = Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateFromQuaternion(Turns.LookAlong(to - from));
        return At(from, placed => placed.Within(fromUpright, part));
    }

    /// <summary>Stood up like a sign: what the part shows upwards looks forward now, with its forward end at the top.</summary>
    public Shape Upright(Vector3 place, Action<Shape> part) => At(place, stood => stood.Turn(new Vector3(-90, 180, 0), part));

    public Shape Scale(Vector3 by, Action<Shape> part) => Within(Matrix4x4.CreateScale(by), part);

    /// <summary>The part, and its mirror image on the other side: two arms, four wheels.</summary>
    public Shape Mirrored(Action<Shape> part) => Scale(Vector3.One, part).Scale(new Vector3(-1, 1, 1), part);

    /// <summary>The part again and again around the upright axis.</summary>
    public Shape Around(int count, Action<Shape> part)
    {
        for (int i = 0; i < count; i++)
            Turn(new Vector3(0, 360f * i / count, 0), part);
        return this;
    }

    /// <summary>The part again and again, a step apart, with the middle of the row here.</summary>
    public Shape Row(int count, Vector3 step, Action<Shape> part)
    {
        for (int i = 0; i < count; i++)
            At(step * (i - ((count - 1) / 2f)), part);
        return this;
    }

    Shape Within(Matrix4x4 placed, Action<Shape> part)
    {
        var outside = (frame, normalFrame, paint, paintAbove, fade, bone, dye, glow);
        frame = placed * frame;
        Matrix4x4.Invert(frame, out Matrix4x4 inverse);
        normalFrame = Matrix4x4.Transpose(inverse);
        part(this);
        (frame, normalFrame, paint, paintAbove, fade, bone, dye, glow) = outside;
        return this;
    }
}
