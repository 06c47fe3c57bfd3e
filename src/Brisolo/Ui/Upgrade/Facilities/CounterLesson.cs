using Game.Tutorial;

namespace Brisolo;

/// <summary>The counter's tutorial: the player tries on each of its looks before he may take one.</summary>
sealed class CounterLesson
{
    const int LastStep = 3;

    int _tutorialStep;

    public bool LocksButtons { get; private set; }

    /// <summary>The panel itself selects the first look as it opens: that starts the lesson, and a press on it is the next step.</summary>
    public void Previewed(int look)
    {
        if (look > 0)
            PlayTutorial(look + 1);
        else if (_tutorialStep <= 1)
            PlayTutorial(_tutorialStep);
    }

    void PlayTutorial(int order)
    {
        bool goesOn = order == 0 ? TutorialManager.Start(ETutorialType.Counter) : TutorialManager.IsPlayingType(ETutorialType.Counter);
        if (goesOn && order > 0)
            TutorialManager.Play(ETutorialType.Counter, order);
        LocksButtons = goesOn && order < LastStep;
        _tutorialStep++;
    }
}
