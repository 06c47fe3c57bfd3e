namespace Brisolo.Content;

/// <summary>How the drink machines move while "On" is set: a cup slides from tap to tap, and each tap's handle comes down over it.</summary>
public static class FountainLook
{
    internal const int Cup = 1;
    internal const int FirstHandle = 2;
    internal const float TapFromMiddle = 0.28f;     // metres to each side

    internal static readonly Vector3 Middle = new(-0.4f, 0.93f, 0.12f);

    const float Round = 2.4f;           // seconds for a cup to visit both taps
    const float HandleDown = 35;        // degrees

    static readonly Rig Rig = new(
        new Bone("Body", null, Vector3.Zero),
        new Bone("Cup", "Body", Middle),
        new Bone("LeftHandle", "Body", HandleAt(0)),
        new Bone("RightHandle", "Body", HandleAt(1)));

    internal static MachineLook Machine { get; } = new(Fountains.Looks, Rig, MachineLook.WorkWhileOn(Round, Pour));

    internal static Vector3 HandleAt(int tap) => Middle + new Vector3(TapFromMiddle * ((2 * tap) - 1), 0.66f, -0.16f);

    static void Pour(float seconds, Pose pose)
    {
        // It stays under each tap for a while, and hurries in between.
        float place = Math.Clamp(2.2f * MathF.Cos(seconds / Round * MathF.Tau), -1, 1);
        pose.Move(Cup, -TapFromMiddle * place, 0, 0);
        pose.Turn(FirstHandle, HandleDown * Math.Max(place, 0), 0, 0);
        pose.Turn(FirstHandle + 1, HandleDown * Math.Max(-place, 0), 0, 0);
    }
}
