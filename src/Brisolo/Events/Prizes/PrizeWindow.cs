namespace Brisolo;

/// <summary>A window in which prizes for the newest restaurant are won. Each is given at once; the show that leads to it follows.</summary>
public abstract class PrizeWindow : Window
{
    Prize? untold;      // given already, while the show still hides what it is

    /// <summary>The player does not know yet what he has won.</summary>
    public bool IsShowRunning => untold != null;

    protected override bool IsAtRest => !IsShowRunning;

    /// <summary>Shows how things stand, at rest.</summary>
    protected abstract void Refresh();

    /// <summary>A video can outlast the window: then there is nothing to show.</summary>
    protected void Present(Prize prize, Steps show)
    {
        if (IsOpen && IsLive)
            StartRoutine(ShowAndTell(prize, show));
        else
            gameManager.TellOfCurrencies();
    }

    protected override void OnOpen()
    {
        uiManager.Counters.ShowNewestPurse(isOpen: true);
        Refresh();
    }

    protected override void OnClose()
    {
        StopAllRoutines();
        Tell();
        gameManager.TellOfCurrencies();
        uiManager.Counters.ShowNewestPurse(isOpen: false);
    }

    // A screen that opens over it cuts the show off.
    protected override void OnEnable()
    {
        if (!IsOpen || !IsShowRunning)
            return;
        gameManager.TellOfCurrencies();
        EndShow();
    }

    async Steps ShowAndTell(Prize prize, Steps show)
    {
        untold = prize;
        await show;
        EndShow();
    }

    void EndShow()
    {
        Tell();
        Refresh();
    }

    void Tell()
    {
        if (untold is { IsNothing: false } prize)
            RewardPopupManager.GetRewardOpen([prize.Type], [prize.Value], isForceOpen: true, prize.IsMaxMoney);
        untold = null;
    }
}
