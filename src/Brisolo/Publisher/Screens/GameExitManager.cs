using Zt;

namespace Rv;

/// <summary>
/// The ways out: the back key, which is Esc here, closes the top window, and on a free screen asks whether to leave. The
/// window's cross and a signal want to leave at once.
/// </summary>
public sealed class GameExitManager : SingletonComponent<GameExitManager>
{
    public static bool showExit => Windows?.IsOpen<ExitDialog>() == true;

    /// <summary>The player leaves as soon as all is saved, unless he decides to stay.</summary>
    internal bool IsLeaving { get; private set; }

    static WindowStack? Windows => uiManager.OrNull()?.Windows;

    /// <summary>
    /// Whoever wants to leave may do so once all is saved. Until then the question tells him what he would lose: it closes
    /// the game as soon as that is saved, or when he asks again.
    /// </summary>
    public static bool MayLeave()
    {
        if (Windows is not { } windows)
            return true;
        if (showExit && windows.Get<ExitDialog>()!.HasWarned)
        {
            Patience.Longest = TimeSpan.Zero;
            return true;
        }

        if (Storage.SaveNow())
            return true;
        inst.IsLeaving = true;
        return windows.Open<ExitDialog>() == null;
    }

    public void OnSureBtnClick()
    {
        if (!MayLeave())
            return;
        Platform.ApplicationExit();
        Log.Info("OnSureBtnClick");
        Close();
    }

    public void OnCancleBtnClick()
    {
        Log.Info("OnCancleBtnClick");
        Close();
    }

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Escape) && Windows is { } windows && !windows.PressClose() && WindowStack.IsScreenFree && !gameManager.isLoading)
            AskWhetherToLeave(windows);

        // A change of restaurant closes the question too, which is no answer.
        if (IsLeaving && !showExit)
            Windows?.Open<ExitDialog>();
    }

    static void AskWhetherToLeave(WindowStack windows)
    {
        Log.Trace("按返回键 - 退出游戏");
        if (PayManager.Instance is { } publisher && publisher.IsSupportExit())
            publisher.OpenExitGame();
        else
            windows.Open<ExitDialog>();
    }

    void Close()
    {
        IsLeaving = false;
        Windows?.Close<ExitDialog>();
    }
}
