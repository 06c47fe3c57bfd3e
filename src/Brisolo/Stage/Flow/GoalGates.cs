namespace Brisolo;

/// <summary>What a new player of the first restaurant meets only after some of its goals. Elsewhere all of it is there at once.</summary>
public sealed class GoalGates : IFeature
{
    const int VIP_OPEN_FLOW_INDEX = 3;
    const int VIP_OPEN_FLOW_PROGRESSINDEX = 1;
    const int INTERSTITIAL_OPEN_FLOW_INDEX = 1;
    const int INTERSTITIAL_OPEN_FLOW_PROGRESSINDEX = 1;

    bool isInterstitialTime;

    /// <summary>VIP customers may come.</summary>
    public bool CheckVIPCustomerTime => Game.StageId > 0 || Game.Goals.IsPast(VIP_OPEN_FLOW_INDEX, VIP_OPEN_FLOW_PROGRESSINDEX);

    static GameManager Game => Singletons.gameManager;

    /// <summary>The player is far enough for adverts and their rewards. Once true, it stays true.</summary>
    public bool CheckInterstitialTime() => isInterstitialTime |= Game.StageId > 0 || Game.ABFirstInterstitial switch
    {
        0 => Game.Goals.IsPast(INTERSTITIAL_OPEN_FLOW_INDEX, INTERSTITIAL_OPEN_FLOW_PROGRESSINDEX),
        1 => GuideManager.Instance?.GuideIndex > GuideIndex.Hire_Cashier,
        _ => false,
    };
}
