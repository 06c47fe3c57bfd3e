/*
 * Checks the star pass: which rewards may be claimed, what they bring, and how the tutorial leads
 * to the first one. The tests set stageStarLevel by hand or earn it through StarLevelManager,
 * unlock tracks directly or by watching videos, and then claim through Pass or by a button.
 * Unlocks and claims belong to a restaurant, so the stage has to be entered before its pass is
 * used.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Game.Tutorial;
using Vantrel.Statics;
using static Brisolo.BattlePathManager.EBattlePathType;
using static Brisolo.Tests.Restaurant;
using static Brisolo.Tests.Shop.Shopper;

namespace Brisolo.Tests.Events;

public sealed class StarPassTests : IDisposable
{
    /// <summary>
    /// A member of the class goes before names from a using static, so plain Manager means the
    /// track here.
    /// </summary>
    const BattlePathManager.EBattlePathType Manager = BattlePathManager.EBattlePathType.Manager;

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static BattlePathManager Pass => BattlePathManager.Instance;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_reward_needs_its_level_and_its_track_and_the_top_one_the_one_beside_it()
    {
        Open();
        Game.CurInstanceData!.stageStarLevel = 2;
        Assert.Equal([(0, Free), (1, Free), (2, Free)], Pass.Waiting);

        BattlePathManager.Open();
        Videos.Play(static () => Press("CeoTrackVideoButton"));
        // The film for the top track has no effect while the manager's track is locked, so it has
        // to be watched again below.
        Assert.False(BattlePathManager.IsUnlocked(Ceo));
        Videos.Play(static () => Press("ManagerTrackVideoButton"));
        Videos.Play(static () => Press("CeoTrackVideoButton"));

        // The order of the calls is the test: level 3 isn't reached, the top reward waits for the
        // manager's of the same level, and a second claim brings nothing.
        Assert.Equal([false, false, true, true, false],
            [Pass.Claim(3, Free), Pass.Claim(1, Ceo), Pass.Claim(1, Manager), Pass.Claim(1, Ceo), Pass.Claim(1, Ceo)]);
    }

    [Fact]
    public void Each_restaurant_has_its_own_pass_with_its_own_outfit_at_the_end()
    {
        EnterStage(1);
        Game.CurInstanceData!.stageStarLevel = 11;
        BattlePathManager.Unlock(Manager, stageId: 0);
        // The track was unlocked for stage 0, which must not count in stage 1.
        Assert.False(Pass.Claim(11, Manager));
        BattlePathManager.Unlock(Manager, stageId: 1);
        BattlePathManager.Unlock(Ceo, stageId: 1);

        Assert.True(Pass.Claim(11, Manager) && Pass.Claim(11, Ceo));
        Assert.Equal([20], Game.SkinUnlockId.Where(static id => id >= 19));
    }

    [Fact]
    public void A_game_that_ends_right_after_a_claim_has_given_it_exactly_once()
    {
        Begin(folder.Path);
        Furnish();
        Game.CurInstanceData!.stageStarLevel = 1;
        Singletons.uiManager.Windows.Open<BattlePathView>();
        long jewels = Game.Jewel;
        Press("Free1ClaimButton");

        folder.KillAndStart();
        Assert.Equal((jewels + 1, EClaimState.Claimed), (Game.Jewel, Pass.StateOf(0, Free)));
    }

    [Fact]
    public void A_reward_that_is_taken_goes_on_showing_what_it_has_brought()
    {
        Open();
        int level = Enumerable.Range(0, 10).First(static level => Pass.ShownAt(level, Free)[0].Type == ERewardType.Money);
        Game.CurInstanceData!.stageStarLevel = level;
        // Leaves room for just 5 more, so the claim brings 5 however large the reward is. Money is
        // emptied afterwards to show that the 5 is remembered and not worked out again from the
        // room there is now.
        Game.Money = int.MaxValue - 5;
        Pass.Claim(level, Free);
        Game.Money = 0;
        Assert.Equal([new Prize(ERewardType.Money, 5)], Pass.ShownAt(level, Free));
    }

    [Fact]
    public void The_first_level_brings_the_tutorial_which_ends_only_with_a_claim()
    {
        Open();
        TutorialManager.SetCompleteTutorial(ETutorialType.BattlePath, isComplete: false);
        // Exactly the experience that level 0 of stage 0 asks for, which lifts the restaurant to
        // level 1 and starts the tutorial.
        StarLevelManager.AcquireExp(StarLevelHelper.GetNeedExp(0, 0), default);
        PlainPlayer newcomer = Players.Newcomer();

        newcomer.PlayUntil(static () => TutorialManager.PointedAt?.Name == "Free1ClaimButton", seconds: 40);
        Singletons.uiManager.Windows.PressClose();
        GameLoop.RunSeconds(5);
        // Closing the window isn't enough to get away: five seconds later the pass is open and the
        // tutorial still goes on.
        Assert.True(BattlePathManager.IsOpen && TutorialManager.IsPlaying);

        newcomer.PlayUntil(static () => !BattlePathManager.IsOpen, seconds: 20);
        Assert.True(TutorialManager.IsCompleteTutorial(ETutorialType.BattlePath));
        Assert.Empty(Pass.Waiting);
    }
}
