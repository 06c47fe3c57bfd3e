using System.Collections;
using Vantrel.Core;

namespace Common;

/// <summary>Effects and small animations that anybody may start.</summary>
public static partial class Helper
{
    /// <summary>Things that are built now show it. Off while a restaurant is being set up: what was built long ago just stands there.</summary>
    public static bool IsPlayCreateAnimation { get; set; }

    public static void CreateAnimation(Animator? animator, bool isCreate)
    {
        if (!animator.Exists())
            return;
        animator.SetBool("Create", isCreate);
        animator.Refresh();
    }

    /// <summary>Shows an effect once, at its usual size or another, and puts it back into its pool.</summary>
    public static void ParticlePlay(ParticleType kind, Vector3 position, SceneObject? parent = null, float scaleOffset = 1) =>
        App.Coroutine(ParticlePlayCo(kind, position, parent, scaleOffset));

    /// <summary>Calls after so many seconds of play, whoever has left the scene by then.</summary>
    public static void CheckPlayTime(float time, Action action) => App.Coroutine(ICheckPlayTime(time, action));

    static IEnumerator ParticlePlayCo(ParticleType kind, Vector3 position, SceneObject? parent, float scaleOffset)
    {
        SceneObject effect = Singletons.objectPoolManager.PopFromPool(kind, position);
        if (parent.Exists())
            effect.SetParent(parent);
        effect.LocalScale *= scaleOffset;
        if (effect.GetInChildren<ParticleSystem>() is { } particles)
        {
            particles.Stop();
            particles.Play();
            yield return Yielders.WaitForSeconds(particles.Seconds);
        }

        if (effect.Exists())
            Singletons.objectPoolManager.PushToPool(kind, effect);
    }

    static IEnumerator ICheckPlayTime(float time, Action action)
    {
        yield return Yielders.WaitForSeconds(time);
        action();
    }
}
