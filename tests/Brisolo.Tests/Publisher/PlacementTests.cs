/*
 * Runs the video offers of the game through one shared sequence of presses. The theory picks a row
 * by name, and the row opens a game, brings up the offer and returns a press together with a count
 * of grants. The press then goes through Videos.Play with an unavailable, a closed and a watched
 * video, in that order. The counts read the live game, so an offer is only good for the game its
 * row has opened.
 */
using Game.StaffRoom;
using Rv;
using Zt;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Publisher;

/// <summary>Every place in the game that offers a video keeps the same promises. Whoever adds such a place adds a row.</summary>
public sealed partial class PlacementTests
{
    /// <summary>Each row starts a game, brings the player before the offer, and tells how to press and how to count what was granted.</summary>
    static readonly Dictionary<string, Func<Offer>> Rows = new()
    {
        // Stars and rewards
        ["starlv_x2"] = DoubledLevel,
        ["online reward"] = OnlineMoney,

        // Pads
        ["open_table"] = PadForVideo,
        ["up_machine"] = PremiumLook,

        // Upgrades and workers
        ["player_speed"] = () => SkillForVideo(SkillTable.Player[0]),
        ["player_capacity"] = () => SkillForVideo(SkillTable.Player[1]),
        ["player_price"] = () => SkillForVideo(SkillTable.Player[2]),
        ["worker_speed"] = () => SkillForVideo(SkillTable.Workers[0]),
        ["worker_capacity"] = () => SkillForVideo(SkillTable.Workers[1]),
        ["worker_employ"] = () => SkillForVideo(SkillTable.Workers[2]),

        // The robot
        ["cleaning"] = RobotCharge,

        // Orders and visitors
        ["order_3x"] = ServedRider,

        // Boosts
        ["money_floor"] = () => GiftForVideo(ADObject.Money),
        ["boost_floor"] = () => GiftForVideo(ADObject.MoveSpeed),
        ["capa_floor"] = () => GiftForVideo(ADObject.Capacity),
        ["boost_ui"] = () => BoostForVideo(BoostKind.WorkerMoveSpeed),
        ["capa_ui"] = () => BoostForVideo(BoostKind.WorkerCapacity),
        ["money_ui"] = () => BoostForVideo(BoostKind.PlayerPriceUp),
        ["quick_out"] = () => BoostForVideo(BoostKind.FoodEatSpeed),
        ["ride on trial"] = RideForVideo,
        ["best_upgrade"] = UpgradeForVideo,

        // The map and time away
        ["offline_reward"] = DoubledAbsence,
        ["offline_plus"] = IncomeRaise,
        ["next_level"] = EarlyRestaurant,

        // Shop and outfits
        ["skin_free"] = SkinForVideos,
        ["time_reward"] = EarlyTimeReward,
        ["jewels for a video"] = () => StoreItem("Jewels3", static () => Game.Jewel / 3),
        ["gift for a video"] = () => StoreItem("GrowthGift", static () => Game.Money / 1000),
        ["rolling offer"] = BoxForVideo,

        // Staff
        ["worker_employ in the staff room"] = () => StaffForVideo(1, static staff => staff.IsUnlock ? 1 : 0),
        ["worker_speed in the staff room"] = () => StaffForVideo(0, static staff => staff.Level),
        ["staff_hire"] = DrawForVideo,
        ["staff_unlock"] = SlotForVideo,

        // Events
        ["rv_roulette"] = SpinForVideo,
        ["video_bonus"] = DeliveryForVideo,
        ["track of the pass"] = TrackForVideo,
    };

    /// <summary>
    /// The keys of the table are the test cases, so an entry there is run without further
    /// registration.
    /// </summary>
    public static TheoryData<string> Placements => [.. Rows.Keys];

    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// The three rounds use one offer in one game and both numbers are running totals, so the order
    /// matters: videos opened go 0, 1, 2 and grants go 0, 0, 1.
    /// </summary>
    [Theory]
    [MemberData(nameof(Placements))]
    public void Only_a_watched_video_grants_and_two_quick_presses_are_one(string placement)
    {
        Offer offer = Rows[placement]();
        int opened = 0;
        // The handler is added after the row has run, so a video opened while the offer is being
        // set up would not count.
        PublisherLayer.StandIn.VideoOpened += _ => opened++;

        // With no video to show, the press must neither open one nor grant anything, and must
        // leave the offer usable for the next round.
        Videos.Play(offer.Press, VideoOutcome.Unavailable);
        Assert.Equal((0, 0), (opened, offer.Grants()));

        // A video closed early is counted as opened but must grant nothing.
        Videos.Play(offer.Press, VideoOutcome.Closed);
        Assert.Equal((1, 0), (opened, offer.Grants()));

        // Adding the delegates makes one action that presses twice in a row. The total of opened
        // videos rises only from 1 to 2, so the second press must not open another.
        Videos.Play(offer.Press + offer.Press);
        Assert.Equal((2, 1), (opened, offer.Grants()));
    }

    /// <summary>Presses the control of that name, if it shows and can be pressed.</summary>
    static Action Pressing(string control) => () => ByName.Find(control)?.Click();

    /// <summary>
    /// Two level-ups are played: the window of the first is closed, and that of the second stays
    /// open for the press.
    /// </summary>
    static Offer DoubledLevel()
    {
        Open();
        foreach (bool isFirst in new[] { true, false })
        {
            Game.MaxLevelUpCheat();
            RunUntil(Singletons.uiManager.Windows.IsOpen<StarLevelUpView>, seconds: 20);
            if (isFirst)
                Singletons.uiManager.Windows.PressClose();
            GameLoop.RunSeconds(0.5f);
        }

        int payments = 0;
        long jewels = Game.Jewel;
        // Counts the times jewels rise, whatever the amount. The right side is worked out before
        // either variable changes, so the new amount is compared with the last one seen: 5 to 8
        // adds a payment, 8 to 6 only lowers the mark to 6.
        Game.JewelChange += () => (payments, jewels) = (payments + (Game.Jewel > jewels ? 1 : 0), Game.Jewel);
        return new(Pressing("AdButton"), () => payments);
    }

    static Offer RobotCharge()
    {
        Open();
        Singletons.uiManager.OpenCleanerButton(showButton: false);
        Singletons.uiManager.CleanerUIOpen();
        // The level itself is the count, so it has to be zero in a fresh game.
        return new(Pressing("CleanerADButton"), () => Game.CleanerSpeedLevel);
    }

    static Offer OnlineMoney()
    {
        Open();
        Game.Money = 900;
        Singletons.uiManager.OnlineRewardUIOpen();
        // One grant is 300 on top of the 900 set above: 1200 counts 1 and 1500 counts 2.
        return new(Pressing("OnlineRewardADButton"), () => (Game.Money - 900) / 300);
    }

    static Offer SkillForVideo(Skill skill)
    {
        Open("AB_DRAW=0");
        Hire(1);
        // The player's skills and the workers' skills have their buttons in different windows, so
        // the table that holds the skill decides which one to open.
        if (SkillTable.Player.Contains(skill))
            Singletons.uiManager.PlayerUpgradeUIOpen();
        else
            Singletons.uiManager.HRUpgradeUIOpen(Zone.Zone_1);
        // Read after the hire above, so that whatever the hire changed is not taken for a grant.
        int before = skill.Level(Zone.Zone_1);
        return new(Pressing($"Upgrade{skill.Name}ADButton"), () => skill.Level(Zone.Zone_1) - before);
    }

    static Offer PremiumLook()
    {
        Open();
        Node grill = Game.ZoneNodes[0].OfType<CoffeeMachineNode>().First();
        grill.upgradeArea!.CreateForCheat();
        RunUntil(Singletons.uiManager.UpgradeObjectView.IsActiveAnyone);
        // The card is chosen once, here; the offer's own press only touches the video button.
        Pressing("Look3Card")();
        int stars = Game.CurInstanceData!.stageStarExp;
        // One grant is four points of star experience, so a gain of 3 counts 0 and a gain of 8
        // counts 2.
        return new(Pressing("VideoLookButton"), () => (Game.CurInstanceData.stageStarExp - stars) / 4);
    }

    /// <summary>
    /// The index starts at zero while the control names start at one: index 0 presses
    /// Staff1VideoButton. The staff member is looked up again at each count, so the present state
    /// is read.
    /// </summary>
    static Offer StaffForVideo(int index, Func<StaffRoomInst, long> grants)
    {
        Open();
        Unlock(1);
        Singletons.uiManager.StaffUIOpenNoTransition(isForceOpen: true);
        return new(Pressing($"Staff{index + 1}VideoButton"), () => grants(StaffRoomManager.CurStageStaff[index]));
    }

    static Offer PadForVideo()
    {
        Begin(switches: "AB_TABLEAD=1");
        DoorCreateArea pad = Game.ZoneDoorCreateAreas[0][0];
        (pad.IsADArea, pad.Object.Active) = (true, false);
        // The pad was marked and then switched off, so it comes on here with the mark already set.
        pad.Object.Active = true;
        Vector3 beside = Cook.Object.Position;
        // Grants are read from the analytics count of rewarded videos for this placement, not from
        // the table itself.
        return new(StepOnAndWait, () => AnalyticsForStageData.GetShowRewardAdCount(Vantrel.Liftdeck.Ads.EPlacement.open_table, isEvent: false));

        void StepOnAndWait()
        {
            // Going back to the starting place first makes each press a new step onto the pad,
            // even when two follow each other.
            Cook.ThisAgent.Warp(beside);
            GameLoop.RunSeconds(0.1f);
            StandAt(pad);
            GameLoop.RunSeconds(2.6f);
            // Either the slide is back at zero or the pad has left the scene; a pad that stays
            // half charged would fail here.
            Assert.True(pad.adSlide!.LocalScale.Y == 0 || !pad.Object.ActiveInHierarchy, "The pad is left charged.");
        }
    }

    /// <summary>
    /// Press can be called repeatedly and combined with itself. Grants gives the total since the
    /// row was set up, not since the last call.
    /// </summary>
    sealed record Offer(Action Press, Func<long> Grants);
}
