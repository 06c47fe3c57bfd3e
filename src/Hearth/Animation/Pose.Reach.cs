namespace Hearth;

/// <summary>Hands that go where something is, instead of where a clip happens to swing them.</summary>
public sealed partial class Pose
{
    /// <summary>
    /// Bends an arm of two bones so that its hand gets to a point, whatever the body does meanwhile; as near as it can,
    /// when that is too far. <paramref name="hand"/> is where the hand rests, <paramref name="elbowTo"/> where the
    /// elbow would rather go. All are places in the figure's space.
    /// </summary>
    public void Reach(int upper, int lower, Vector3 hand, Vector3 point, Vector3 elbowTo)
    {
        Vector3 shoulder = Rig.Bones[upper].Joint;
        Vector3 elbow = Rig.Bones[lower].Joint;
        Vector3 target = FromFigure(Rig.Parents[upper], point) - shoulder;
        (float upperLength, float lowerLength) = (Vector3.Distance(shoulder, elbow), Vector3.Distance(elbow, hand));
        float distance = Math.Clamp(target.Length(), MathF.Abs(upperLength - lowerLength) + 0.001f, upperLength + lowerLength - 0.001f);
        Vector3 ahead = Vector3.Normalize(target);
        Vector3 aside = Vector3.Normalize(elbowTo - (ahead * Vector3.Dot(elbowTo, ahead)));

        // The elbow lies on a circle around the line from shoulder to hand.
        float along = ((upperLength * upperLength) - (lowerLength * lowerLength) + (distance * distance)) / (2 * distance);
        Vector3 newElbow = (ahead * along) + (aside * MathF.Sqrt(Math.Max(0, (upperLength * upperLength) - (along * along))));
        turns[upper] = Between(elbow - shoulder, newElbow);
        Vector3 forearm = Vector3.Transform((ahead * distance) - newElbow, Quaternion.Inverse(turns[upper]));
        turns[lower] = Between(hand - elbow, forearm);
    }

    /// <summary>A point of the figure's space, where it would be if the bone and all above it rested.</summary>
    Vector3 FromFigure(int bone, Vector3 point)
    {
        if (bone < 0)
            return point;
        int parent = Rig.Parents[bone];
        Vector3 joint = Rig.Bones[bone].Joint;
        Vector3 local = FromFigure(parent, point) - joint - offsets[bone];
        return joint + (Vector3.Transform(local, Quaternion.Inverse(turns[bone])) / Vector3.Max(scales[bone], new Vector3(0.001f)));
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    static Quaternion Between(Vector3 from, Vector3 to)
    {
        (from, to) = (Vector3.Normalize(from), Vector3.Normalize(to));
        float cosine = Vector3.Dot(from, to);
        if (cosine < -0.9999f)
            return Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI);
        return Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + cosine));
    }
}
