namespace Hearth.Tests;

/// <summary>Points are computed: what should be one point may differ a little.</summary>
static class Points
{
    public static bool Nearly(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 0.0001f;

    public static Func<Vector3, Vector3, bool> Within(float distance) => (one, other) => Vector3.Distance(one, other) < distance;
}
