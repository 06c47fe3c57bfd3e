using Brisolo.Scripting;
using Brisolo.Tests.Save;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Play;

/// <summary>
/// The plain player for as many days as a test needs. Over night he either quits, or his computer sleeps with the game open.
/// Guests, wheel, courier and offers for a video stay away: what they bring, and when, is luck.
/// </summary>
sealed class Life(bool quits) : IDisposable
{
    const long Plenty = 1_000_000_000;
    const float Patience = 60;              // seconds
    const int FramesForPress = 2;           // until his last press has closed a window: another one would hit what lies below
    const int PresentOfDressingRoom = 9;
    const float QuietTime = 4;              // seconds in which no more windows come up
    static readonly TimeSpan Night = TimeSpan.FromHours(9);
    static readonly string[] WithoutLuck = ["AB_RL_ACT=0", "AB_DV_ACT=0", "AB_RO_ACT=0"];

    readonly SaveFolder folder = new();

    /// <summary>Where he stood each time that he looked round, and all that he owned and was offered there.</summary>
    public List<(string When, string[] Things)> Diary { get; } = [];

    static GameManager Game => Singletons.gameManager;

    public void Begin()
    {
        Restaurant.Begin(folder.Path, WithoutLuck);
        KeepLuckOut();
        SellOne();

        // It waits in the dressing room until he goes there, which he does only while he stands before it.
        Singletons.skinManager.Unlock(PresentOfDressingRoom, isNeedSave: true);
    }

    /// <summary>Buys the cheapest thing, on the floor or in a panel, and tells which. Null when nothing is for sale.</summary>
    public string? Buy()
    {
        Game.Money = Plenty;
        var buyer = new PlainPlayer(Habits.ClearingScreen with { Chores = [Shopping.Buy], Offers = Habits.Plain.Offers });
        Play(buyer, until: () => buyer.Bought.Count > 0);
        return buyer.Bought.FirstOrDefault()?.Name;
    }

    /// <summary>Waits until the doors have opened.</summary>
    public void Arrive()
    {
        RunUntil(static () => !Game.isLoading, seconds: 20);
        KeepLuckOut();
    }

    public void GoTo(int stageId)
    {
        if (Game.StageChange(stageId))
            Arrive();
        Assert.Equal(stageId, Game.StageId);
    }

    public void Sleep()
    {
        if (quits)
        {
            DateTime morning = Calendar.UtcNow + Night;
            GameLoop.Quit();
            Launch(morning, folder.Path, WithoutLuck);
            RunUntil(static () => Game.Exists(), seconds: 10);
        }
        else
        {
            Calendar.Skip(Night);
        }

        Arrive();
    }

    /// <summary>Gets through all windows, takes what they give, and notes what he has then.</summary>
    public void LookRound(string when)
    {
        GetThroughWindows();
        Diary.Add((when, [.. Belongings.OnHim().Concat(Belongings.Here()).Concat(Prospects.Here()).Where(Lasts).Select(AsStored)]));
    }

    public void GetThroughWindows()
    {
        double lastBusy = Clock.Now;
        Play(new PlainPlayer(Habits.ClearingScreen), until: () =>
        {
            if (!WindowStack.IsScreenFree)
                lastBusy = Clock.Now;
            return Clock.Now > lastBusy + QuietTime;
        });
    }

    public void Dispose() => folder.Dispose();

    /// <summary>Workers fill the stocks, time moves on to the next quest until one has begun, and an order ends with the game.</summary>
    static bool Lasts(string thing) =>
        !thing.Contains(" stock.") && !thing.StartsWith("rollingQuest.kind") && !thing.StartsWith("rollingQuest.target") && thing != "PhoneOrderButton";

    /// <summary>Whoever has bought no look gets the first one, which everybody has.</summary>
    static string AsStored(string thing) => thing.EndsWith(", bought ") ? thing + "0" : thing;

    static void KeepLuckOut()
    {
        Game.StopRoutine(nameof(UpgradeOffer));
        Singletons.customerSpawner.SpawnStop();
        Singletons.driveCarSpawner.SpawnStop();
    }

    static void Play(PlainPlayer player, Func<bool> until)
    {
        for (int frame = 0; frame < Patience * Clock.FramesPerSecond && !until(); frame++)
            player.PlayFrame();
        player.Stop();
        RunFrames(FramesForPress);
    }
}
