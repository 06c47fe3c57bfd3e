namespace Brisolo;

/// <summary>One of the things that a restaurant is given for its stars.</summary>
public sealed class Structure : Component
{
    /// <summary>Where confetti falls, seen from here.</summary>
    public Vector3[] _particlePosition = [Vector3.UnitY];

    public float _particleSacle = 1;

    public void Open(bool isActiveParticle)
    {
        Object.Active = true;
        if (!isActiveParticle)
            return;
        foreach (Vector3 offset in _particlePosition)
            Common.Helper.ParticlePlay(ParticleType.ConfettiRain, Object.Position + offset, scaleOffset: _particleSacle);
    }
}
