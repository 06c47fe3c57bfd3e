namespace Brisolo;

/// <summary>
/// The looks of a station that sells several foods, and where each of them stands. On events a station grows with every
/// food that the machines around it learn to make.
/// </summary>
public sealed class AppearanceChanger : Component
{
    /// <summary>Where food stands. Stations that sell less than three foods need no more places than foods.</summary>
    public SceneObject[] _foodParents = [];

    /// <summary>The second zone's foods stand where the first zone's do at its own stations.</summary>
    public SceneObject GetFoodTransform(EFoodType slot) => _foodParents[(int)slot % _foodParents.Length];
}
