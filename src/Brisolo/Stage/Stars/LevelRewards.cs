/*
 * Maps each kind of star level reward to its picture and to the action that opens it. The table
 * starts with the single rewards, and the static constructor adds the numbered series. In picks
 * from a level's row those that are listed and apply to the present game; IconOf and Give then
 * look them up. Most actions pass on whether the reward is new or only restored, so that effects
 * and timed boosts aren't repeated.
 */
using Game.Staff;
using Vantrel.Statics;
using static Brisolo.LevelReward;
using static Vantrel.Statics.EStarLevelRewardType;

namespace Brisolo;

/// <summary>What each reward of a star level opens.</summary>
static class LevelRewards
{
    static readonly Dictionary<EStarLevelRewardType, LevelReward> All = new()
    {
        [WorkerSpeedUp] = Once(LevelUpRewardId.WorkerSpeedUp, static () => uiManager.WorkerMoveSpeedBoostADReward()),
        [WorkerCapacityUp] = Once(LevelUpRewardId.WorkerCapacityUp, static () => uiManager.WorkerCapacityBoostADReward()),
        [FastEat] = Once(LevelUpRewardId.FastEat, static () => uiManager.FoodEatSpeedBoostADReward()),
        [WorkerChangeInAppearance0] = Plain(LevelUpRewardId.WorkerChangeInAppearance, static isLoadReward => Stage.ChangeWorkerSkin(1, isLoadReward)),
        [WorkerChangeInAppearance1] = Plain(LevelUpRewardId.WorkerChangeInAppearance, static isLoadReward => Stage.ChangeWorkerSkin(2, isLoadReward)),
        [NewStage] = Plain(LevelUpRewardId.NewStage, static _ => gameManager.StageOpenings.MarkIfEarned(gameManager.StageId + 1)),
        [ShowSpecialOrder] = Plain(LevelUpRewardId.SpecialOrder, static isLoadReward => phoneOrderManager.Open(isLoadReward)),
        [StageBuffInWorldMap] = new(LevelUpRewardId.StageBuffInWorldMap),
        [NewVehicle] = Plain(LevelUpRewardId.NewVehicle, static _ => Stage.OpenNewVehicle(1)),
        [Zone1Unlock] = Land(LevelUpRewardId.ZoneUnLock, isSpecial: true, 0),
        [Zone2Unlock] = Land(LevelUpRewardId.ZoneUnLock, isSpecial: true, 1),
        [MapUnLock] = Plain(LevelUpRewardId.Map, static isLoadReward => gameManager.OpenWorldMapButton(isLoadReward)),
        [CleanBotUnlock] = Plain(LevelUpRewardId.CleanBot, static isLoadReward => uiManager.OpenCleanerButton(showButton: !isLoadReward)),
        [DisturbingCustomerUnlock] = Plain(LevelUpRewardId.DistarbingCustumer, static isLoadReward => troubleManager.AppearTrouble(isLoadReward)),
        [EventStageUnlock] = Plain(LevelUpRewardId.EventStage, static isLoadReward => gameManager.ActiveEventStageButton(isLoadReward)),
        [RollingQuestUnlock] = Plain(LevelUpRewardId.RollingQuest, static _ => RollingQuestManager.Play()),
    };

    /// <summary>
    /// Read anew at each call, because the table outlives a stage and its actions must reach the
    /// one the player is in now.
    /// </summary>
    static Stage Stage => gameManager.CurStage;

    static LevelRewards()
    {
        // The series must have consecutive enum values, since the distance between first and last
        // gives the count: NewStructure0 + 2 opens structure 2.
        for (int i = 0; i <= NewStructure3 - NewStructure0; i++)
        {
            // The lambda runs long after the loop; without this copy, all structures would share
            // the final value of i.
            int index = i;
            All[NewStructure0 + i] = Plain(LevelUpRewardId.NewStructure, isLoadReward => Stage.OpenStructure(index, isLoadReward));
        }

        for (int i = 0; i <= Region8UnLock - Region0UnLock; i++)
            All[Region0UnLock + i] = Land(LevelUpRewardId.RegionUnLock, isSpecial: false, i);
        // All draws share one action, and Once keeps it from showing again when the stage is
        // restored.
        for (EStarLevelRewardType draw = StaffDraw1; draw <= StaffDraw4; draw++)
            All[draw] = Once(LevelUpRewardId.StaffDraw, LevelDraws.Show);
    }

    /// <summary>What a level opens as the game is now.</summary>
    internal static IEnumerable<EStarLevelRewardType> In(StarLevelInfo row) => row.Rewards.Where(static reward => All.ContainsKey(reward) && Opens(reward));

    /// <summary>
    /// Throws for a reward that isn't in the table, as Give does, so callers should pass only what
    /// In has returned.
    /// </summary>
    internal static LevelUpRewardId IconOf(EStarLevelRewardType reward) => All[reward].Icon;

    /// <summary>
    /// Null means there is nothing for the camera to visit; a reward without an action, such as
    /// StageBuffInWorldMap, also ends here.
    /// </summary>
    internal static SceneObject? Give(EStarLevelRewardType reward, bool isLoadReward) => All[reward].Give?.Invoke(isLoadReward);

    // Only hired workers get new clothes, only one staff system has draws, and no restaurant comes after an event.
    static bool Opens(EStarLevelRewardType reward) => reward switch
    {
        WorkerChangeInAppearance0 or WorkerChangeInAppearance1 => gameManager.IsStaffHired,
        NewStage => !gameManager.IsEventStage(),
        _ => !LevelDraws.IsDraw(reward) || LevelDraws.AreGiven,
    };

    /// <summary>
    /// Ignores whether the reward is restored: the plot is put up for sale either way, and its
    /// place is returned for the camera, or null where the stage has no districts.
    /// </summary>
    static LevelReward Land(LevelUpRewardId icon, bool isSpecial, int index) => new(icon, _ =>
    {
        Stage.OpenDistrict(isSpecial, index, out SceneObject? place);
        return place;
    });
}
