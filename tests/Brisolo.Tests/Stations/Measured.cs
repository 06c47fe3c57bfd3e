using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

/// <summary>
/// What a player sees of the abilities of his restaurant: how long things take, how much goes in and what is paid. The
/// first restaurant is open, its window is built, and nobody comes but for the test.
/// </summary>
static class Measured
{
    public static CoffeeMachine Grill => Game.ZoneCoffeeMachines[0][0];

    public static Counter Checkout => Game.ZoneCounters[0][0];

    public static PackageTable Packing => DriveThru.Table;

    public static Table DiningTable => Game.ZoneTables[0][1];

    static GameManager Game => Singletons.gameManager;

    public static float RoomOf(FoodStack stack)
    {
        stack.Fill(99);
        return stack.Count;
    }

    public static float SecondsToCook()
    {
        Grill.Output.Empty();
        return SecondsBetween(static () => Grill.Output.Count == 1, static () => Grill.Output.Count == 2);
    }

    public static float SecondsToSell(bool isVip)
    {
        Checkout.workerObject.Active = true;
        Checkout.GetFoodList[EFoodType.Type1].Fill(9);
        Customer guest = Guest.At(Checkout, burgers: 3, isVip: isVip);
        float seconds = SecondsBetween(() => guest.FoodOrder[ItemType.Burger1] == 2, () => guest.FoodOrder[ItemType.Burger1] == 1);
        guest.GoHome();
        return seconds;
    }

    /// <summary>From where one food has landed in the box to where the next one sets off.</summary>
    public static float SecondsToPack()
    {
        Packing.workerObject.Active = true;
        Packing.Output.Empty();
        Packing.StorageIngredients[EFoodType.Type1].Fill(20);
        RunUntil(static () => Packing.Tray.TempItem.Count == 0, seconds: 20);
        return SecondsBetween(static () => Packing.Tray.TempItem.Count == 1, static () => Packing.Tray.Coming.Count > 0);
    }

    public static float PriceOfBox()
    {
        DriveCarCounter window = DriveThru.Window;
        StageItem offer = Game.CurStage.DriveCarCoffeeOrder[0];
        (offer.minCount, offer.maxCount) = (1, 1);
        window.workerObject.Active = true;
        window.Boxes.Fill(5);
        int before = window.moneyArea.MoneyCountForData;
        Car car = DriveThru.PullUp();
        RunUntil(() => !car.IsLive, seconds: 20);
        return window.moneyArea.MoneyCountForData - before;
    }

    /// <summary>One guest eats two burgers. Luck decides his tip, so it is the same each time.</summary>
    public static (float Seconds, float Tip) EatTwo()
    {
        Game.CurStage.CustomerCoffeeOrder[0].itemPrice = 1000;
        DiningTable.chairs = DiningTable.chairs[..1];
        DiningTable.SetGarbageCount(0);
        DiningTable.moneyArea.SetMoneyCount(0);
        Guest.SentTo(DiningTable, chair: 0, burgers: 2);
        int tip = 0;
        float seconds = SecondsBetween(
            () =>
            {
                Dice.Seed(1);
                return (tip = DiningTable.moneyArea.MoneyCountForData) > 0;
            },
            () => DiningTable.moneyArea.MoneyCountForData > tip);
        RunUntil(static () => DiningTable.customerList.Count == 0);
        return (seconds, tip);
    }

    /// <summary>What a customer pays for each thing at the counter.</summary>
    public static float PriceOfBurger()
    {
        Checkout.workerObject.Active = true;
        Checkout.GetFoodList[EFoodType.Type1].Fill(9);
        int before = Checkout.moneyArea.MoneyCountForData;
        Customer guest = Guest.At(Checkout, burgers: 0);
        guest.FoodOrder.Clear();
        guest.Order.PlaceOrder(ECustomerType.Normal, zone: 0);
        int things = guest.FoodOrder.Values.Sum();
        Singletons.orderBalloonManager.SetOrderBalloon(guest.FoodOrder, guest.Object.Position, Checkout);
        RunUntil(guest.HasPaid, seconds: 20);
        GameLoop.RunSeconds(0.5f);
        guest.GoHome();
        return (Checkout.moneyArea.MoneyCountForData - before) / (float)things;
    }

    /// <summary>How many burgers fit into somebody's hands.</summary>
    public static float Armful(Character who)
    {
        who.Hands.Empty();
        return who.Hands.RoomFor(ItemType.Burger1);
    }

    public static float CooksPace()
    {
        Vector3 place = Cook.Object.Position;
        Singletons.Joystick.Hold(new Vector2(0.5f, 1));
        float pace = PaceOf(Cook, seconds: 0.2f);
        Singletons.Joystick.Hold(null);
        Cook.ThisAgent.Warp(place);
        return pace;
    }

    /// <summary>Metres a second where he walks freely. Rarely somebody is put down elsewhere: that is no step.</summary>
    public static float PaceOf(Character who, float seconds = 10)
    {
        List<float> steps = [];
        for (int frame = 0; frame < seconds * Clock.FramesPerSecond; frame++)
        {
            Vector3 from = who.Object.Position;
            GameLoop.RunFrame();
            if (who.Object.Position != from)
                steps.Add(Vector3.Distance(from, who.Object.Position));
        }

        return steps.Order().ElementAt(steps.Count * 9 / 10) * Clock.FramesPerSecond;
    }

    static float SecondsBetween(Func<bool> begins, Func<bool> ends)
    {
        RunUntil(begins, seconds: 20);
        double began = Clock.Now;
        RunUntil(ends, seconds: 20);
        return (float)(Clock.Now - began);
    }
}
