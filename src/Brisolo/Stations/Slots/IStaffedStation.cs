namespace Brisolo;

/// <summary>A station where somebody can be hired.</summary>
public interface IStaffedStation
{
    /// <summary>One model for each grade.</summary>
    SceneObject[] gradeObjects { get; }

    /// <summary>Who is hired, hidden until then.</summary>
    SceneObject workerObject { get; }

    /// <summary>Shows where one stands to work; "On" while somebody does.</summary>
    Animator sellBoardAnimator { get; }
}
