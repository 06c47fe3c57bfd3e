namespace Brisolo;

/// <summary>What a station tells its <see cref="Post"/>: where one stands, whether there is work, and how it is done.</summary>
public interface IPostWork
{
    /// <summary>The plate on which one stands; its animator is "On" while somebody does.</summary>
    SceneObject sellBoard { get; }

    Animator sellBoardAnimator { get; }

    /// <summary>The station's own staff, hidden until hired.</summary>
    SceneObject workerObject { get; }

    Animator workerAnimator { get; }

    /// <summary>Where whoever works here looks.</summary>
    Vector3 Facing { get; }

    /// <summary>Something lies here to work with. Without it the cook does not claim the post.</summary>
    bool HasStock { get; }

    /// <summary>A turn could begin, or go on, right now.</summary>
    bool HasWork { get; }

    /// <summary>Somebody is putting things down: the staff pauses meanwhile.</summary>
    bool IsBeingFilled { get; }

    /// <summary>Seconds that workers and staff need for one item.</summary>
    float GetWorkerSellTimerLevel();

    /// <summary>One turn, such as one customer served. It waits for work until the seller is relieved.</summary>
    Steps WorkOnce(Seller seller);

    void OnCookBegins()
    {
    }
}
