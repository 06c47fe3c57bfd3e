/*
 * Follows the second hall from the pad that sells it to daily work behind the wall. The first
 * tests cover the pad: its condition of three workers, its payment, opening without payment, and a
 * restart in between. The later ones call OpenHall and check that workers, music, naps and phone
 * orders treat the hall as a zone of its own, with index 1 where the first room has 0. Several
 * hire staff beforehand, because the pad asks for them.
 */
using Brisolo.Content;
using Brisolo.Tests.Play;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests;

/// <summary>The expansion's pad, and the restaurant behind the wall.</summary>
public class SecondHallTests
{
    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// Looked up at each use, so it is the pad of the current game even after a restart within a
    /// test.
    /// </summary>
    static ExpandStageArea Pad => Game.ZoneExpandStageArea[0][0];

    static bool IsBalloonShown => Singletons.orderBalloonManager.Object.Find("ExpandConditionBalloon")!.Active;

    [Fact]
    public void The_pad_takes_no_money_until_three_people_work_here_however_they_came()
    {
        Open("AB_DRAW=0");
        Hire(2);
        Offer(Pad, GoalRow.Seats);
        // Exactly the price, so that any payment would show, and so that the purse is empty once
        // the pad is paid.
        long money = Game.Money = Pad.WholeMoneyPrice;
        StandAt(Pad);
        GameLoop.RunSeconds(2);
        Assert.Equal((money, "2 / 3", true, false), (Game.Money, Pad.conditionText.Text, IsBalloonShown, Pad.IsOnOffer));

        Game.PlayerEscape();
        // The third worker starts directly and not through Hire, and has to count all the same.
        Game.CurStage.ProductWorkers[0].StartWork();
        // Two waits, because the camera is not focusing before the new worker is noticed either.
        RunUntil(() => Singletons.followCamera.IsFocusing);
        RunUntil(() => !Singletons.followCamera.IsFocusing);
        Assert.True(Pad.costObject.Active && IsBalloonShown && Pad.IsDirectUnLockArea);

        StandAt(Pad);
        RunUntil(() => Pad.createObject.Active);
        Assert.Equal((0, false, false), (Game.Money, Pad.disableObject.Active, IsBalloonShown));
    }

    [Fact]
    public void The_hall_can_be_opened_for_nothing()
    {
        Open();
        Offer(Pad, GoalRow.Seats);
        long money = Game.Money;
        Pad.StartRoutine(Pad.Expand());
        GameLoop.RunSeconds(1.5f);
        // The hall takes its time to open; after a second and a half it must still be closed.
        Assert.False(Pad.IsExpand);

        RunUntil(() => Pad.createObject.Active);
        Assert.Equal(money, Game.Money);
    }

    [Theory]
    [InlineData(0.5, false)]
    [InlineData(1, true)]
    public void What_was_paid_survives_a_restart_also_while_the_wall_still_stands(double share, bool isOpen)
    {
        using var folder = new Save.SaveFolder();
        Begin(folder.Path, "AB_DRAW=0");
        Furnish();
        Hire(3);
        Offer(Pad, GoalRow.Seats);
        // Half the price or all of it, and the purse holds no more, so an empty purse means that
        // the share has been paid.
        long paid = Game.Money = (long)(Pad.MaxCreateCost * share) * Game.MoneyUnit;
        StandAt(Pad);
        RunUntil(() => Game.Money == 0);
        Game.SaveInstanceData();
        Storage.Flush();
        // Even with everything paid the wall still stands when the game is saved.
        Assert.False(Pad.createObject.Active);

        Begin(folder.Path, "AB_DRAW=0");
        // With half paid the other half is still owed and the wall stands; with all paid nothing
        // is owed and the start itself opens the hall.
        Assert.Equal((Pad.WholeMoneyPrice - paid, isOpen, !isOpen), (Pad.MoneyOwed, Pad.createObject.Active, Pad.disableObject.Active));
        Assert.Equal(isOpen, Game.ZoneTrashBox[1][0].IsLive);
    }

    [Fact]
    public void Workers_sell_hot_dogs_in_the_hall_and_clear_its_tables_to_its_own_music()
    {
        Open("AB_DRAW=0");
        Hire(4);
        OpenHall();

        // Gives the hall's own clip if some source is playing it, otherwise null.
        SoundClip? Playing() => Singletons.soundManager.Object.GetAllInChildren<SoundSource>()
            .FirstOrDefault(static source => source.IsPlaying && source.Clip == AudioStorage.Get(BGMId.USA_Expand))?.Clip;
        Cook.ThisAgent.Warp(new Vector3(33, 0, 2));
        Inspector inspector = Inspector.Hire();
        // First a table has to get dirty, or the wait for clean ones would be over at once.
        RunUntil(() => Game.ZoneTables[1].Exists(static table => table.NeedsCleaning), seconds: 180);
        RunUntil(() => !Game.ZoneTables[1].Exists(static table => table.garbage.Exists()), seconds: 90);
        GameLoop.RunSeconds(45);

        Assert.True(Game.CurInstanceData!.sellFoodCount.GetValueOrDefault(ItemType.Hotdog) > 0 && Game.ZoneCounters[1][0].moneyArea.MoneyCountForData > 0);
        Assert.NotNull(Playing());
        Assert.Empty(inspector.Faults);
    }

    [Fact]
    public void A_sleeper_in_the_hall_restarts_only_the_time_of_the_hall()
    {
        Open("AB_DRAW=0");
        Hire(4);
        OpenHall();
        TroubleTimers naps = Singletons.troubleManager.Naps;
        Singletons.troubleManager.AppearTrouble(isLoadReward: true);
        RunUntil(
            () =>
            {
                naps.MakeDue();
                // Put back to 100 at each try, so that the first room's time is known when someone
                // falls asleep. Afterwards it must still be 100, while the hall's has gone back to
                // 0.
                naps.Timer[0] = 100;
                return naps.Running != null;
            },
            seconds: 600);

        naps.Running!.Object.Get<Customer>()!.GoHome();
        Assert.Equal([100, 0], naps.Timer);
    }

    [Fact]
    public void An_order_of_the_hall_comes_back_to_the_hall_and_is_worth_as_much()
    {
        Open("AB_DRAW=0");
        Hire(3);
        OpenHall();
        PhoneOrderManager phone = Singletons.phoneOrderManager;
        PhoneOrderManager.IsFirstAppear(OrderCustomerType.DeliveryCustomer);
        // The list is copied first, since guests who go home may leave the line while it is
        // walked.
        Game.ZoneCounters[1][0].Line.Members.ToList().ForEach(static guest => guest.GoHome());
        Game.PhoneOrderCheat();
        RunUntil(() => phone.Waiting != null, seconds: 60);
        long reward = phone.Reward;

        StageSwitch.Swap(0);
        // Leaving and opening again must bring back the same order: the hall's counter, the same
        // reward and the hall's kind of food.
        phone.Open(isLoadReward: true);
        phone.Save();

        Assert.Equal((Game.ZoneCounters[1][0], reward), (phone.Waiting!.targetCounter, phone.Reward));
        Assert.Equal([EFoodType.Type4], phone.Waiting.PhoneOrder.OrderItems.Keys);
    }

    static void OpenHall()
    {
        Offer(Pad, GoalRow.Seats);
        Pad.CreateForCheat();
        foreach (string name in new[] { "Counter2Pad", "Machine3Pad", "Table7Pad", "Table8Pad" })
        {
            // Waits for each pad by name before building it, since it may be offered only some
            // time after the one before.
            RunUntil(() => PaidArea.OnOffer().Any(pad => pad.Object.Name == name), seconds: 10);
            PaidArea.OnOffer().First(pad => pad.Object.Name == name).CreateForCheat();
        }
    }
}
