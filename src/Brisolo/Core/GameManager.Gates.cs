namespace Brisolo;

/// <summary>What a new player of the first restaurant meets only after some of its goals. Elsewhere all of it is there at once.</summary>
public sealed partial class GameManager
{
    const int VIP_OPEN_FLOW_INDEX = 3;
    const int VIP_OPEN_FLOW_PROGRESSINDEX = 1;
    const int INTERSTITIAL_OPEN_FLOW_INDEX = 1;
    const int INTERSTITIAL_OPEN_FLOW_PROGRESSINDEX = 1;

    bool isInterstitialTime;

    /// <summary>Guests who pay more find their way here.</summary>
    public bool CheckVIPCustomerTime => StageId > 0 || IsFlowPast(VIP_OPEN_FLOW_INDEX, VIP_OPEN_FLOW_PROGRESSINDEX);

    /// <summary>The player knows his way about: from now on there may be adverts, and what they give.</summary>
    public bool CheckInterstitialTime() => isInterstitialTime |= StageId > 0 || ABFirstInterstitial switch
    {
        0 => IsFlowPast(INTERSTITIAL_OPEN_FLOW_INDEX, INTERSTITIAL_OPEN_FLOW_PROGRESSINDEX),
        1 => GuideManager.Instance?.GuideIndex > GuideIndex.Hire_Cashier,
        _ => false,
    };

    /// <summary>Shows the buttons of everything that is open.</summary>
    public void ActiveButtons() => ActiveFocusGoalButton();

    /// <summary>Takes up the guide where it was left. It waits by itself for what is not there yet.</summary>
    public void StageGuideActive()
    {
        GuideManager.Instance?.DisableGuide();
        GuideActiveEvent?.Invoke(true);
    }

    bool IsFlowPast(int flow, int goal) => StageFlowIndex.ElementAtOrDefault(flow) > goal;
}
