using Brisolo.Content;
using Brisolo.Scripting;
using Hearth;
using Hearth.Desktop;

namespace Brisolo.Desktop;

/// <summary>The game's window and speaker, as a run of the game and its script use them.</summary>
sealed class ShownGame(GameWindow window, Speaker? speaker) : IGamePicture
{
    const int FramesPerPicture = 6;     // of a scripted game
    const int FirstSamples = 5;
    const int FrameOfIcon = 3;          // the loading screen goes first: the window's icon takes as long to draw

    // Where the processor draws, a scripted game is only drawn for its shots, until it asks what drawing costs.
    bool drawsScript = GameWindow.HasGraphicsCard;

    public bool IsOpen => window.IsOpen;

    public bool IsPictureDue => !window.IsScripted || (drawsScript && Clock.Frame % FramesPerPicture == 0);

    public float NextFrame()
    {
        if (Clock.Frame == FrameOfIcon && Pictures.Get("Burger1") is { } burger)
            window.SetIcon(burger);
        return window.NextFrame();
    }

    public void Restore() => window.Restore();

    public void Draw(FrameMeter meter)
    {
        speaker?.Follow();
        window.Draw();
        meter.AddDrawing(window.DrawMilliseconds, window.DrawCallsOfFrame);
    }

    public void Measure(FrameMeter meter)
    {
        if (drawsScript)
            return;
        drawsScript = true;
        window.WarmUp();
        for (int i = 0; i < FirstSamples; i++)
            Draw(meter);
    }

    public (int Width, int Height) Save(string file)
    {
        window.SavePicture(file);
        return ((int)Screen.WindowSize.X, (int)Screen.WindowSize.Y);
    }
}
