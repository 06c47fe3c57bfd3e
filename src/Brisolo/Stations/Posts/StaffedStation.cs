namespace Brisolo;

/// <summary>
/// A station that only works while somebody stands at its <see cref="Brisolo.Post"/>. It tells the post where one stands,
/// whether there is work, and how that is done.
/// </summary>
public abstract class StaffedStation : Area
{
    /// <summary>One model for each grade.</summary>
    public SceneObject[] gradeObjects { get; set; } = [];

    /// <summary>The plate on which one stands; its animator is "On" while somebody does.</summary>
    public SceneObject sellBoard { get; set; } = null!;

    public Animator sellBoardAnimator { get; set; } = null!;

    /// <summary>The station's own staff, hidden until hired.</summary>
    public SceneObject workerObject { get; set; } = null!;

    public Animator workerAnimator { get; set; } = null!;

    /// <summary>Null until the station has been built.</summary>
    public Post Post { get; private set; } = null!;

    /// <summary>Where whoever works here looks.</summary>
    public abstract Vector3 Facing { get; }

    /// <summary>Something lies here to work with. Without it the cook does not claim the post.</summary>
    public abstract bool HasStock { get; }

    /// <summary>A turn could begin, or go on, right now.</summary>
    public abstract bool HasWork { get; }

    /// <summary>Somebody is putting things down: the staff pauses meanwhile.</summary>
    public abstract bool IsBeingFilled { get; }

    /// <summary>Seconds that workers and staff need for one item.</summary>
    public abstract float GetWorkerSellTimerLevel();

    /// <summary>One turn, such as one customer served. It waits for work until the seller is relieved.</summary>
    public abstract Steps WorkOnce(Seller seller);

    public virtual void OnCookBegins()
    {
    }

    protected override void OnWake()
    {
        base.OnWake();
        thisTransform = Object;
        Post = Post.AddTo(this);
    }
}
