namespace Brisolo;

/// <summary>Shows the decorations of the season and hides what they replace, each time it is switched on.</summary>
public sealed class SeasonCheck : Component
{
    /// <summary>The last stage in which it decorates; -1 for all.</summary>
    public int stageID = -1;

    public SceneObject[] halloweenEnableObj = [];
    public SceneObject[] halloweenDisableObj = [];
    public SceneObject[] christmasEnableObj = [];
    public SceneObject[] christmasDisableObj = [];

    protected override void OnEnable()
    {
        if (!SeasonManager.SEASON_CHECK_ACTIVE)
            return;
        bool isMeant = stageID == -1 || stageID >= gameManager.StageId;
        Dress(halloweenEnableObj, halloweenDisableObj, isInSeason: false);
        Dress(christmasEnableObj, christmasDisableObj, isInSeason: false);
        if (isMeant && SeasonManager.IsHalloween)
            Dress(halloweenEnableObj, halloweenDisableObj, isInSeason: true);
        if (isMeant && SeasonManager.IsChristmas)
            Dress(christmasEnableObj, christmasDisableObj, isInSeason: true);
    }

    static void Dress(SceneObject[] decorations, SceneObject[] replaced, bool isInSeason)
    {
        foreach (SceneObject thing in decorations)
            thing.Active = isInSeason;
        foreach (SceneObject thing in replaced)
            thing.Active = !isInSeason;
    }
}
