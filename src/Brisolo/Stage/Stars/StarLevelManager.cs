namespace Brisolo;

/// <summary>
/// The stars of all restaurants. What is built or made better brings some; enough of them raise the restaurant's level,
/// and a level brings presents, see <see cref="Brisolo.StarLevelUpManager"/>.
/// </summary>
public static partial class StarLevelManager
{
    public static StarLevelUpManager StarLevelUpManager { get; private set; } = new();

    /// <summary>A window tells of a new level.</summary>
    public static bool IsOpenView => StarLevelUpManager.IsOpenView;

    /// <summary>How many such windows wait for their turn.</summary>
    public static int GetReservedViewCount => StarLevelUpManager.GetReservedViewCount();

    /// <summary>Listens to whoever gives stars.</summary>
    public static void Init()
    {
        UnInit();
        StarLevelHelper.Register(AcquireExp);
        StarLevelHelper.RegisterValue(AcquireExp);
    }

    public static void UnInit()
    {
        StarLevelUpManager = new StarLevelUpManager();
        StarLevelHelper.UnRegister(AcquireExp);
        StarLevelHelper.UnRegisterValue(AcquireExp);
    }

    /// <summary>The player has come to a restaurant: its stars are shown, and everything that its levels opened opens again.</summary>
    public static void Set()
    {
        if (gameManager.CurInstanceData is not { } record)
            return;
        int need = StarLevelHelper.GetNeedExp(record.stageId, record.stageStarLevel);
        uiManager.ProgressUI.Set(
            isLevelUp: false, record.stageStarLevel, record.stageStarExp, record.stageStarExp, need, default, isAnimationDelayTime: false);
        ReleaseReward();
        for (int level = 0; level <= record.stageStarLevel; level++)
            StarLevelUpManager.LoadReward(record.stageId, level);
    }

    /// <summary>Takes back what another restaurant had opened.</summary>
    static void ReleaseReward()
    {
        phoneOrderManager.Close();
        troubleManager.DisAppearTrouble();
        uiManager.CloseCleanerButton();
        gameManager.CurStage.CloseNewVehicle();
    }
}
