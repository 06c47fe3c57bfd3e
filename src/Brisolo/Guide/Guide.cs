namespace Brisolo;

/// <summary>One step of the guide: where the player is led to, and what he is told there.</summary>
public sealed record Guide
{
    /// <summary>Over this the arrow hovers. Without it there is nothing to walk to, and nothing new to say.</summary>
    public SceneObject? transform { get; init; }

    /// <summary>The key of the hint.</summary>
    public string textID { get; init; } = "";

    /// <summary>How far the arrow is moved from where its tip would be.</summary>
    public Vector3 modelOffsetPosition { get; init; }

    /// <summary>A pad that the player is to pay. He hears of it when he has the money.</summary>
    public PaidArea? checkArea { get; init; }

    /// <summary>The floor to which he is to bring what he carries. On the way there nobody else takes it from him.</summary>
    public StorageZone? Delivery { get; init; }

    /// <summary>With something in his hands he could not do it. On the way there nobody gives him anything.</summary>
    public bool NeedsFreeHands { get; init; }

    /// <summary>Shown with the step; the camera goes to look at them.</summary>
    public SceneObject[] createObject { get; init; } = [];

    public SceneObject[] disableObject { get; init; } = [];

    /// <summary>
    /// What is to be done next in this step's lesson, as things stand: an earlier step once more, or a later one, if somebody
    /// has done already what lies between. Null while it is up to others.
    /// </summary>
    public Func<GuideIndex?>? Next { get; init; }

    /// <summary>Something that the player must do before this step, as long as he must. It has no number, and no save knows of it.</summary>
    public Func<Guide?>? First { get; init; }

    /// <summary>He stands where it leads already. Nothing is shown until he has left.</summary>
    public Func<bool>? IsThere { get; init; }

    /// <summary>Whoever has done it already, whatever way he did, is led on.</summary>
    public Func<bool>? IsDone { get; init; }
}
