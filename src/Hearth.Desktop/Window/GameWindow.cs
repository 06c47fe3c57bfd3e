using System.Diagnostics;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// The window that the player sees. Whoever runs the game asks it for the next frame, lets the game pass that time,
/// and has the scene drawn.
/// </summary>
public sealed partial class GameWindow : IDisposable
{
    readonly FramePacer pacer = new();
    readonly SceneRenderer renderer;
    readonly CanvasPainter canvases;

    /// <param name="size">In pixels; without one, the window takes the shape of the screen.</param>
    public GameWindow(string title, (int Width, int Height)? size, bool isHidden = false)
    {
        LibraryLog.Redirect();
        // By itself the library holds the program while it is minimised: it could neither save, fall silent nor end.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow);
        if (OperatingSystem.IsLinux() && !HasDisplay)
            throw new NoScreenException("There is no screen to open the game's window on.");
        (int width, int height) = size ?? WindowShape.Least;
        InputMethod.OpenWithout(() => LibraryLog.OpenWindow(width, height, title));
        if (!Raylib.IsWindowReady())
            throw new NoScreenException(NoScreenException.NoWindow);
        WindowShape.KeepUsable(width, height);
        WindowShape.Place(size);
        if (!isHidden)
            Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        Raylib.SetExitKey(KeyboardKey.Null);
        SessionEnd.Watch();
        Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        renderer = new SceneRenderer();
        Photos = new ModelPhotos();
        canvases = new CanvasPainter(Photos);
        WebAddress.Browser = Browser.Open;
        IPhotographer.Current = this;
    }

    /// <summary>False once the player has asked to close the window.</summary>
    public bool IsOpen => !Raylib.WindowShouldClose();

    /// <summary>A scripted game takes no notice of mouse, keys and focus, and runs as fast as it can be drawn.</summary>
    public bool IsScripted { get; set; }

    /// <summary>Without one, a picture takes as long as hundreds of frames of the game.</summary>
    public static bool HasGraphicsCard => Effort.HasGraphicsCard;

    public int DrawCallsOfFrame { get; private set; }

    /// <summary>What the last frame took to draw, until it was on the screen.</summary>
    public double DrawMilliseconds { get; private set; }

    internal ModelPhotos Photos { get; }

    /// <summary>Some systems also say that a minimised window has no size.</summary>
    static bool CanBeSeen => !Raylib.IsWindowMinimized() && Raylib.GetScreenWidth() > 0 && Raylib.GetScreenHeight() > 0;

    static bool HasDisplay =>
        !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY") + Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// <summary>For measuring; it is slow.</summary>
    public static (int Buffers, int Textures) CountOnGraphicsCard() => Gl.CountObjects();

    /// <summary>Waits until the next frame is due, takes in what the player did, and tells how many seconds have passed.</summary>
    public float NextFrame()
    {
        float seconds = pacer.WaitForNext(IsScripted ? int.MaxValue : Clock.TargetFrameRate, isExact: CanBeSeen);
        MouseButtonWatch.Mark();
        Raylib.PollInputEvents();
        if (CanBeSeen)
            Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (!IsScripted)
        {
            WindowInput.Feed();
            GameLoop.SetFocus(CanBeSeen && Raylib.IsWindowFocused());
        }

        return seconds;
    }

    /// <summary>Brings the window back if it is minimised, for what the player must read.</summary>
    public void Restore()
    {
        if (Raylib.IsWindowMinimized())
            Raylib.RestoreWindow();
    }

    /// <summary>Draws the scene and shows it, unless the window is minimised.</summary>
    public void Draw()
    {
        if (!CanBeSeen)
            return;
        long begun = Stopwatch.GetTimestamp();
        DrawCalls.Count = 0;
        DrawUnseen();
        Raylib.SwapScreenBuffer();
        DrawCallsOfFrame = DrawCalls.Count;
        DrawMilliseconds = Stopwatch.GetElapsedTime(begun).TotalMilliseconds;
    }

    /// <summary>Does what only first pictures need, so that the next is like one in the middle of a game.</summary>
    public void WarmUp()
    {
        if (Camera.Main is { } camera)
            renderer.WarmUp(camera);
    }

    public void Dispose()
    {
        IPhotographer.Current = null;
        canvases.Dispose();
        Photos.Dispose();
        renderer.Dispose();
        Raylib.CloseWindow();
    }

    void DrawUnseen()
    {
        if (Camera.Main is { } camera)
            renderer.Draw(camera, canvases);
        else
            Passes.Clear(Color.Black);
        canvases.DrawScreen();
    }
}
