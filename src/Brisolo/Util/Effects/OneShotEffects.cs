using Vantrel.Core;

namespace Brisolo;

/// <summary>Effects from the pools that play once.</summary>
public static class OneShotEffects
{
    /// <summary>Shows an effect once, at its usual size or another, and puts it back into its pool.</summary>
    public static void Play(ParticleType kind, Vector3 position, SceneObject? parent = null, float scaleOffset = 1) =>
        App.Coroutine(ParticlePlayCo(kind, position, parent, scaleOffset));

    static async Steps ParticlePlayCo(ParticleType kind, Vector3 position, SceneObject? parent, float scaleOffset)
    {
        SceneObject effect = objectPoolManager.PopFromPool(kind, position);
        if (parent.Exists())
            effect.SetParent(parent);
        effect.LocalScale *= scaleOffset;
        if (effect.GetInChildren<ParticleSystem>() is { } particles)
        {
            particles.Stop();
            particles.Play();
            await Yielders.WaitForSeconds(particles.Seconds);
        }

        if (effect.Exists())
            objectPoolManager.PushToPool(kind, effect);
    }
}
