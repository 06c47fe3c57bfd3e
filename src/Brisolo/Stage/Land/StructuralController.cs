namespace Brisolo;

/// <summary>Things that a restaurant is given for its stars, such as a fountain, in the order in which they come.</summary>
public sealed class StructuralController : Component
{
    public Structure[] _structures = [];

    public SceneObject? GetTransform(int index) => _structures.ElementAtOrDefault(index)?.Object;

    /// <summary>Shows one with a burst of confetti; when the stage is restored, all up to that one and no confetti.</summary>
    public void Open(int index, bool isLoadReward)
    {
        for (int i = isLoadReward ? 0 : index; i <= index && i < _structures.Length; i++)
            _structures[i].Open(isActiveParticle: !isLoadReward);
    }
}
