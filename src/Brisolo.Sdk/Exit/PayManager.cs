namespace Zt;

/// <summary>The ways out of the game, which are listed in <see cref="PayCalls"/>.</summary>
public sealed class PayManager : MonoSingleton<PayManager, PayBase>, PayBase
{
    /// <summary>Shows the publisher's exit dialog or, where there is none, the game's own panel.</summary>
    public void ShowExitPanel()
    {
        if (mInterface.IsSupportExit())
        {
            mInterface.OpenExitGame();
            return;
        }

        foreach (Canvas canvas in Scenes.FindAll<Canvas>(includeHidden: true))
            Sys.FindChild(canvas.Object, "ExitPanel")?.Active = true;
    }

    protected override PayBase init() => new PayAndroid();
}
