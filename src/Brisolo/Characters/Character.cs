namespace Brisolo;

/// <summary>Somebody who walks through the restaurant with things in their hands: the player, a worker.</summary>
public abstract class Character : Component
{
    /// <summary>What is seen of the character. It is lifted for rides while the character itself stays on the floor.</summary>
    public SceneObject? ModelTransform { get; set; }
}
