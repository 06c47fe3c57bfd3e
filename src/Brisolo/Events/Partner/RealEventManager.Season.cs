namespace Brisolo;

/// <summary>Once the gates are passed: when the lucky draw shows its button and which of its views opens.</summary>
public static partial class RealEventManager
{
    const float SecondsBetweenChecks = 1;

    static bool isInit;

    public static bool IsOpen => Service is { Shown: not ERealEventStep.None };

    static bool HasSomethingToShow => isInit && Zt.WebRequest.IsInternetReachable && Service is { IsInSeason: true } or { HasLastSeasonResult: true };

    public static async Steps Init()
    {
        if (Service == null || !Zt.WebRequest.IsInternetReachable)
            return;
        await Service.SyncSeason();
        isInit = true;
    }

    /// <summary>Keeps the button in step with the connection, for the rest of the run.</summary>
    public static async Steps CheckNetwork()
    {
        bool isOnline = false;
        while (Service is { } service)
        {
            if (isOnline != Zt.WebRequest.IsInternetReachable)
            {
                isOnline = !isOnline;
                service.HasButton = HasSomethingToShow;
                if (!isOnline)
                    service.Shown = ERealEventStep.None;
                else if (!isInit)
                    await gameManager.OpenRealEvent();
            }

            await Yielders.WaitForSeconds(SecondsBetweenChecks);
        }
    }

    /// <summary>Only a result that waits opens by itself; a season just has its button.</summary>
    public static async Steps OpenAtAppOpen()
    {
        await Init();
        Service?.HasButton = HasSomethingToShow;
        if (Service is { HasLastSeasonResult: true })
            await Open(isCheckInit: false);
    }

    public static async Steps Open(bool isCheckInit)
    {
        if (isCheckInit)
            await Init();
        if (HasSomethingToShow)
            Service!.Shown = Service.HasEntered ? ERealEventStep.EntryComplete : ERealEventStep.Main;
    }
}
