namespace Brisolo;

/// <summary>Where a flight ends: a place in the world, or on something that may move meanwhile.</summary>
/// <param name="On">What <paramref name="Place"/> is measured from; null for the world.</param>
public readonly record struct Landing(Vector3 Place, SceneObject? On = null);
