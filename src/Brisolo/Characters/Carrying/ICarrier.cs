namespace Brisolo;

/// <summary>Somebody who has <see cref="Hands"/>: the player, a worker, a customer.</summary>
public interface ICarrier
{
    SceneObject Object { get; }

    Animator? ThisAnimator { get; }

    /// <summary>How many items fit into the hands. Cups do not count.</summary>
    int MaxCount { get; }
}
