namespace Brisolo;

/// <summary>Hangs an effect out of the pools on its object for as long as it is wanted: hearts over a customer, dust at the cook's feet.</summary>
public sealed class ParticleBalloon : Component
{
    public ParticleType _type;

    // Where the effect hangs, as its object sees it.
    public Vector3 _position;
    public Vector3 _rotation;
    public Vector3 _scale = Vector3.One;

    SceneObject? _particleTransform;
    ParticleSystem? _ps;

    /// <summary>Shows the effect; one that hangs there already starts anew.</summary>
    public void Play()
    {
        if (objectPoolManager.OrNull() is not { } pools)
            return;
        if (!_particleTransform.Exists())
            TakeEffect(pools);
        _ps?.Stop();
        _ps?.Play();
    }

    /// <summary>Takes the effect away at once, with all that is still in the air.</summary>
    public void Stop()
    {
        _ps?.Stop();
        _ps = null;
        if (_particleTransform.Exists())
            objectPoolManager.OrNull()?.PushToPool(_type, _particleTransform);
        _particleTransform = null;
    }

    void TakeEffect(ObjectPoolManager pools)
    {
        SceneObject effect = pools.PopFromPool(_type, _position);
        effect.SetParent(Object, keepWorldPose: false);
        (effect.LocalPosition, effect.LocalAngles, effect.LocalScale) = (_position, _rotation, _scale);
        (_particleTransform, _ps) = (effect, effect.Get<ParticleSystem>());
    }
}
