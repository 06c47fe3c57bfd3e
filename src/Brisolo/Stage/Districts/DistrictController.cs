using Vantrel.Statics;

namespace Brisolo;

/// <summary>All plots around a restaurant, in the order in which they open: each is tied to a star level that promises land.</summary>
public sealed class DistrictController : Component
{
    public DistrictArea[] DistrictAreas = [];

    /// <summary>Plots that open a whole zone.</summary>
    public DistrictArea[] SpecialDistrictAreas = [];

    public DistrictArea[] TotalDistrictAreas => field ??= [.. DistrictAreas, .. SpecialDistrictAreas];

    /// <summary>Tells where to look at a plot that is for sale now.</summary>
    public void Open(bool isSpecial, int index, out SceneObject? focusTransform) => focusTransform = PlotAt(isSpecial, index)?.thisTransform;

    public bool IsExpand(bool isSpecial, int index) => PlotAt(isSpecial, index)?.thisState == EDistrictAreaState.Expand;

    protected override void OnEnable() => Init(gameManager.StageId);

    void Init(int stageId)
    {
        int prestige = gameManager.CurInstanceData?.stagePrestigeStarLevel ?? 0;
        int levels = StarLevelHelper.GetMaxStarLevelInGroup(stageId);
        bool isFirstTime = stageId == 0 && prestige == 0;
        int plots = 0;
        int halls = 0;
        for (int level = prestige * levels; level < (prestige + 1) * levels; level++)
        {
            if (StarLevelHelper.RowOf(stageId, level) is not { } row)
                continue;
            EStarLevelRewardType[] rewards = [row.RewardType1, row.RewardType2, row.RewardType3];
            if (Array.Exists(rewards, StarLevelHelper.IsLockArea))
                PlotAt(isSpecial: false, plots++)?.Set(row.Level, isPlayDirectionArea: false);
            else if (Array.Exists(rewards, StarLevelHelper.IsLockSpecialArea))
                PlotAt(isSpecial: true, halls++)?.Set(row.Level, isFirstTime);
        }
    }

    DistrictArea? PlotAt(bool isSpecial, int index) => (isSpecial ? SpecialDistrictAreas : DistrictAreas).ElementAtOrDefault(index);
}
