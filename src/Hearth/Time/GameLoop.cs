namespace Hearth;

/// <summary>
/// The road of a frame: components, tweens, routines, triggers and navigation, late frames. Drawing comes
/// after it and is nobody's business here.
/// </summary>
public static class GameLoop
{
    public static bool IsFocused { get; private set; } = true;

    public static bool IsQuitting { get; private set; }

    public static void RunFrame(float realSeconds = Clock.FrameSeconds)
    {
        Clock.Advance(realSeconds);
        Input.BeginFrame();
        Scenes.OpenNext();
        LiveComponents.StartNewcomers();
        CanvasInput.RunFrame();
        LiveComponents.RunFrames();
        TweenRuns.Advance();
        Routines.Resume();
        Triggers.RunFrame();
        Navigation.RunFrame();
        LiveComponents.StartNewcomers();
        LiveComponents.RunLateFrames();
        Routines.ResumeAtFrameEnd();
        Storage.KeepUp();
    }

    /// <summary>Lets game time pass, frame by frame, as fast as the machine can.</summary>
    public static void RunSeconds(float seconds)
    {
        int frames = (int)MathF.Ceiling(seconds * Clock.FramesPerSecond);
        for (int i = 0; i < frames; i++)
            RunFrame();
    }

    public static void SetFocus(bool focused)
    {
        if (IsFocused == focused)
            return;
        IsFocused = focused;
        foreach (Component component in Scenes.FindAll<Component>())
            component.TellFocus(focused);
    }

    /// <summary>Tells everybody that the player leaves; the program then ends its loop.</summary>
    public static void Quit()
    {
        if (IsQuitting)
            return;
        IsQuitting = true;
        foreach (Component component in Scenes.FindAll<Component>())
            component.TellQuit();
        Storage.Finish();
    }

    /// <summary>Forgets everything, as at the start of the program: each test begins with an empty world.</summary>
    public static void Reset()
    {
        Storage.Commit();   // while the keepers still have something to keep
        Scenes.Reset();
        LiveComponents.Clear();
        Triggers.Reset();
        Navigation.Reset();
        Routines.Reset();
        Wait.Reset();
        TweenRuns.Reset();
        Animator.Reset();
        Clock.Reset();
        Input.Reset();
        CanvasInput.Reset();
        Calendar.StartAt(null);
        Storage.Reset();
        SoundSource.AreAllPaused = false;
        Log.Reset();
        IsFocused = true;
        IsQuitting = false;
    }
}
