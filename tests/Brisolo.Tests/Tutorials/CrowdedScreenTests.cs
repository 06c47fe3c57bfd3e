/*
 * Brings each lesson together with each rival for the screen and checks that the player can steer
 * his cook again in the end. Lessons and Others hold the actions that make somebody ask for the
 * screen. Meet opens a new game, lets two of them come one after the other and hands over to
 * WalksAgain, which plays on by Press until nothing holds the screen and Walks succeeds. Two that
 * wait for each other show up as a run that gets nowhere within SecondsToGetFree.
 */
using Brisolo.Scripting;
using Game.Tutorial;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Tutorials;

/// <summary>Lets every lesson meet everybody else who wants the screen. Each may wait, but never for one who waits for him.</summary>
public sealed class CrowdedScreenTests
{
    const float ShortPause = 0.3f;      // of a player who presses at once, and of one who reads first
    const float LongPause = 10;
    /// <summary>
    /// Counted on the game's clock. At the long pause it allows about twenty presses.
    /// </summary>
    const float SecondsToGetFree = 200;
    const float SecondsOfRest = 4;      // in which whoever waits has his turn

    /// <summary>
    /// Needs an entry for each value of ETutorialType: All hands every value to the theory, and a
    /// missing one would throw at the lookup.
    /// </summary>
    static readonly Dictionary<ETutorialType, Action> Lessons = new()
    {
        [ETutorialType.BattlePath] = static () =>
        {
            Game.CurInstanceData!.stageStarLevel = 1;
            Ui.ProgressUI.Object.Active = true;
            TutorialManager.StartWhenFree(ETutorialType.BattlePath);
        },
        [ETutorialType.Counter] = static () =>
        {
            Counter.upgradeCount = 2;
            Counter.upgradeArea!.CreateForCheat();
        },
        [ETutorialType.Draw] = static () => Ui.StaffUIOpen(isForceOpen: true),
        [ETutorialType.WorldMap] = static () => Game.OpenWorldMapButton(isLoadReward: false),
        [ETutorialType.RollingOffer] = static () => Ui.OpenRollingOfferButtonUI(isAnimation: true),
        [ETutorialType.Roulette] = static () => Ui.ActiveRouletteBtn(true),
        [ETutorialType.SkinRoom] = static () => Ui.SkinShopOpen(isForceOpen: true),
        [ETutorialType.StaffRoom] = static () => Unlock(0),
        [ETutorialType.Delivery] = static () => Ui.OpenDeliveryButtonUI(isAnimation: true),
    };

    /// <summary>
    /// The last one is the Delivery lesson, so when Delivery itself is tested it meets its own
    /// second request.
    /// </summary>
    static readonly Dictionary<string, Action> Others = new()
    {
        ["a visitor who introduces himself"] = static () =>
            Singletons.directionManager.Play(DirectionCharacterType.Delivery, Counter.Object, static () => { }),
        ["the estate agent"] = static () => DirectionManager.Play(static () => { }),
        ["a tour of the camera"] = static () => Singletons.followCamera.Focus(
            [Counter.Object, Game.ZoneTables[0][0]!.Object], new FocusInfo(Counter.Object) { NextDelay = 1 }),
        ["a queued window"] = static () => Ui.Windows.OpenWhenFree<SaveLostView>(),
        ["money from his absence"] = static () => Ui.Windows.OpenWhenFree<OfflineRewardView>(),
        ["a star level"] = static () => StarLevelHelper.AcquireExp(500, default),
        ["a reward"] = static () => RewardPopupManager.GetRewardOpen([Vantrel.Statics.ERewardType.Jewel], [1]),
        ["another lesson"] = static () => Lessons[ETutorialType.Delivery](),
    };

    public static TheoryData<ETutorialType> All => [.. Enum.GetValues<ETutorialType>()];

    static GameManager Game => Singletons.gameManager;

    static UIManager Ui => Singletons.uiManager;

    static CounterNode Counter => Game.ZoneNodes[0].OfType<CounterNode>().First();

    /// <summary>
    /// Counts those who wait as well as those who show: a screen with nothing on it is not free
    /// while a lesson is still in the queue.
    /// </summary>
    static bool IsFree => PlainPlayer.MayWalk && WindowStack.IsScreenFree && !Singletons.followCamera.IsFocusing
        && TutorialManager.WaitingCount == 0 && !Singletons.directionManager.IsDirecting && StarLevelManager.GetReservedViewCount == 0;

    [Theory]
    [MemberData(nameof(All))]
    public void Whoever_meets_a_lesson_the_player_gets_back_to_his_cook(ETutorialType lesson)
    {
        // Eight others, two pauses and three orders make 48 games for each lesson.
        foreach ((string other, Action comes) in Others)
        {
            foreach (float pause in (float[])[ShortPause, LongPause])
            {
                Meet($"{other}, then the lesson, {pause} s", lesson, pause, comes, Lessons[lesson]);
                Meet($"the lesson, then {other}, {pause} s", lesson, pause, Lessons[lesson], comes);
                Meet($"{other} within the lesson, {pause} s", lesson, pause, Lessons[lesson], () =>
                {
                    // Waits until the hand points at something, so that the other comes in the
                    // middle of the lesson and not before it.
                    RunUntil(static () => TutorialManager.PointedAt != null, seconds: 20);
                    comes();
                });
            }
        }
    }

    static void Meet(string what, ETutorialType lesson, float pause, Action first, Action second)
    {
        Open(lesson == ETutorialType.Draw ? ["AB_DRAW=1"] : ["AB_RL_TC=99", "AB_DV_TC=99"]);
        // Has to come before both actions, so that neither finds the lesson already marked as
        // complete.
        TutorialManager.SetCompleteTutorial(lesson, isComplete: false);
        first();
        GameLoop.RunSeconds(pause);
        second();

        // WalksAgain is evaluated before the message, which therefore tells what held the screen
        // when the time was up.
        Assert.True(
            WalksAgain(pause),
            $"{what}: [{string.Join(", ", Ui.Windows.Shown.Select(static window => window.Object.Name))}] open, {TutorialManager.Playing} playing, "
            + $"{TutorialManager.WaitingCount} waiting, the hand on {TutorialManager.PointedAt?.Name}");
    }

    /// <summary>The player does what the hand says, closes whatever else there is, and steers the cook once nothing new has come for a while.</summary>
    static bool WalksAgain(float pause)
    {
        // The last moment at which the screen was taken. The cook is tried only after four free
        // seconds in a row: if a window comes at the third, the count begins anew once it is dealt
        // with.
        double freeSince = Clock.Now;
        for (double end = Clock.Now + SecondsToGetFree; Clock.Now < end; GameLoop.RunFrame())
        {
            if (IsFree && Clock.Now < freeSince + SecondsOfRest)
                continue;
            if (IsFree && Walks())
                return true;
            if (TutorialManager.PointedAt != null || Ui.Windows.Top != null)
            {
                GameLoop.RunSeconds(pause);
                // Press looks up its target by itself after the pause, for the hand may have moved
                // on in the meantime.
                Press();
            }

            freeSince = Clock.Now;
        }

        return false;
    }

    /// <summary>
    /// The hand goes first. If it points at nothing, or at something without a button, a window is
    /// closed instead.
    /// </summary>
    static void Press()
    {
        if (TutorialManager.PointedAt?.Get<Button>() is { } button)
            button.Click();
        else
            Ui.Windows.PressClose();
    }

    static bool Walks()
    {
        // That nothing holds the screen is not proof enough: half a second of steering must move
        // the cook by more than 0.5.
        Vector3 place = Cook.Object.Position;
        PushStick(-1, -1, seconds: 0.5f);
        return Vector3.Distance(place, Cook.Object.Position) > 0.5f;
    }
}
