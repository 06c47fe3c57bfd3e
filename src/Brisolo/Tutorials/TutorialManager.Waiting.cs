using Vantrel.Core;

namespace Game.Tutorial;

/// <summary>Tutorials that want to begin stand in a line, and only its head may.</summary>
public static partial class TutorialManager
{
    const float SecondsToRetry = 1;

    static readonly List<ETutorialType> _isWaitingList = [];
    static readonly Dictionary<ETutorialType, Routine> Asking = [];

    /// <summary>How many have asked to begin and have not ended yet.</summary>
    public static int WaitingCount => _isWaitingList.Count;

    /// <summary>For a button at the edge of the screen that has just appeared: starts its tutorial at the next quiet moment.</summary>
    public static void StartWhenFree(ETutorialType type)
    {
        if (!IsEnableTutorial(type) || IsPlayingType(type))
            return;
        Asking.GetValueOrDefault(type).Stop();
        Asking[type] = App.Coroutine(AskUntilItStarts(type));
    }

    /// <summary>Joins the line; true at its head.</summary>
    static bool TutorialWait(ETutorialType type)
    {
        if (!_isWaitingList.Contains(type))
            _isWaitingList.Add(type);
        return _isWaitingList[0] == type;
    }

    static async Steps AskUntilItStarts(ETutorialType type)
    {
        while (IsEnableTutorial(type))
        {
            await PopupMoment.WaitFor();
            if (!gameManager.isLoading && Start(type))
                return;
            await Yielders.WaitForSeconds(SecondsToRetry);
        }

        Abandon(type);
    }

    static void CallNext()
    {
        if (_isWaitingList is not [var next, ..])
            return;
        Tutorial tutorial = TutorialTable.Find(next)!;
        if (!IsEnableTutorial(next) || (!tutorial.BeginsInHud && tutorial.Steps[0].Control() == null))
            Abandon(next);      // its window asks again when it is next opened
        else if (tutorial.BeginsInHud)
            StartWhenFree(next);
        else
            Start(next);
    }
}
