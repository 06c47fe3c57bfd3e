/*
 * Plays the staff room mostly through its buttons and checks unlocking, levels, payment, saving
 * and who is at work. EnterStaffRoom starts a game on the test's save folder, furnishes it,
 * unlocks the first staff and opens the screen; Press then clicks controls by name. Roster and
 * AtWork ask the current game at each use, so they also hold after a restart or a change of stage.
 * Button names count from 1 and the roster from 0: Staff2 is Roster[1].
 */
using Brisolo.Content;
using Brisolo.Game.Util;
using Brisolo.Scripting;
using Brisolo.Tests.Save;
using Game.StaffRoom;
using Vantrel.Statics;
using Worker_State;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Staff;

public sealed class StaffRoomTests : IDisposable
{
    /// <summary>
    /// One folder for each test case: games begun on its path within a test read each other's
    /// saves, while other tests don't see them.
    /// </summary>
    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    static IReadOnlyList<StaffRoomInst> Roster => StaffRoomManager.CurStageStaff;

    static List<Worker> AtWork => Game.CurStage.WorkersAtWork;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_first_helper_is_free_waves_works_with_his_levels_and_is_still_there_after_a_restart()
    {
        EnterStaffRoom(unlocked: 0);
        Press("Staff1GetButton");
        Windows.PressClose();
        Assert.True(Windows.IsOpen<StaffRoomView>(), "It stays open while a card celebrates.");
        GameLoop.RunSeconds(1.7f);

        Game.Money = 100_000;
        for (int level = 0; level < 3; level++)
            Press("Staff1PriceButton");
        Windows.PressClose();
        // Greeting is a passing state, so it has to be caught before the wait for his first load.
        RunUntil(() => AtWork is [var helper] && helper.thisStateMachine.GetCurrentState() is Greet);
        RunUntil(() => AtWork[0].GetItems.Count > 0, seconds: 30);

        // Not quitting: each step must have been saved by itself.
        Begin(folder.Path);
        Assert.Equal(3, Roster[0].Level);
        // These compare the worker with his roster entry, which shows that the loaded levels
        // reached the person on the floor and not just the list.
        Assert.True(AtWork is [var back] && back.ThisAgent.Speed > Roster[0].Speed && back.MaxCount == Roster[0].Capacity + 1);
        Assert.True(StaffRoomManager.GetTotalIncome() > Roster[0].Income);
    }

    /// <summary>Where staff is hired or drawn, he would wait before a button that is not there.</summary>
    [Theory]
    [InlineData("AB_DRAW=0", false)]
    [InlineData("AB_DRAW=1", false)]
    [InlineData("AB_DRAW=2", true)]
    public void The_plain_player_buys_people_only_where_a_staff_room_sells_them(string setting, bool areForSale)
    {
        Open(setting);
        Unlock(0);
        Game.StageFlowIndex[1] = 3;     // with this goal comes the screen of drawn staff
        Assert.Equal(areForSale, StaffOffers.ForMoney().Any());
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void Somebody_costs_what_his_button_shows_once(int missing, bool isUnlocked)
    {
        EnterStaffRoom(unlocked: 1);
        int price = Roster[1].UnlockCostValue * Game.MoneyUnit;
        (Game.Money, Game.Jewel) = (price - missing, 3);
        Assert.Equal(isUnlocked, ByName.Find(StaffDoor.ButtonName)!.Object.Find("RedDot")!.Active);

        Press("Staff2PriceButton");
        // The second way to pay is pressed right after the purchase, while the card may still be
        // on the screen; it must not take jewels for somebody already unlocked.
        if (isUnlocked)
            Press("Staff2VideoButton");

        Assert.Equal((isUnlocked, isUnlocked ? 0 : price - missing, 3), (Roster[1].IsUnlock, (int)Game.Money, (int)Game.Jewel));
    }

    [Fact]
    public void Nobody_is_unlocked_out_of_turn_and_the_manager_s_turn_comes_without_reopening()
    {
        // Six are unlocked, so the next in turn is Staff7, and Staff8 must refuse both money and
        // jewels. The 6 jewels then pay for exactly these two.
        EnterStaffRoom(unlocked: 6);
        (Game.Money, Game.Jewel) = (1_000_000, 6);
        Press("Staff8PriceButton");
        Press("Staff8VideoButton");
        Assert.Equal((false, 1_000_000, 6), (Roster[7].IsUnlock, (int)Game.Money, (int)Game.Jewel));

        Press("Staff7VideoButton");
        GameLoop.RunSeconds(1.5f);
        Press("Staff8VideoButton");
        Assert.Equal((8, 0), (StaffRoomManager.GetCurStageStaffUnlockCount(), (int)Game.Jewel));
    }

    [Fact]
    public void A_manager_who_is_a_product_has_a_button_for_his_pack_until_it_is_bought()
    {
        EnterStaffRoom(unlocked: 6);
        StaffRoomView screen = Windows.Get<StaffRoomView>()!;
        Assert.False(screen.PackButton.IsLive);
        Windows.CloseAll();
        MakeManagerAProduct();
        Windows.Open<StaffRoomView>();
        // Scrolls away from the start, so that the position of 0 below proves that the button's
        // routine scrolled back.
        screen.SetScrollPositionForm(Roster[6]);

        // The routine's first step runs at once and locks the close button; a second later it must
        // be free again.
        screen.PackButton.StartRoutine(screen.PackButton.Co_InAppPopupOpen());
        Assert.False(screen.CloseButton.Interactable);
        GameLoop.RunSeconds(1);
        Assert.Equal((true, true, 0f), (screen.PackButton.IsLive, screen.CloseButton.Interactable, screen.ScrStaff.Content!.AnchoredPosition.Y));

        StaffRoomManager.PurchaseManagerPack1();
        GameLoop.RunSeconds(1);
        Assert.Equal((true, false), (Roster[^1].IsUnlock, screen.PackButton.IsLive));
    }

    [Fact]
    public void Where_nobody_is_a_product_a_pack_brings_the_managers_and_its_end_takes_none_away()
    {
        Begin(folder.Path);
        Furnish();
        Unlock(1);

        StaffRoomManager.PurchaseManagerPack1();
        RunUntil(static () => AtWork.Count == 2);
        Game.SetEnableIapProduct_UsManagerPack(false);

        // The pack unlocks the last of the staff in each of the three restaurants, not only in the
        // one being played, and switching the product off leaves them unlocked.
        Assert.Equal([0, 1, 2], Enumerable.Range(0, Game.StageCount).Where(static stageId => StaffRoomData.GetLastStageStaff(stageId)!.IsUnlock));
    }

    [Fact]
    public void At_his_highest_level_nothing_more_is_sold()
    {
        EnterStaffRoom(unlocked: 1);
        Game.Money = 1_000_000;
        for (int level = 0; level < Roster[0].MaxLevel; level++)
            Press("Staff1PriceButton");

        Assert.Equal(Roster[0].MaxLevel, Roster[0].Level);
        // A roster has eight people, so the prefix can't also match a Staff10.
        Assert.DoesNotContain(Controls.Shown(), static control => control.Name.StartsWith("Staff1", StringComparison.Ordinal));
    }

    [Fact]
    public void Three_hired_workers_become_three_staff_and_are_workers_again_without_the_staff_room()
    {
        // Three sessions share one folder, with the staff room off, on and off again. The same
        // three people must come back first as Staffs and then as the zone's workers.
        Begin(folder.Path, "AB_DRAW=0");
        Unlock(0);
        Hire(3);
        GameLoop.Quit();

        Begin(folder.Path);
        Assert.Equal(Game.CurStage.Staffs.Take(3), AtWork);
        GameLoop.Quit();

        Begin(folder.Path, "AB_DRAW=0");
        Assert.Equal(Game.CurStage.ZoneWorkers[0].workers.Take(3), AtWork);
        Singletons.uiManager.StaffUIOpenNoTransition(isForceOpen: true);
        Assert.Empty(Windows.Shown);
    }

    [Theory]
    [InlineData("""{"KEY_STAFF_UNLOCK_0":"1;0;;1", "KEY_STAFF_LEVEL_0":"4;0;0;99", "KEY_STAFF_UNLOCK_x":"1"}""", "0:4 3:12", false)]
    [InlineData("{ torn", "", true)]
    public void A_stored_roster_is_read_and_an_unreadable_one_is_set_aside(string text, string unlocked, bool isDamaged)
    {
        // In a game without the staff room, nothing overwrites the file.
        Begin(folder.Path, "AB_DRAW=0");
        FileIOUtil.Save("StaffRoomManager", text);
        GameLoop.Quit();

        Begin(folder.Path);

        Assert.Equal(unlocked, string.Join(' ', Roster.Where(static staff => staff.IsUnlock).Select(static staff => $"{staff.Index}:{staff.Level}")));
        Assert.Equal(isDamaged, ErrorLog.Take().Any(static line => line.Contains(".damaged", StringComparison.Ordinal)));
    }

    [Fact]
    public void Staff_is_back_after_a_change_of_stage()
    {
        EnterStaffRoom(unlocked: 2);
        Windows.CloseAll();
        StageSwitch.Swap(0);
        RunUntil(static () => !Game.isLoading);

        // Both sides are read after loading, so the people compared are those of the stage now
        // standing.
        Assert.Equal(Game.CurStage.Staffs.Take(2), AtWork);
    }

    [Fact]
    public void The_guide_leads_back_to_the_office_until_the_free_helper_is_hired()
    {
        Open();
        Unlock(0);
        GuideManager guide = GuideManager.Instance!;
        guide.GuideIndex = GuideIndex.Open_HROffice;
        guide.Resume();
        RunUntil(() => guide.Target?.Name == "StaffOffice");

        // Not while he stands there.
        Assert.True(Game.CurStage.GetHrOpenArea(out HRUpgradeAreaOpenArea? pad));
        StandAt(pad.hrUpgradeArea);
        RunUntil(() => guide.Target == null);
        Windows.CloseAll();
        // Taking the cook off the pad must bring the guide's target back, as nobody has been hired
        // yet.
        Cook.ThisAgent.Warp(Game.StartOfStage);
        RunUntil(() => guide.Target?.Name == "StaffOffice");

        Unlock(1);
        RunUntil(() => guide.Target?.Name != "StaffOffice");
    }

    [Fact]
    public void Every_restaurant_has_eight_staff_of_whom_no_two_share_a_name_or_an_outfit()
    {
        Begin();
        StaffRoomInst[] all = [.. StaffRoomData.Insts.Values];
        PersonLook[] looks = [.. all.Select(static staff => StaffSkinStorage.Of(staff).Look)];

        Assert.All(Enumerable.Range(0, Game.StageCount),
            static stageId => Assert.Equal(Enumerable.Range(0, 8), StaffRoomData.StaffOf(stageId).Select(static staff => staff.Index)));
        Assert.Distinct(all.Select(static staff => staff.Name));
        // Two checks, because people must differ both in their clothes and, apart from the apron's
        // colour, in their faces and hair.
        Assert.Distinct(looks.Select(static look => (look.Body, look.Hat, look.Top, look.Apron, look.ApronColor)));
        Assert.Distinct(looks.Select(static look => (look.ApronColor, look.Skin, look.Hair, look.HairColor, look.Face)));
        // Passes unless dressing a person in the look throws.
        Assert.All(looks, static look => look.Dress(new PersonView()));
        // Levels start at 0, so the last step that needs a price is the one from MaxLevel - 1.
        Assert.All(all, static staff => Assert.True(StaffRoomUpgradeData.GetUpgradeCost(staff.Grade, staff.MaxLevel - 1, out _, out _)));
        // Only the first helper of the current restaurant is free, and nobody is sold as a product
        // by default.
        Assert.Equal([Roster[0]], all.Where(static staff => staff.UnlockCostValue == 0 || staff.UnlockCostType == ECurrencyType.InApp));
    }

    [Fact]
    public void Clearing_the_staff_room_sends_all_home_empty_handed_but_the_manager_who_came_with_a_pack()
    {
        Begin(folder.Path);
        Furnish();
        Unlock(2);
        MakeManagerAProduct();
        Game.SetEnableIapProduct_UsManagerPack(true);
        // Gives the first helper a level, so that the 0 at the end shows a reset.
        StaffRoomManager.StageStaffLevelUp(Roster[0]);
        // Somebody must be carrying something before the clearing, or the check for empty hands
        // would prove nothing.
        RunUntil(static () => AtWork.Exists(static worker => worker.GetItems.Count > 0), seconds: 60);

        StaffRoomManager.ClearStaff();
        RunFrames(2);
        Assert.All(Game.CurStage.Staffs, static staff => Assert.Empty(staff.GetItems));
        Assert.Single(AtWork);

        folder.KillAndStart();
        // Assert.Single returns the one match and fails on none or several, so the manager must be
        // the only one still unlocked after the restart.
        Assert.Equal((Roster[^1], 0), (Assert.Single(Roster, static staff => staff.IsUnlock), Roster[0].Level));
    }

    /// <summary>Also what is scrolled out of sight.</summary>
    static void Press(string name)
    {
        // A name that isn't found fails the test here with a null reference. The frame afterwards
        // lets the game react before the next step.
        ByName.Find(name)!.Click();
        GameLoop.RunFrame();
    }

    /// <summary>
    /// Unlocks the first staff before the screen opens. The door button is pressed only once the
    /// screen is free, and the method returns after the transition, so a test can press buttons at
    /// once.
    /// </summary>
    void EnterStaffRoom(int unlocked)
    {
        Begin(folder.Path);
        Furnish();
        Unlock(unlocked);
        GameLoop.RunSeconds(1);
        RunUntil(static () => WindowStack.IsScreenFree, seconds: 20);
        Press(StaffDoor.ButtonName);
        RunUntil(static () => Windows.IsOpen<StaffRoomView>() && !Singletons.transitionManager.isTransitioning);
    }

    /// <summary>
    /// Sets both the price type in the data row and the product entry of stage 0, so it fits only
    /// while Roster is that stage's. A screen already open has to be reopened to show it.
    /// </summary>
    static void MakeManagerAProduct()
    {
        DataBase.Get<StaffRoomData>(Roster[^1].ID)!.unlock_cost_type = (int)ECurrencyType.InApp;
        StaffRoomData.StageInAppStaffInsts[0] = Roster[^1];
    }
}
