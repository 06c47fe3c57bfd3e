namespace Brisolo;

/// <summary>Somebody who walks through the restaurant with things in their hands: the player, a worker.</summary>
public abstract class Character : Component
{
    public Animator? ThisAnimator { get; set; }

    /// <summary>What is seen of the character. It is lifted for rides while the character itself stays on the floor.</summary>
    public SceneObject? ModelTransform { get; set; }

    /// <summary>Dresses the character, for a player with a burst of effects when <paramref name="isPlayDoorOpenFx"/> asks for it.</summary>
    public abstract void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false);
}
