using System.Runtime.InteropServices;

namespace Hearth.Desktop;

/// <summary>One thing to draw, as the shaders read it: its place in the world, by rows, and what is special about it.</summary>
/// <param name="person">The row of a person in <see cref="PeopleTable"/>; things have none.</param>
[StructLayout(LayoutKind.Sequential)]
readonly struct Instance(in Matrix4x4 place, Color tint, float glow = 0, int person = 0)
{
    internal const int Size = ((3 * 4) + 4 + 2) * sizeof(float);

    internal static readonly Instance InPlace = new(Matrix4x4.Identity, Color.White);

    readonly Vector4 x = new(place.M11, place.M21, place.M31, place.M41);
    readonly Vector4 y = new(place.M12, place.M22, place.M32, place.M42);
    readonly Vector4 z = new(place.M13, place.M23, place.M33, place.M43);
    readonly Color tint = tint;
    readonly float glow = glow;
    readonly float person = person;
}
