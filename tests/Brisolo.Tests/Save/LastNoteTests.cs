/*
 * Ends the game between the last payment on a pad, or the opening scene, and what should follow,
 * and checks that the next start makes up for it. Pay walks up to a pad and stops as soon as
 * nothing is owed; Leave quits and begins again with the same folder.
 */
using Brisolo.OnBoarding;
using Rv;
using Vantrel.Statics;
using static Brisolo.Singletons;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Save;

/// <summary>Whoever leaves while the last note of a payment still flies has all that it was to bring at the next start.</summary>
public sealed class LastNoteTests : IDisposable
{
    readonly SaveFolder folder = new();

    public LastNoteTests() => Begin(folder.Path);

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_first_table_still_starts_the_online_rewards_and_ends_its_step_of_the_guide()
    {
        guideManager.GuideIndex = GuideIndex.Create_Door;
        PayAndLeave(gameManager.ZoneDoorCreateAreas[0][0]);
        // The payment for the door must not count as one for a table.
        Assert.False(GameCtrl.inst.IsCreateTable);

        PayAndLeave(gameManager.ZoneTableAreas[0][0]);
        Assert.True(GameCtrl.inst.IsCreateTable);
        RunUntil(() => guideManager.GuideIndex == GuideIndex.Create_Coffee_Machine);
    }

    [Fact]
    public void A_table_on_the_island_still_counts_once_for_its_quest()
    {
        GoTo(StageManager.EVENT_STAGE_START_ID);
        BuildFirst(1);
        PayAndLeave(gameManager.ZoneTableAreas[0][0]);
        // The second visit shows that coming back does not count the table again.
        for (int visit = 0; visit < 2; visit++)
        {
            GoTo(StageManager.EVENT_STAGE_START_ID);
            Assert.Equal(1, GameFeatures.Get<EventStageQuestManager>().Quests.Single(IsForTables).Count);
            GoTo(0);
        }

        static bool IsForTables(EventStageQuestInst quest) => quest.Row.QuestConditionTypeEnum == EQuestConditionType.QCN_E_CREATE_TABLE;
    }

    [Fact]
    public void Whoever_leaves_during_the_opening_scene_comes_back_in_the_clothes_of_the_new_restaurant()
    {
        gameManager.SkipTutorialsCheat();
        StageManager.MarkOpened(1);
        GoTo(1);
        Pay(gameManager.ZoneDoorCreateAreas[0][0]);
        RunUntil(static () => CafeOpening.isOnBoarding);
        // The old clothes at this point prove that the new ones below come with the next start.
        Assert.Equal(0, skinManager.SelectedSkinIndex);

        Leave();
        Assert.Equal((1, true), (skinManager.SelectedSkinIndex, skinManager.HasSkin(Skin.Data[1].id)));
    }

    void PayAndLeave(PaidArea pad)
    {
        Pay(pad);
        // Nothing is owed, yet the pad has not counted the payment: this is the moment in which to
        // leave. Were it past, the test would prove nothing.
        Assert.Equal(0, pad.TimesPaid);
        Leave();
    }

    static void Pay(PaidArea pad)
    {
        RunUntil(() => pad.IsOnOffer && !followCamera.IsFocusing, seconds: 20);
        gameManager.Money = 1_000_000;
        StandAt(pad);
        RunUntil(() => pad.MoneyOwed == 0);
    }

    void Leave()
    {
        GameLoop.Quit();
        Begin(folder.Path);
    }

    static void GoTo(int stageId)
    {
        Assert.True(gameManager.StageChange(stageId));
        // StageChange only begins the change; loading goes on over the following frames.
        RunUntil(static () => !gameManager.isLoading, seconds: 10);
    }
}
