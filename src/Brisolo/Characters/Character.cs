namespace Brisolo;

/// <summary>Somebody who works in the restaurant with things in their hands: the player, a worker. Stations serve them alike.</summary>
public abstract class Character : Component, ICarrier
{
    static readonly Vector3 PopHeight = new(0, 0.5f, 0);

    public Animator? ThisAnimator { get; set; }

    /// <summary>The feet: they keep the character on the floor and out of the walls.</summary>
    public NavAgent ThisAgent { get; set; } = null!;

    /// <summary>What is seen of the character. It is lifted for rides while the character itself stays on the floor.</summary>
    public SceneObject? ModelTransform { get; set; }

    public Hands Hands
    {
        get;
        set
        {
            field = value;
            value.Changed += OnHandsChanged;
        }
    } = null!;

    /// <summary>From the lowest item up.</summary>
    public List<Item> GetItems => Hands.Items;

    public SceneObject ItemParent => Hands.Place;

    public abstract int MaxCount { get; }

    /// <summary>The beat at which the character takes or gives that many items, out of a load of <paramref name="scale"/>.</summary>
    public abstract ItemRun RunOf(int count, int scale);

    /// <summary>Dresses the character, for a player with a burst of effects when <paramref name="isPlayDoorOpenFx"/> asks for it.</summary>
    public abstract void ChangeSkin(int skinIndex, bool isPlayDoorOpenFx = false);

    /// <summary>A puff in which a prop comes or goes.</summary>
    public void Pop() => Common.Helper.ParticlePlay(ParticleType.BuildEffect, Object.Position + PopHeight);

    protected virtual void OnHandsChanged()
    {
    }
}
