namespace Hearth;

/// <summary>How far each bone of a figure has moved, turned and grown from where it rests.</summary>
public sealed partial class Pose
{
    readonly Vector3[] offsets;
    readonly Quaternion[] turns;
    readonly Vector3[] scales;
    readonly Matrix4x4[] joints;

    public Pose(Rig rig)
    {
        Rig = rig;
        int count = rig.Bones.Count;
        (offsets, turns, scales, joints) = (new Vector3[count], new Quaternion[count], new Vector3[count], new Matrix4x4[count]);
        Rest();
    }

    public Rig Rig { get; }

    /// <summary>Where the thing is that the figure holds, in its own space; clips lead the hands there.</summary>
    public Vector3? Held { get; internal set; }

    /// <summary>Every bone back to where it was made.</summary>
    public void Rest()
    {
        Array.Clear(offsets);
        Array.Fill(turns, Quaternion.Identity);
        Array.Fill(scales, Vector3.One);
    }

    /// <summary>Sets how far a bone stands from its resting place, as its parent sees it.</summary>
    public void Move(int bone, float x, float y, float z) => offsets[bone] = new Vector3(x, y, z);

    /// <summary>Sets the degrees by which a bone is turned about its joint.</summary>
    public void Turn(int bone, float x, float y, float z) => turns[bone] = Turns.FromAngles(x, y, z);

    /// <summary>Turns a bone on from where it is.</summary>
    public void TurnBy(int bone, float x, float y, float z) => turns[bone] *= Turns.FromAngles(x, y, z);

    /// <summary>Sets the size of a bone and all that hangs on it.</summary>
    public void Scale(int bone, float x, float y, float z) => scales[bone] = new Vector3(x, y, z);

    public void CopyFrom(Pose other)
    {
        Held = other.Held;
        other.offsets.CopyTo(offsets, 0);
        other.turns.CopyTo(turns, 0);
        other.scales.CopyTo(scales, 0);
    }

    /// <summary>Goes part of the way towards another pose.</summary>
    public void Blend(Pose other, float share)
    {
        for (int bone = 0; bone < offsets.Length; bone++)
        {
            offsets[bone] = Vector3.Lerp(offsets[bone], other.offsets[bone], share);
            turns[bone] = Quaternion.Slerp(turns[bone], other.turns[bone], share);
            scales[bone] = Vector3.Lerp(scales[bone], other.scales[bone], share);
        }
    }

    /// <summary>For each bone, what takes a corner of the resting mesh to where this pose holds it.</summary>
    public void WriteSkin(Span<Matrix4x4> skin)
    {
        for (int bone = 0; bone < joints.Length; bone++)
        {
            int parent = Rig.Parents[bone];
            Vector3 joint = Rig.Bones[bone].Joint;
            Vector3 fromParent = parent < 0 ? joint : joint - Rig.Bones[parent].Joint;
            Matrix4x4 own = Matrix4x4.CreateScale(scales[bone])
                * Matrix4x4.CreateFromQuaternion(turns[bone])
                * Matrix4x4.CreateTranslation(fromParent + offsets[bone]);
            joints[bone] = parent < 0 ? own : own * joints[parent];
            skin[bone] = Matrix4x4.CreateTranslation(-joint) * joints[bone];
        }
    }
}
