using System.Text.RegularExpressions;
using Vantrel.Statics;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Stations;

/// <summary>What the player is promised for an upgrade, against what he then sees in the restaurant.</summary>
public class AbilityTests
{
    const float Tolerance = 2.5f;       // percent: panels round up, and the shortest work takes a few frames

    static readonly Dictionary<string, Ability> Rows = new()
    {
        ["a machine's pace"] = new(static () => Machine.node, LocaleKey.UPGRADE_ABILITY_SPEED, SecondsToCook, Faster),
        ["a machine's room"] = new(static () => Machine.node, LocaleKey.UPGRADE_ABILITY_CAPACITY, static () => RoomOf(Machine.Output), More),
        ["a cashier's pace"] = new(static () => Counter.node, LocaleKey.UPGRADE_ABILITY_SPEED, SecondsToSell, Faster),
        ["a packer's pace"] = new(static () => Packing.node, LocaleKey.UPGRADE_ABILITY_SPEED, SecondsToPack, Faster),
        ["a packing table's room"] = new(static () => Packing.node, LocaleKey.UPGRADE_ABILITY_CAPACITY, static () => RoomOf(Packing.Output), More),
        ["what a car pays"] = new(static () => DriveThru.Window.node, LocaleKey.UPGRADE_ABILITY_PRICE, PriceOfBox, More),
        ["the time of a meal"] = new(static () => Table, LocaleKey.UPGRADE_ABILITY_SPEED, static () => EatTwo().Seconds, Faster),
        ["a tip"] = new(static () => Table, LocaleKey.UPGRADE_ABILITY_PRICE, static () => EatTwo().Tip, static (first, now) => 100 * ((now / first) - 1)),
    };

    public static TheoryData<string> Abilities => [.. Rows.Keys];

    static GameManager Game => Singletons.gameManager;

    static CoffeeMachine Machine => Game.ZoneCoffeeMachines[0][0];

    static Counter Counter => Game.ZoneCounters[0][0];

    static PackageTable Packing => DriveThru.Table;

    static Table Table => Game.ZoneTables[0][1];

    [Theory]
    [MemberData(nameof(Abilities))]
    public void Every_grade_and_look_does_what_its_panel_promises(string ability)
    {
        Open();
        DriveThru.Build();
        Singletons.objectPoolManager.PushAll();
        (Func<Graded> find, string label, Func<float> measure, Func<float, float, float> gain) = Rows[ability];
        Graded station = find();
        float first = measure();
        for (int grade = 1; grade <= 2; grade++)
        {
            for (int look = 0; look <= 2; look++)
            {
                station.SetGrade(grade);
                station.SetType(look);
                float gained = gain(first, measure());
                string promise = new LookChoice(PadOf(station), isNewGrade: false).AbilityText(look);
                Assert.True(MathF.Abs(PromisedIn(promise, label) - gained) < Tolerance, $"Grade {grade}, look {look}: {gained} instead of {promise}");
            }
        }
    }

    static float Faster(float first, float now) => 100 * (1 - (now / first));

    static float More(float first, float now) => now - first;

    static int PromisedIn(string promise, string label) =>
        Regex.Match(promise, label.Locale() + @".*\+(\d+)") is { Success: true } found ? int.Parse(found.Groups[1].Value) : 0;

    static GradeArea PadOf(Graded station) => station is Table table ? table.tablearea.tableUpgradeArea : ((Node)station).upgradeArea!;

    static float RoomOf(FoodStack stack)
    {
        stack.Fill(99);
        return stack.Count;
    }

    static float SecondsToCook()
    {
        Machine.Output.Empty();
        return SecondsBetween(static () => Machine.Output.Count == 1, static () => Machine.Output.Count == 2);
    }

    static float SecondsToSell()
    {
        Counter.workerObject.Active = true;
        Counter.GetFoodList[EFoodType.Type1].Fill(9);
        Customer guest = Guest.At(Counter, burgers: 3);
        float seconds = SecondsBetween(() => guest.FoodOrder[ItemType.Burger1] == 2, () => guest.FoodOrder[ItemType.Burger1] == 1);
        guest.GoHome();
        return seconds;
    }

    /// <summary>From where one food has landed in the box to where the next one sets off.</summary>
    static float SecondsToPack()
    {
        PackageTable table = Packing;
        table.workerObject.Active = true;
        table.Output.Empty();
        table.StorageIngredients[EFoodType.Type1].Fill(20);
        RunUntil(() => table.Tray.TempItem.Count == 0, seconds: 20);
        return SecondsBetween(() => table.Tray.TempItem.Count == 1, () => table.Tray.Coming.Count > 0);
    }

    static float PriceOfBox()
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
    static (float Seconds, float Tip) EatTwo()
    {
        Game.CurStage.CustomerCoffeeOrder[0].itemPrice = 1000;
        Table.chairs = Table.chairs[..1];
        Table.SetGarbageCount(0);
        Table.moneyArea.SetMoneyCount(0);
        Guest.SentTo(Table, chair: 0, burgers: 2);
        int tip = 0;
        float seconds = SecondsBetween(
            () =>
            {
                Dice.Seed(1);
                return (tip = Table.moneyArea.MoneyCountForData) > 0;
            },
            () => Table.moneyArea.MoneyCountForData > tip);
        RunUntil(static () => Table.customerList.Count == 0);
        return (seconds, tip);
    }

    static float SecondsBetween(Func<bool> begins, Func<bool> ends)
    {
        RunUntil(begins, seconds: 20);
        double began = Clock.Now;
        RunUntil(ends, seconds: 20);
        return (float)(Clock.Now - began);
    }

    sealed record Ability(Func<Graded> Station, string Label, Func<float> Measure, Func<float, float, float> Gain);
}
