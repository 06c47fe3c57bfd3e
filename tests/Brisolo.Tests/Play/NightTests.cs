using Brisolo.Tests.Customers;

namespace Brisolo.Tests.Play;

/// <summary>
/// Whoever quits between any two steps, and comes back hours later, owns and is offered the same as somebody who has left
/// the game open over night.
/// </summary>
public sealed class NightTests
{
    /// <summary>What he does before the night, and what he does after it.</summary>
    static readonly Dictionary<string, (Action<Life> Evening, Action<Life> Morning)> Moments = new()
    {
        ["a phone order has begun"] = (CallRider, Rest),
    };

    public static TheoryData<string> Names => [.. Moments.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_night_changes_nothing_when(string moment) => Compare(life =>
    {
        Moments[moment].Evening(life);
        life.Sleep();
        Moments[moment].Morning(life);
        life.LookRound($"After the night when {moment}");
    });

    [Fact]
    public void A_night_changes_nothing_after_any_purchase() => Compare(static life =>
    {
        const int Most = 60;
        for (int number = 1; number <= Most && life.Buy() is { } thing; number++)
        {
            // A further level of somebody who works here is only one number more, and half of all purchases.
            if (thing.EndsWith("Level"))
                continue;
            life.GetThroughWindows();
            life.Sleep();
            life.LookRound($"After purchase {number}, {thing},");
        }
    });

    static void Compare(Action<Life> days)
    {
        List<(string When, string[] Things)> awake = Live(quits: false), back = Live(quits: true);
        Assert.Equal(awake.Select(static day => day.When), back.Select(static day => day.When));
        foreach (((string when, string[] things), (_, string[] thingsBack)) in awake.Zip(back))
        {
            string[] gone = [.. things.Except(thingsBack)], come = [.. thingsBack.Except(things)];
            Assert.True(gone.Length + come.Length == 0, $"{when} this is gone:\n{string.Join('\n', gone)}\nand this has come:\n{string.Join('\n', come)}");
        }

        List<(string When, string[] Things)> Live(bool quits)
        {
            using var life = new Life(quits);
            life.Begin();
            days(life);
            return life.Diary;
        }
    }

    static void Rest(Life life)
    {
    }

    static void Build(Life life, int count)
    {
        for (; count > 0; count--)
            life.Buy();
        life.GetThroughWindows();
    }

    static void CallRider(Life life)
    {
        Build(life, 10);
        PhoneOrderTests.Call(OrderCustomerType.DeliveryCustomer);
    }
}
