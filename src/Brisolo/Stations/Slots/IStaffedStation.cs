namespace Brisolo;

/// <summary>A station where somebody can be hired.</summary>
public interface IStaffedStation
{
    /// <summary>One model for each grade.</summary>
    SceneObject[] gradeObjects { get; }

    /// <summary>The worker, hidden until he is hired.</summary>
    SceneObject workerObject { get; }

    /// <summary>The floor marker of the post; "On" while somebody works there.</summary>
    Animator sellBoardAnimator { get; }
}
