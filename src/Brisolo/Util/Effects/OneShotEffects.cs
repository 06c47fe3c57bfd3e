using Vantrel.Core;

namespace Brisolo;

/// <summary>Effects from the pools that play once.</summary>
public static class OneShotEffects
{
    const float GlintSize = 2;

    /// <summary>Shows an effect once, at its usual size or another, and puts it back into its pool.</summary>
    public static void Play(ParticleType kind, Vector3 position, SceneObject? parent = null, float scaleOffset = 1) =>
        App.Coroutine(ParticlePlayCo(kind, position, parent, scaleOffset));

    /// <summary>A glint on something on the screen that has sprung open or is done.</summary>
    public static void Glint(UiRect thing) => Play(ParticleType.Touch, new Vector3(thing.WorldRect.Center, 0), thing.Object.Parent, GlintSize);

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
