namespace Vantrel.Util;

/// <summary>The way of something thrown.</summary>
public static class Arc
{
    /// <summary>Where it is when <paramref name="progress"/> goes from 0 to 1. The height is a share of the distance.</summary>
    public static Vector3 At(Vector3 start, Vector3 target, float height, float progress) =>
        Vector3.Lerp(start, target, progress) + (Vector3.UnitY * (Vector3.Distance(start, target) * height * 4 * progress * (1 - progress)));
}
