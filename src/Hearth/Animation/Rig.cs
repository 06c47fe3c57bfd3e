namespace Hearth;

/// <summary>The bones of a figure, parents before children. Everything else speaks of them by their number.</summary>
public sealed class Rig
{
    readonly Bone[] bones;

    public Rig(params Bone[] bones)
    {
        this.bones = bones;
        Parents = new int[bones.Length];
        for (int i = 0; i < bones.Length; i++)
        {
            Parents[i] = bones[i].Parent is { } parent ? IndexOf(parent) : -1;
            if (Parents[i] >= i)
                throw new ArgumentException($"Bone {bones[i].Name} stands before its parent {bones[i].Parent}.");
        }

        Scratch = new Pose(this);
    }

    public IReadOnlyList<Bone> Bones => bones;

    /// <summary>The number of each bone's parent, -1 for none.</summary>
    internal int[] Parents { get; }

    /// <summary>Drawing asks for one figure after the other, so one spare pose serves them all.</summary>
    internal Pose Scratch { get; }

    public int IndexOf(string name)
    {
        int index = Array.FindIndex(bones, bone => bone.Name == name);
        return index >= 0 ? index : throw new ArgumentException($"The rig has no bone {name}.");
    }
}
