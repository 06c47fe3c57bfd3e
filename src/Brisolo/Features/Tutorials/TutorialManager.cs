namespace Game.Tutorial;

/// <summary>Lets one feature at a time explain itself. None of them does yet, so nobody ever waits for one.</summary>
public static class TutorialManager
{
    /// <summary>A step is on the screen: the camera stays, and no window opens by itself.</summary>
    public static bool IsPlaying => Playing != null;

    /// <summary>Whose step it is.</summary>
    public static ETutorialType? Playing => null;

    /// <summary>How many wait for their turn.</summary>
    public static int WaitingCount => 0;

    /// <summary>Whether a feature still has something to explain.</summary>
    public static bool IsEnableTutorial(ETutorialType type) => false;

    /// <summary>Asks for a feature's first step; false when there is none, or others come first.</summary>
    public static bool Start(ETutorialType type) => false;

    /// <summary>Goes on to a later step of the tutorial that plays.</summary>
    public static void Play(ETutorialType type, int step)
    {
    }
}
