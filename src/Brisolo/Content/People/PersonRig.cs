/*
 * Defines the one skeleton that bodies, clothes and poses share. The constants are bone numbers:
 * drawing code tags its shapes with them, and the same numbers index the matrices that a pose
 * writes for the Rig. The joints say where those bones turn, and Mirror derives the left side from
 * the right one.
 */
namespace Brisolo.Content;

/// <summary>The bones of everybody in the restaurant. A person stands 1.5 metres tall on the origin and looks forward.</summary>
public static class PersonRig
{
    /// <summary>
    /// Each number is the bone's position in the list given to Rig below, from 0 to 17. Whoever
    /// inserts or moves a bone there must renumber here, or parts will follow the wrong bone.
    /// </summary>
    public const int Hips = 0;
    public const int Torso = 1;
    public const int Head = 2;
    public const int LeftArm = 3;
    public const int LeftForearm = 4;
    public const int RightArm = 5;
    public const int RightForearm = 6;
    public const int LeftLeg = 7;
    public const int LeftShin = 8;
    public const int RightLeg = 9;
    public const int RightShin = 10;
    public const int Eyes = 11;
    public const int Brows = 12;
    public const int Smile = 13;
    public const int OpenMouth = 14;
    public const int ClosedEyes = 15;
    public const int Phone = 16;
    public const int Sponge = 17;

    /// <summary>
    /// Joints are measured from the origin on the floor, not from the parent bone: the knee at
    /// 0.185 hangs 0.135 below the hip joint at 0.32.
    /// </summary>
    public static readonly Vector3 HipsJoint = new(0, 0.34f, 0);
    public static readonly Vector3 Neck = new(0, 0.86f, 0);
    public static readonly Vector3 HeadMiddle = new(0, 1.125f, 0.01f);
    public static readonly Vector3 EyeLine = new(0, 1.153f, 0.25f);
    public static readonly Vector3 MouthPlace = new(0, 1.05f, 0.26f);

    // The right side; the left one is its mirror image.
    public static readonly Vector3 Shoulder = new(0.165f, 0.765f, 0);
    public static readonly Vector3 Elbow = new(0.238f, 0.597f, 0);
    /// <summary>
    /// No bone is made for the hand itself; phone and sponge turn about this point and follow the
    /// right forearm.
    /// </summary>
    public static readonly Vector3 Hand = new(0.268f, 0.437f, 0.02f);
    public static readonly Vector3 HipJoint = new(0.088f, 0.32f, 0);
    public static readonly Vector3 Knee = new(0.092f, 0.185f, 0);
    public static readonly Vector3 Ankle = new(0.094f, 0.07f, 0);

    /// <summary>
    /// Must stay below the joints: static fields are set in the order they are written, so a joint
    /// declared further down would still be zero here.
    /// </summary>
    public static readonly Rig Rig = new(
        new Bone("Hips", null, HipsJoint),
        new Bone("Torso", "Hips", HipsJoint),
        new Bone("Head", "Torso", Neck),
        new Bone("LeftArm", "Torso", Mirror(Shoulder)),
        new Bone("LeftForearm", "LeftArm", Mirror(Elbow)),
        new Bone("RightArm", "Torso", Shoulder),
        new Bone("RightForearm", "RightArm", Elbow),
        new Bone("LeftLeg", "Hips", Mirror(HipJoint)),
        new Bone("LeftShin", "LeftLeg", Mirror(Knee)),
        new Bone("RightLeg", "Hips", HipJoint),
        new Bone("RightShin", "RightLeg", Knee),
        new Bone("Eyes", "Head", EyeLine),
        new Bone("Brows", "Head", EyeLine),
        new Bone("Smile", "Head", MouthPlace),
        new Bone("OpenMouth", "Head", MouthPlace),
        new Bone("ClosedEyes", "Head", EyeLine),
        new Bone("Phone", "RightForearm", Hand),
        new Bone("Sponge", "RightForearm", Hand));

    public static Vector3 Mirror(Vector3 place) => place with { X = -place.X };
}
