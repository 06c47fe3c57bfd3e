using Zt;

namespace Rv;

/// <summary>The back key, which is Esc here: it closes the top window, and on a free screen asks whether to leave.</summary>
public sealed class GameExitManager : SingletonComponent<GameExitManager>
{
    public static bool showExit => Windows?.IsOpen<ExitDialog>() == true;

    static WindowStack? Windows => uiManager.OrNull()?.Windows;

    /// <summary>The game saves as it quits.</summary>
    public void OnSureBtnClick()
    {
        Platform.ApplicationExit();
        Log.Info("OnSureBtnClick");
        Windows?.Close<ExitDialog>();
    }

    public void OnCancleBtnClick()
    {
        Log.Info("OnCancleBtnClick");
        Windows?.Close<ExitDialog>();
    }

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Escape) && Windows is { } windows && !windows.PressClose() && WindowStack.IsScreenFree && !gameManager.isLoading)
            AskWhetherToLeave(windows);
    }

    static void AskWhetherToLeave(WindowStack windows)
    {
        Log.Trace("按返回键 - 退出游戏");
        if (PayManager.Instance is { } publisher && publisher.IsSupportExit())
            publisher.OpenExitGame();
        else
            windows.Open<ExitDialog>();
    }
}
