/*
 * Does the work behind many of the shortcuts on GameManager, which passes those calls straight on
 * to here. BuildAll and GoTo are routines that wait for the game to be ready between steps, so a
 * component has to start them; the rest have no waits of their own. The day count lives in
 * Preferences and so outlasts the session.
 */
using Game.Staff;
using Game.StaffRoom;
using Game.Tutorial;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the developers' shortcuts give.</summary>
static class Cheats
{
    internal const int Jewels = 10;
    internal const int Tokens = 100;

    const long Notes = 10_000;
    const string DayKey = "gm_fd_24_cheat";
    const int MostDays = 36_500;
    const float SecondsForGoals = 0.5f;     // until the next pads have appeared

    /// <summary>
    /// Scales with the restaurant's money unit: a unit of 5 makes 50,000.
    /// </summary>
    internal static long Money => Notes * gameManager.MoneyUnit;

    /// <summary>Whole days by which a tester has moved the calendar on.</summary>
    internal static int Day
    {
        // A stored value outside 0 to 36,500 is pulled into that range on reading.
        get => Math.Clamp(Preferences.GetInt(DayKey), 0, MostDays);
        set => Preferences.SetInt(DayKey, value);
    }

    /// <summary>
    /// The stored count and the running calendar move on together, one day each.
    /// </summary>
    internal static void GoToNextDay()
    {
        Day++;
        Calendar.Skip(TimeSpan.FromDays(1));
    }

    /// <summary>Gives the stars of one counter after the other, until the restaurant's last level is full.</summary>
    internal static void FillStarLevel()
    {
        int stars = StarLevelHelper.GetExp(EStarLevelFacilityType.Counter, isBasic: false);
        // Whole counters only: 50 stars each and a maximum of 1,020 give 20 rounds. Without stars
        // the count is 0, which also avoids a division by zero.
        for (int counters = stars == 0 ? 0 : StarLevelHelper.GetMaxExp(gameManager.StageId) / stars; counters > 0; counters--)
            StarLevelHelper.AcquireExp(EStarLevelFacilityType.Counter, gameManager.CurStage.Player.Object.Position, isBasic: false);
    }

    internal static void UnlockStaff(int count)
    {
        foreach (StaffRoomInst staff in StaffRoomManager.CurStageStaff.Take(count))
            StaffRoomManager.StageStaffUnlock(staff, enable: true, newStaff: false);
        StaffRoomManager.StaffUpdate(init: true);
    }

    internal static void Draw(Action draw)
    {
        if (StaffManager.IsOn)
            draw();
    }

    /// <summary>One thing after the other, as a player would get them, so that goals, stars and rewards all agree.</summary>
    internal static async Steps BuildAll(int count)
    {
        SkipGuide();
        SetTutorials(areComplete: true);
        for (; count > 0; count--)
        {
            // Waits at least once a round, so that the pads brought by the last purchase can be
            // found, then goes on waiting until the player is free, the café's opening is over and
            // no popup is open.
            do
                await Yielders.WaitForSeconds(SecondsForGoals);
            while (!PlayerSpot.IsPlayerFree || OnBoarding.CafeOpening.isOnBoarding || uiManager.OpenPopupCount > 0);
            // A locked expansion is tried only when no pad is on offer. Without either the routine
            // ends, however much of the count is left.
            if ((PaidArea.OnOffer().FirstOrDefault() ?? LockedExpansion()) is not { } pad)
                return;
            pad.CreateForCheat();
            if (pad is GradeArea { IsUpgrade: true } upgrade)
                upgrade.TakeFirstLook();
        }
    }

    /// <summary>One of everything that the quests of the day count.</summary>
    internal static void CountQuests()
    {
        for (ERollingQuestType type = 0; type < ERollingQuestType.Total; type++)
            RollingQuestEventTrigger.EventOccurred(type, 1);
    }

    internal static void SetTutorials(bool areComplete)
    {
        TutorialManager.AbandonAll();
        foreach (ETutorialType type in Enum.GetValues<ETutorialType>())
            TutorialManager.SetCompleteTutorial(type, areComplete);
    }

    internal static void CrowdHud()
    {
        UIManager ui = uiManager;
        gameManager.JewelCheat();
        gameManager.TokenCheat();
        gameManager.AllBoostsCheat();
        ui.OnlineRewardUIOpen();
        gameManager.TroubleCheat();
        RollingQuestManager.Play();
        ui.StageProgressUI.ShowProgress();

        // These are put up only when they are first wanted.
        ui.CleanerButton.Object.Active = true;
        ui.PhoneOrders.OpenButton();
        foreach (SceneObject button in ui.Places.Left.Children.Concat(ui.Places.Right.Children))
            button.Active = true;
    }

    internal static async Steps GoTo(int stageId)
    {
        if (gameManager.StageChange(stageId) && !gameManager.IsEventStage(stageId))
        {
            gameManager.StageOpenings.StageOpen(stageId);
            // This mark only rises: going to 3 turns a stored 2 into 4 and leaves a 6 alone.
            gameManager.StageManager.OpendedLastStageCheat = Math.Max(gameManager.StageManager.OpendedLastStageCheat, stageId + 1);
        }

        // Holds the routine until loading is over, also when the change was refused.
        await Wait.While(static () => gameManager.isLoading);
    }

    /// <summary>
    /// Looks in the first list only, and gives null when no live pad there is still unexpanded.
    /// </summary>
    static ExpandStageArea? LockedExpansion() => gameManager.ZoneExpandStageArea[0].Find(static pad => pad.IsLive && !pad.IsExpand);

    static void SkipGuide()
    {
        if (gameManager.StageId != 0 || GuideManager.Instance is not { } guide)
            return;
        // An index equal to the guide's length lies one past its last step.
        guide.GuideIndex = (GuideIndex)gameManager.CurStage.Guide.Length;
        guide.InActive();
    }
}
