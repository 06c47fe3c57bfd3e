using Vantrel.Core;

namespace Game.Tutorial;

/// <summary>
/// Lets one feature at a time explain itself, once. A feature starts its tutorial when its entry appears, and plays the
/// next step whenever the player has done what the last one asked; the steps are in <see cref="TutorialTable"/>.
/// TutorialManager.Waiting.cs lets tutorials take turns.
/// </summary>
public static partial class TutorialManager
{
    /// <summary>Above windows and purses, below the doors of a transition.</summary>
    internal const int SORTING_ORDER = 12;

    const int MostLevelsWaiting = 1;

    static readonly List<(ETutorialType Type, Routine Routine)> ComingSteps = [];
    static TutorialView? _view;

    /// <summary>From its first step to its end: the camera stays, and no window opens by itself.</summary>
    public static bool IsPlaying => Playing != null;

    public static ETutorialType? Playing { get; private set; }

    /// <summary>The control that the hand points at. While there is one, nothing else can be pressed and the cook waits.</summary>
    public static SceneObject? PointedAt => _view.OrNull()?.PointedAt;

    static bool IsTheMoment =>
        StarLevelManager.GetReservedViewCount <= MostLevelsWaiting
        && !StarLevelManager.IsOpenView
        && !directionManager.IsDirecting
        && !followCamera.IsFocusing
        && !uiManager.Windows.IsOpen<OfflineRewardView>();

    public static bool IsPlayingType(ETutorialType type) => Playing == type;

    /// <summary>Whether a feature still has something to explain, here and now.</summary>
    public static bool IsEnableTutorial(ETutorialType type) => !IsCompleteTutorial(type) && TutorialTable.Find(type)!.Applies();

    public static bool IsCompleteTutorial(ETutorialType type) => TutorialTable.Find(type) is not { } tutorial || Preferences.GetBool(tutorial.Key);

    public static void SetCompleteTutorial(ETutorialType type, bool isComplete)
    {
        if (TutorialTable.Find(type) is { } tutorial)
            Preferences.SetBool(tutorial.Key, isComplete);
    }

    /// <summary>Asks for the first step. False when the tutorial is over, or has to wait for others.</summary>
    public static bool Start(ETutorialType type)
    {
        if (!IsEnableTutorial(type) || !TutorialWait(type))
            return false;
        Play(type, 0);
        return true;
    }

    /// <summary>Shows a step, from the next frame on; one beyond the last completes the tutorial.</summary>
    public static void Play(ETutorialType type, int stepNumber)
    {
        ComingSteps.RemoveAll(static step => step.Routine.IsDone);
        if (IsEnableTutorial(type))
            ComingSteps.Add((type, App.Coroutine(CheckPlay(TutorialTable.Find(type)!, stepNumber))));
    }

    /// <summary>Ends a tutorial for good.</summary>
    public static void Close(ETutorialType type)
    {
        SetCompleteTutorial(type, isComplete: true);
        Abandon(type);
    }

    /// <summary>Ends a tutorial that cannot go on. It is not marked, so its feature starts it again another time.</summary>
    public static void Abandon(ETutorialType type)
    {
        bool hadTheTurn = _isWaitingList.IndexOf(type) == 0 || IsPlayingType(type);
        Forget(type);
        if (hadTheTurn && !IsPlaying)
            CallNext();
    }

    /// <summary>Ends all that play or wait, unmarked.</summary>
    internal static void AbandonAll() => Array.ForEach(Enum.GetValues<ETutorialType>(), Forget);

    internal static void Reset()
    {
        _isWaitingList.Clear();
        Asking.Clear();
        ComingSteps.Clear();
        (Playing, _view) = (null, null);
    }

    static async Steps CheckPlay(Tutorial tutorial, int stepNumber)
    {
        // Only the way in waits. Whoever holds the screen never waits for somebody who needs it, or both would wait for ever.
        do
            await Wait.NextFrame;
        while (stepNumber == 0 && tutorial.BeginsInHud && !IsPlayingType(tutorial.Type) && !IsTheMoment);

        if (tutorial.Steps.ElementAtOrDefault(tutorial.Remap(stepNumber)) is not { } step)
        {
            Close(tutorial.Type);
            return;
        }

        TutorialWait(tutorial.Type);
        Playing = tutorial.Type;
        _view = _view.OrNull() ?? TutorialView.Build(uiManager.Object);
        _view.Open(step, lost: () => Abandon(tutorial.Type));
    }

    static void Forget(ETutorialType type)
    {
        _isWaitingList.Remove(type);
        if (IsPlayingType(type))
        {
            Playing = null;
            _view.OrNull()?.Close();
        }

        Asking.GetValueOrDefault(type).Stop();
        foreach ((_, Routine routine) in ComingSteps.FindAll(step => step.Type == type))
            routine.Stop();
    }
}
