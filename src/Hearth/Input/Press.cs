namespace Hearth;

/// <summary>
/// Something that can be held down: a key, a mouse button, a finger. Changes wait for the next frame, and each gets a
/// frame of its own: a click that was faster than a frame is still a click.
/// </summary>
public sealed class Press
{
    int waitingChanges;

    public bool IsDown { get; private set; }

    /// <summary>Went down in this very frame.</summary>
    public bool WasPressed { get; private set; }

    /// <summary>Went up in this very frame.</summary>
    public bool WasReleased { get; private set; }

    internal bool HasMore => waitingChanges > 0;

    bool WillBeDown => IsDown == (waitingChanges % 2 == 0);

    internal void Feed(bool isDown)
    {
        if (isDown != WillBeDown)
            waitingChanges++;
    }

    internal void BeginFrame()
    {
        WasPressed = WasReleased = false;
        if (waitingChanges == 0)
            return;
        waitingChanges--;
        IsDown = !IsDown;
        (WasPressed, WasReleased) = (IsDown, !IsDown);
    }

    internal void Clear()
    {
        IsDown = WasPressed = WasReleased = false;
        waitingChanges = 0;
    }
}
