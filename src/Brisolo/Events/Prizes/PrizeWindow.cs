namespace Brisolo;

/// <summary>A window in which prizes for the newest restaurant are won. Each is given at once; the show that leads to it follows.</summary>
public abstract class PrizeWindow : Window
{
    protected bool IsShowRunning
    {
        get;
        private set => CloseButton.Interactable = !(field = value);
    }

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
        EndShow();
    }

    protected override void OnClose()
    {
        StopAllRoutines();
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
        IsShowRunning = true;
        await show;
        EndShow();
        RewardPopupManager.GetRewardOpen([prize.Type], [prize.Value], isForceOpen: true, prize.IsMaxMoney);
    }

    void EndShow()
    {
        IsShowRunning = false;
        Refresh();
    }
}
