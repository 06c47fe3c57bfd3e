namespace Brisolo;

/// <summary>What a new player of the first restaurant meets only after some of its goals. Elsewhere all of it is there at once.</summary>
public sealed class GoalGates : IFeature
{
    const int EVENT_STAGE_OPEN_PROGRESS = 70;       // percent

    // A row of goals, and the goal in it that opens the gate; both count from 0.
    static readonly (int Row, int Goal) Interstitial = (1, 1);
    static readonly (int Row, int Goal) HrButton = (1, 2);
    static readonly (int Row, int Goal) Vip = (3, 1);
    static readonly (int Row, int Goal) InviteButton = (3, 3);
    static readonly (int Row, int Goal) CleanerButton = (4, 1);
    static readonly (int Row, int Goal) SkinButton = (5, 4);
    static readonly (int Row, int Goal) RollingOfferButton = (6, 1);
    static readonly (int Row, int Goal) TotalUpgradeButtonOnEvents = (0, 1);

    bool isInterstitialTime;

    public bool CheckVIPCustomerTime => IsOpen(Vip);

    public bool CheckSkinButtonTime => IsOpen(SkinButton);

    public bool CheckRollingOfferButtonTime => IsOpen(RollingOfferButton);

    public bool CheckInviteButtonTime => IsOpen(InviteButton);

    public bool CheckCleanerButton => IsOpen(CleanerButton);

    /// <summary>Events have no staff room. Elsewhere it comes with a goal or with the office, as the switch says.</summary>
    public bool CheckHrRoomButtonTime => !gameManager.IsEventStage() && gameManager.ABStaffRoom switch
    {
        Switches.StaffDraws => IsOpen(HrButton),
        Switches.StaffRoom => gameManager.GetCreatedHROffice(gameManager.StageId),
        _ => false,
    };

    /// <summary>Who looks at an event this early in the first restaurant is counted in the statistics.</summary>
    public bool IsInvokeAnalyticsForEventStageButtonClick => gameManager.StageId == 0 && gameManager.StageProgress < EVENT_STAGE_OPEN_PROGRESS;

    /// <summary>The player is far enough for adverts and their rewards. Once true, it stays true.</summary>
    public bool CheckInterstitialTime() => isInterstitialTime |= gameManager.StageId > 0 || gameManager.ABFirstInterstitial switch
    {
        0 => IsOpen(Interstitial),
        1 => GuideManager.Instance?.GuideIndex > GuideIndex.Hire_Cashier,
        _ => false,
    };

    /// <summary>Only events have this button. One that is not open now is judged by its record.</summary>
    public bool CheckPlayerTotalUpgradeButtonTime(int stageId)
    {
        IEnumerable<int> reached = stageId == gameManager.StageId ? gameManager.StageFlowIndex : gameManager.GetInstanceData(stageId)?.stageFlowIndex ?? [];
        return gameManager.IsEventStage(stageId) && reached.ElementAtOrDefault(TotalUpgradeButtonOnEvents.Row) > TotalUpgradeButtonOnEvents.Goal;
    }

    // Whoever owns another restaurant has met it there, even if that was on an earlier day.
    void IFeature.EnterStage() => isInterstitialTime |= gameManager.StageOpenings.OpenCount > 1;

    static bool IsOpen((int Row, int Goal) gate) => gameManager.StageId > 0 || gameManager.Goals.IsPast(gate.Row, gate.Goal);
}
