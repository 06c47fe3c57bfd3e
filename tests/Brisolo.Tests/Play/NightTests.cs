namespace Brisolo.Tests.Play;

/// <summary>
/// Whoever quits between any two steps, and comes back hours later, owns and is offered the same as somebody who has left
/// the game open over night. What he does in the evening and in the morning is in NightTests.Deeds.cs.
/// </summary>
public sealed partial class NightTests
{
    const int Next = 1;
    const int Island = StageManager.EVENT_STAGE_START_ID;

    /// <summary>What he does before the night, and what he does after it.</summary>
    static readonly Dictionary<string, (Action<Life> Evening, Action<Life> Morning)> Moments = new()
    {
        ["a star level's window is open"] = (ReachStarLevel, Rest),
        ["the next restaurant is earned"] = (EarnNext, EnterNext),
        ["the map has shown the next restaurant"] = (SeeNextOnMap, EnterNext),
        ["the doors close on the way to a new restaurant"] = (SetOutForNext, EnterNext),
        ["he has just entered a new restaurant"] = (VisitNext, Rest),
        ["he is back from there"] = (VisitNextAndReturn, Rest),
        ["a quest has begun"] = (BeginQuest, Rest),
        ["a phone order has begun"] = (CallRider, Rest),
        ["a phone order is complete"] = (ServeRider, TakeReward),
        ["he is on the island"] = (BuildOnIsland, static life => life.GoTo(Island)),
        ["he is on the island after its week"] = (WinOutfitOnIsland, FetchOutfit),
    };

    public static TheoryData<string> Names => [.. Moments.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_night_changes_nothing_when(string moment) => Compare(life =>
    {
        Moments[moment].Evening(life);
        life.Sleep();
        Moments[moment].Morning(life);
        life.LookRound($"After the night when {moment},");
    });

    [Theory]
    [InlineData(0, int.MaxValue)]
    [InlineData(Next, 20)]
    public void A_night_changes_nothing_after_any_purchase(int stageId, int most) => Compare(life =>
    {
        if (stageId > 0)
            VisitNext(life);
        for (int number = 1; number <= most && life.Buy() is { } thing; number++)
        {
            // A further level of somebody who works here is only one number more, and half of all purchases.
            if (thing.EndsWith("Level"))
                continue;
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
}
