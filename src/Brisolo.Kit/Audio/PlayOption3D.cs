namespace Vantrel.Core.Audio;

/// <summary>Where a sound is, and how much of that one hears. The default is heard alike everywhere.</summary>
/// <param name="SpatialBlend">How much the place matters, from 0 to 1.</param>
/// <param name="MinDistance">Up to here it is at its loudest.</param>
/// <param name="MaxDistance">From here on it gets no softer.</param>
/// <param name="FadesEvenly">Down to nothing in a straight line, instead of halving with each doubling of the distance.</param>
/// <param name="DopplerLevel">How much higher it is for a listener who comes nearer: from 0, over 1 as in nature, to 5.</param>
/// <param name="Spread">Degrees: at 0 it comes from its side, at 180 from all around, at 360 from the other side.</param>
public readonly record struct PlayOption3D(
    Vector3 WorldPosition, float SpatialBlend = 1, float MinDistance = 1, float MaxDistance = 500,
    bool FadesEvenly = false, float DopplerLevel = 1, int Spread = 0)
{
    const float SpeedOfSound = 343;     // metres a second
    const float MostDopplerLevel = 5;
    const float MostPitchShift = 0.5f;

    public static PlayOption3D Empty => default;

    /// <summary>Makes a source sound as the listener hears it, who moves with that velocity.</summary>
    internal void ApplyOption(SoundSource source, float volume, float pitch, SceneObject listener, Vector3 velocity)
    {
        Vector3 way = WorldPosition - listener.Position;
        Vector3 direction = way == default ? default : Vector3.Normalize(way);
        float shift = Math.Clamp(DopplerLevel, 0, MostDopplerLevel) * Vector3.Dot(velocity, direction) / SpeedOfSound;
        source.Volume = volume * float.Lerp(1, LoudnessAt(way.Length()), SpatialBlend);
        source.Pitch = pitch * (1 + (SpatialBlend * Math.Clamp(shift, -MostPitchShift, MostPitchShift)));
        source.Pan = SpatialBlend * Vector3.Dot(direction, listener.Right) * (1 - (Math.Clamp(Spread, 0, 360) / 180f));
    }

    float LoudnessAt(float metres)
    {
        float distance = Math.Min(metres, MaxDistance);
        if (distance <= MinDistance)
            return 1;
        return FadesEvenly ? (MaxDistance - distance) / (MaxDistance - MinDistance) : MinDistance / distance;
    }
}
