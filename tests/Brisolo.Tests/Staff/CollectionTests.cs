/*
 * Takes drawn staff through the store, the show, the slots and the save files, mostly by pressing
 * the buttons a player would press. The constructor begins a game on its own save folder and gives
 * it furniture and the first office, without which nothing can be drawn. Give hands over staff
 * without a draw, while Press and SkipAndConfirm work the windows and wait for the show and the
 * transitions. Restart begins again on the same folder, so what a test checks afterwards must have
 * been saved before, which is why some tests flush or run a few frames first.
 */
using Brisolo.Game.Util;
using Brisolo.Shop.UI;
using Brisolo.Tests.Save;
using Game.Staff;
using Game.Tutorial;
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;
using Helper = Game.Staff.Helper;

namespace Brisolo.Tests.Staff;

/// <summary>Drawn staff as players meet it: through the store, the show and the staff screen.</summary>
public sealed class CollectionTests : IDisposable
{
    readonly SaveFolder folder = new();

    public CollectionTests()
    {
        // The game must be running before it can be furnished, so this comes first.
        Restart();
        Furnish();
        Unlock(0);

        // Or a restart would catch up on the levels that the furniture is worth, and pay their rewards.
        Game.CurInstanceData!.stageStarLevel = 2;
        GameLoop.RunSeconds(1);
    }

    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    /// <summary>
    /// The step of the show that is running, or null when none is.
    /// </summary>
    static EDirectionStep? Step => StaffManager.Draws.Direction.Step;

    /// <summary>
    /// A draw adds one to the Exp of whoever is drawn, new or not, so the sum counts draws and not
    /// different people: a pack of three gives 3.
    /// </summary>
    static int Copies => StaffManager.Inventory.Owned.Sum(static staff => staff.Exp);

    public void Dispose() => folder.Dispose();

    /// <summary>The office often brings a star level, too, whose draw is shown over the staff screen first.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_follows_the_hand_draws_for_nothing_and_has_a_helper_also_after_a_restart(bool hasLevelRisen)
    {
        OpenWithTutorial();
        if (hasLevelRisen)
        {
            // The draw itself is made without payment or show, and the next call shows it as the
            // gift of a star level. It has to be confirmed before the tutorial can go on.
            StaffManager.DrawNoPaidNoDirection(EDrawPackType.New);
            StaffManager.ShowDraw(EDrawPlaceType.LevelUp, isReDraw: false);
            SkipAndConfirm();
        }

        List<string> pressed = [];
        // Seven steps are expected. The limit of twelve ends the loop when the hand leads in
        // circles, and the comparison below then shows the way it took.
        while (!TutorialManager.IsCompleteTutorial(ETutorialType.Draw) && pressed.Count < 12)
        {
            // Either the hand points at a control or the show has begun, during which it points at
            // nothing. The latter is noted as "show" and skipped.
            RunUntil(static () => TutorialManager.PointedAt != null || Step == EDirectionStep.First);
            pressed.Add(TutorialManager.PointedAt?.Name ?? "show");
            if (TutorialManager.PointedAt is { } control)
                control.Get<Button>()!.Click();
            else
                SkipAndConfirm();
            GameLoop.RunSeconds(0.3f);
        }

        // Who is drawn is left to chance, so the expected names of the buttons are built from the
        // ID.
        StaffInst helper = StaffManager.Inventory.Owned[0];
        Assert.Equal(
            ["DrawStoreButton", "AdDrawButton", "show", "CloseButton", $"Staff{helper.ID}Button", $"Staff{helper.ID}InfoButton", "EquipButton"], pressed);
        Windows.PressClose();
        RunUntil(static () => Game.CurStage.WorkersAtWork.Count == 1);

        Restart();
        // The helper was taken from the session before the restart, and the worker who is there
        // now must carry as much.
        Assert.Equal((EStaffGradeType.Magic, helper.Capacity), (helper.Grade, Assert.Single(Game.CurStage.WorkersAtWork).MaxCount));
        Assert.Equal(helper.Income, OfflineIncome.GetOfflineRewardPlus(0));
        // The draw of the tutorial was the free one, so none may be left.
        Assert.False(StaffManager.CanFreeDraw());
    }

    [Fact]
    public void Nobody_can_be_drawn_before_the_first_office_stands()
    {
        // Opens a restaurant without the office that the constructor had set up. The store then
        // refuses to open until Unlock has run.
        Open("AB_DRAW=1");
        Windows.Open<DrawStoreView>();
        Assert.False(Windows.IsOpen<DrawStoreView>());

        Unlock(0);
        Windows.Open<DrawStoreView>();
        Assert.True(Windows.IsOpen<DrawStoreView>());
    }

    [Fact]
    public void The_tutorial_ends_when_everybody_has_a_slot_already()
    {
        StaffManager.Formation.Equip(Give(1), 0);
        // With the ad already played, no draw for an ad is open when the tutorial starts.
        StaffManager.Draws.ConditionalAd.Model.Play();
        OpenWithTutorial();
        // Nothing is pressed here: the tutorial has to end by itself, since there is nobody left
        // to put into a slot.
        RunUntil(static () => TutorialManager.IsCompleteTutorial(ETutorialType.Draw) && !TutorialManager.IsPlaying);
    }

    /// <summary>Five staff of all grades need every signal of folder, door and carpet.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(3)]
    [InlineData(10)]
    [InlineData(40)]
    public void The_show_ends_alike_whenever_it_is_skipped_and_if_it_is_not(float skipAfter)
    {
        // The draw is not started before the screen is free, so no other window lies over the
        // show.
        RunUntil(static () => WindowStack.IsScreenFree, seconds: 20);
        Game.MultiDrawCheat(5);
        RunUntil(static () => Step == EDirectionStep.First);
        // Taps on through the show until the time is up or its last step is reached, whichever
        // comes first.
        for (double end = Clock.Now + skipAfter; Clock.Now < end && Step != EDirectionStep.Resume; GameLoop.RunFrame())
            Find("TouchButton")?.Click();
        // Holds in both directions: after 40 seconds the show must have reached its end, and after
        // 0.1, 3 or 10 it must still be on its way.
        Assert.Equal(skipAfter == 40, Step == EDirectionStep.Resume);

        Find("SkipButton")?.Click();
        GameLoop.RunSeconds(3);
        // Figures are told apart by where they stand, so two in the same place would count as one
        // and fail the test.
        Assert.Equal(5, Scenes.FindAll<StaffSkin>().Where(static figure => figure.IsLive).DistinctBy(static figure => figure.Object.Position.X).Count());
        Assert.Null(Find("OneMoreJewelButton"));
        Press("ConfirmButton");
        // The show has a camera of its own, and the one that follows the player must be back in
        // charge afterwards.
        RunUntil(static () => WindowStack.IsScreenFree && Camera.Main?.Object == Singletons.followCamera.Object);
    }

    [Fact]
    public void Drawing_again_replays_the_show_and_when_it_is_refused_the_buttons_stay()
    {
        // Enough for one draw of several and one single draw, with nothing left over.
        Game.Jewel = Helper.GetDrawCost(EDrawType.Multi) + Helper.GetDrawCost(EDrawType.One);
        Windows.Open<DrawStoreView>();
        foreach (string button in new[] { "MultiDrawJewelButton", "OneMoreJewelButton" })
        {
            Press(button);
            Press("SkipButton");
        }

        // This third draw cannot be paid. The jewels stay at 0, the copies at 5 + 1 = 6 and the
        // show at its last step, where Confirm can still be pressed.
        Press("OneMoreJewelButton");
        Assert.Equal((0, 6, EDirectionStep.Resume), (Game.Jewel, Copies, Step));
        Press("ConfirmButton");
        RunUntil(static () => Windows.Top is DrawStoreView);
    }

    [Fact]
    public void A_pack_that_comes_in_the_store_is_shown_at_once()
    {
        Windows.Open<DrawStoreView>();
        StaffManager.DrawJuniorPack(3);
        SkipAndConfirm();
        // Draws from a pack give copies but do not raise the count of draws, which stays at 0.
        Assert.Equal((3, 0), (Copies, StaffManager.Draws.Model.CurrentDrawCount));
    }

    [Theory]
    [InlineData(EDrawPlaceType.Store, 0, "MultiMoreJewelButton", "several")]
    [InlineData(EDrawPlaceType.Store, 1, "OneMoreJewelButton", "one")]
    [InlineData(EDrawPlaceType.LevelUp, 0, "ConfirmButton", "confirm")]
    public void The_plain_resume_offers_the_draw_that_can_be_paid_and_only_after_one_in_the_store(
        EDrawPlaceType place, int missing, string button, string action)
    {
        List<string> chosen = [];
        // With nothing missing the draw of several is offered. One jewel less still pays for a
        // single one, so that is offered instead.
        Game.Jewel = Helper.GetDrawCost(EDrawType.Multi) - missing;
        Windows.Open<ResumeView>(view =>
        {
            view.Init(() => chosen.Add("one"), () => chosen.Add("several"), () => chosen.Add("confirm"));
            view.Set(5, Give(1).ID, place);
        });
        RunUntil(static () => Find("ConfirmButton") != null);
        // Looks for the buttons from the largest draw down, so Confirm is found only when no
        // further draw is offered.
        Assert.Equal(button, (Find("MultiMoreJewelButton") ?? Find("OneMoreJewelButton") ?? Find("ConfirmButton"))!.Object.Name);

        Press(button);
        Assert.Equal([action], chosen);
        Assert.False(Windows.IsOpen<ResumeView>());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(50)]
    public void A_draw_that_is_killed_after_so_many_frames_is_paid_and_given_once_or_not_at_all(int frames)
    {
        int cost = Helper.GetDrawCost(EDrawType.Multi);
        Game.Jewel = cost;
        // The jewels must be on disk before the draw, or a kill right after it would lose them too
        // and look like a payment.
        Storage.Flush();
        StaffManager.Draws.Controller.MultiDraw(isReDraw: false);
        RunFrames(frames);

        Restart();
        // After 0 frames two outcomes are right: paid with five copies, or nothing done and the
        // full sum left. After 1 or 50 frames the second one asks for -1 jewels, which cannot come
        // up, so the draw must have been saved whole.
        Assert.Contains((Game.Jewel, Copies, StaffManager.Draws.Model.CurrentDrawCount), new[] { (0L, 5, 5), (frames == 0 ? cost : -1, 0, 0) });
    }

    [Fact]
    public void Slots_and_levels_cost_what_they_show_and_a_card_takes_the_slot_that_is_pressed()
    {
        (StaffInst first, StaffInst second) = (Give(1), Give(2));
        // A second copy of the same person gives the experience for the level that is bought
        // below.
        Give(1);
        (Game.Money, Game.Jewel) = (Formation.PriceOf(1).Amount, StaffInfoView.PriceOfLevel(first).Amount);
        Windows.Open<StaffView>();
        // Slot1 is index 0. The second card goes into the slot the first has just taken and pushes
        // its owner out.
        foreach (string button in new[] { "Staff1Button", "Slot1Button", "Staff2Button", "Slot1Button" })
            Press(button);
        Assert.Equal((false, 0), (first.IsEquipped, second.EquipSlotIndex));

        // The money covers the second slot exactly, so pressing the price of the third must change
        // nothing. The first person then gains a level for all the jewels and moves into the new
        // slot.
        foreach (string button in new[] { "Slot2PriceButton", "Slot3PriceButton", "Staff1Button", "Staff1InfoButton", "LevelPriceButton", "EquipButton" })
            Press(button);
        // The last changes need these frames to be saved, as Restart does not quit the game.
        RunFrames(2);

        Restart();
        Assert.Equal((0L, 0L, 2), (Game.Money, Game.Jewel, StaffManager.Formation.OpenSlots(0)));
        // Stage 0, index 1: the slot just bought. The pattern also requires that the copy was
        // spent, since no further level is possible.
        Assert.True(StaffManager.Formation.At(0, 1) is { ID: 1, Level: 1, IsUpgradable: false } back && back.Speed > second.Speed);
        Assert.Equal(2, Game.CurStage.WorkersAtWork.Count);
    }

    [Fact]
    public void The_pad_to_the_second_hall_says_what_is_missing_and_the_red_dot_what_can_be_done_about_it()
    {
        StaffManager.Draws.ConditionalAd.Model.Play();
        // Nobody is there yet, so a worker is missing, and no dot is shown because nothing can be
        // done about it here.
        Assert.Equal((LocaleKey.EXPAND_CONDITION_WORKER, false), Advice());

        (StaffInst first, StaffInst second) = (Give(1), Give(2));
        // There is staff and an empty slot, which the player can put right, hence the dot.
        Assert.Equal((LocaleKey.EXPAND_CONDITION_VACANCY, true), Advice());
        StaffManager.Formation.Equip(first, 0);
        // The single open slot is taken while the second person waits, so what is missing now is a
        // slot.
        Assert.Equal((LocaleKey.EXPAND_CONDITION_POST, false), Advice());
        StaffManager.Formation.OpenNextSlot();
        Assert.Equal((LocaleKey.EXPAND_CONDITION_VACANCY, true), Advice());
        StaffManager.Formation.Equip(second, 1);
        // Both slots are filled and nobody waits, which leads back to the missing worker.
        Assert.Equal((LocaleKey.EXPAND_CONDITION_WORKER, false), Advice());

        // A level is news only for who can pay it.
        Give(1);
        Assert.True(first.IsUpgradable);
        // The level is possible, but there are no jewels for it. The dot appears once its exact
        // price is there.
        Assert.False(Advice().HasDot);
        Game.Jewel = StaffInfoView.PriceOfLevel(first).Amount;
        Assert.True(Advice().HasDot);

        static (string Missing, bool HasDot) Advice()
        {
            // Newly received staff is news as well. Taking the IDs first leaves the dot to depend
            // on slots and levels alone.
            StaffManager.Inventory.TakeNewStaffIds();
            return (ExpandConditionManager.GetConditionLocaleKey(0, Zone.Zone_1), StaffManager.HasNews);
        }
    }

    [Fact]
    public void Outfits_quicken_drawn_staff_only_by_whole_metres()
    {
        StaffInst helper = Give(1);
        // Unlocks outfits one after another and stops at the first that makes staff quicker, so
        // the bonus stays small.
        for (int id = 1; id <= Skin.Data.Count && Singletons.skinManager.UnlockAbility(ESkinAbilityType.StaffSpeedUp) == 0; id++)
            Singletons.skinManager.Unlock(id, isNeedSave: false);

        // Guards the premise: the bonus must lie between nothing and a whole metre, or the next
        // check would not show that a fraction is dropped.
        Assert.InRange(Singletons.skinManager.UnlockAbility(ESkinAbilityType.StaffSpeedUp), 0.01f, 0.99f);
        Assert.Equal(helper.Speed, Game.CurStage.StaffMoveSpeed(helper), 0.001f);
    }

    [Fact]
    public void Files_under_the_names_of_earlier_versions_are_read_once_and_saved_under_today_s()
    {
        StaffManager.Formation.OpenNextSlot();
        StaffManager.Formation.Equip(Give(2), 1);
        Storage.Flush();
        (string Before, string Now)[] names = [("StaffInventory", InventoryController.FileName), ("StaffFormation", "zy_q_ic_qd_n_StaffSlot")];
        foreach ((string before, string now) in names)
        {
            // The content moves to the earlier name and reaches the disk before the file under
            // today's name is deleted, so there is a copy at each moment.
            FileIOUtil.Save(before, FileIOUtil.Load(now));
            Storage.Flush();
            // Storage knows files by their stored names, while FileIOUtil takes the plain ones.
            Storage.Delete(EncodedFiles.StoredName(now, encode: true));
        }

        Storage.Save();
        Storage.Flush();
        // The first start finds the earlier names and must save under today's; these earlier files
        // are then deleted, so the second start has to manage without them.
        for (int start = 0; start < 2; start++)
        {
            Restart();
            Assert.Equal((2, 2), (StaffManager.Formation.OpenSlots(0), StaffManager.Formation.At(0, 1)?.ID));
            // Another copy is a change, which gives the game a reason to save the staff again.
            Give(2);
            RunFrames(1);
            Storage.Flush();
            Array.ForEach(names, static name => Storage.Delete(EncodedFiles.StoredName(name.Before, encode: true)));
        }
    }

    [Fact]
    public void Staff_whom_the_file_puts_into_a_taken_or_a_closed_slot_waits_for_another()
    {
        // The first entry takes slot 0, the second wants the same one and the third wants slot 3,
        // which is closed. Level 500 is beyond the highest and has to be cut down to it.
        string[] entries = [.. new[] { (1, 0), (2, 0), (3, 3) }.Select(static entry =>
            $$"""{"ID":"{{entry.Item1}}","Level":"500","Exp":"1","Unlock":"True","EquipStageId":"0","EquipSlotIndex":"{{entry.Item2}}"}""")];
        FileIOUtil.Save(InventoryController.FileName, $"[{string.Join(",", entries)}]");
        Storage.Flush();

        Restart();
        // One of the three works and the other two wait: nobody is lost and nobody is moved into
        // another slot.
        Assert.Equal((1, 2), (Game.CurStage.WorkersAtWork.Count, StaffManager.Inventory.Waiting.Count()));
        Assert.All(StaffManager.Inventory.Owned, static staff => Assert.Equal(staff.MaxLevel, staff.Level));
    }

    [Fact]
    public void Who_is_given_a_break_leaves_the_restaurant_and_stays_away_after_a_restart()
    {
        StaffManager.Formation.Equip(Give(1), 0);
        // Puts the person to work at once, so that there is somebody whose leaving can be seen.
        StaffManager.StaffUpdate(init: true);
        Windows.Open<StaffView>();
        Press("Slot1Button");
        // The same button that puts somebody into a slot takes him out when he already has it.
        Press("EquipButton");
        Singletons.uiManager.StaffUIClose();
        RunUntil(static () => Windows.Shown.Count == 0 && Game.CurStage.WorkersAtWork.Count == 0);

        Restart();
        Assert.Empty(Game.CurStage.WorkersAtWork);
        // Out of the slot but still owned: the break must not cost the player his staff.
        Assert.Equal(1, Assert.Single(StaffManager.Inventory.Waiting).ID);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_full_restaurant_gets_nothing_more_when_one_of_its_staff_changes_places_or_gains_a_level(bool changesPlaces)
    {
        const int Elsewhere = 1;
        (StaffInst here, StaffInst there) = (Give(1), Give(2));
        // One person works here and the other in the second restaurant, one level below the
        // highest and with the experience for it, so that he can either move or rise.
        StaffManager.Formation.Equip(here, 0);
        (there.EquipStageId, there.EquipSlotIndex, there.Level) = (Elsewhere, 0, there.MaxLevel - 1);
        there.Exp = there.NeedExp;
        Game.StageOpenings.StageOpen(Elsewhere);
        AnalyticsForStageData.AddSellFoodCount(Elsewhere, ItemType.Burger2, 1);
        Calendar.Skip(TimeSpan.FromDays(1));
        int earned = Game.Offline.StageOfflineRewardRefresh(Elsewhere);
        // After a day the reward must have reached its maximum, or the comparison below would not
        // be about a full restaurant.
        Assert.Equal(OfflineIncome.GetMaxReward(Elsewhere), earned);

        // Another day passes before the change, so any time still counted would show up as a
        // higher reward.
        Calendar.Skip(TimeSpan.FromDays(1));
        if (changesPlaces)
            StaffManager.Formation.Equip(there, 0);
        else
            StaffManager.Inventory.LevelUp(there);

        Assert.Equal(earned, Game.Offline.StageOfflineRewardRefresh(Elsewhere));
    }

    [Fact]
    public void A_pack_that_was_bought_under_another_staff_system_is_drawn_once_when_draws_come()
    {
        // Under this setting the pack cannot be drawn, and the purchase is kept as a number of
        // draws owed.
        Begin(folder.Path, "AB_DRAW=2");
        InAppProductRegistration.ApplyProduct(EProductName.s9charpacks);
        int owed = BoughtPacks.DrawsOwed(EDrawPackType.Senior);
        Assert.True(owed > 0);

        // The first start pays out what is owed. The second shows that this was saved and does not
        // happen again.
        for (int start = 0; start < 2; start++)
        {
            RunFrames(2);
            Restart();
            GameLoop.RunSeconds(2);
            Assert.Equal((owed, 0), (Copies, BoughtPacks.DrawsOwed(EDrawPackType.Senior)));
        }
    }

    /// <summary>
    /// Hands over one copy without a draw; called twice for the same ID it gives the second copy
    /// that a level needs. The result is the shared entry in StaffData, so tests see later changes
    /// through it.
    /// </summary>
    static StaffInst Give(int id)
    {
        StaffManager.Inventory.UnlockStaff(StaffData.Insts[id]);
        return StaffData.Insts[id];
    }

    static void OpenWithTutorial()
    {
        // The tutorial counts as done until now, and it has to be open again before the staff
        // screen opens and starts it.
        TutorialManager.SetCompleteTutorial(ETutorialType.Draw, isComplete: false);
        Singletons.uiManager.StaffUIOpenNoTransition(isForceOpen: true);
    }

    static void SkipAndConfirm()
    {
        Press("SkipButton");
        Press("ConfirmButton");
        // Returns when the show has ended altogether, so the caller can go on with the windows
        // beneath it.
        RunUntil(static () => Step == null);
    }

    /// <summary>
    /// Null also for a button that exists but cannot be pressed just now, so tests can ask with it
    /// whether something is offered.
    /// </summary>
    static Button? Find(string name) => Scenes.FindAll<Button>().Find(button => button.Object.Name == name && button.CanBePressed);

    static void Press(string name)
    {
        // The button alone is not enough: a click during a transition or while a draw is still
        // being made would come too early.
        RunUntil(() => Find(name) != null && !Singletons.transitionManager.isTransitioning && !StaffManager.IsDrawing);
        Find(name)!.Click();
    }

    // Not quitting: each step must have been saved by itself.
    void Restart() => Begin(folder.Path, "AB_DRAW=1");
}
