namespace Vantrel.Core.Audio;

/// <summary>Where a sound is. The engine knows no directions, so a place only makes it softer. The default is heard alike everywhere.</summary>
/// <param name="SpatialBlend">How much the distance matters, from 0 to 1.</param>
/// <param name="MinDistance">Up to here it is at its loudest.</param>
/// <param name="MaxDistance">From here on it gets no softer.</param>
/// <param name="FadesEvenly">Down to nothing in a straight line, instead of halving with each doubling of the distance.</param>
public readonly record struct PlayOption3D(Vector3 WorldPosition, float SpatialBlend = 1, float MinDistance = 1, float MaxDistance = 500, bool FadesEvenly = false)
{
    public static PlayOption3D Empty => default;

    internal float LoudnessAt(Vector3 listener)
    {
        float distance = Math.Min(Vector3.Distance(listener, WorldPosition), MaxDistance);
        if (distance <= MinDistance)
            return 1;
        return float.Lerp(1, FadesEvenly ? (MaxDistance - distance) / (MaxDistance - MinDistance) : MinDistance / distance, SpatialBlend);
    }
}
