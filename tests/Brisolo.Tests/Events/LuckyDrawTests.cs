/*
 * Checks when the lucky draw of an outside partner opens, what it shows, and how it reacts to a
 * lost connection. A loopback server plays the service that tells the player's country, and
 * Partner takes the place of the partner's own service, keeping the step and the button that the
 * game sets on it. OpenIn starts the game and puts both in place; PassGates then runs the check of
 * switch, country and version together with a routine that waits for it.
 */
using Brisolo.Tests.Publisher;
using static Brisolo.ERealEventStep;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Events;

public sealed class LuckyDrawTests
{
    readonly Partner partner = new();
    int questions;

    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// The country is trimmed, so " US" with a line break counts. With RE_USE=2 the country is not
    /// even asked for, and an unanswered question keeps the event shut.
    /// </summary>
    [Theory]
    [InlineData("RE_USE=1 RE_MV=1.0.9 USPATH_A=a", " US\n", 1, true)]
    [InlineData("RE_USE=1 RE_MV=1.2 USPATH_A=a", "US", 1, true)]
    [InlineData("RE_USE=1 RE_MV=1.2.0 USPATH_A=0", "US", 1, true)]
    [InlineData("RE_USE=1 RE_MV=1.2.0 USPATH_A=a", "US", 1, false)]
    [InlineData("RE_USE=1", "CA", 1, false)]
    [InlineData("RE_USE=1", null, 1, false)]
    [InlineData("RE_USE=2", "US", 0, false)]
    public void It_opens_only_with_its_switch_in_its_country_and_in_a_version_that_is_new_enough(string switches, string? country, int asked, bool opens)
    {
        using LoopbackServer server = OpenIn(country, switches);
        // Started before the check has run, so it has to wait. It must end once the check is done,
        // also in the cases where the event stays shut.
        Routine early = Game.StartRoutine(Game.OpenRealEvent());
        GameLoop.RunSeconds(0.5f);
        Assert.False(early.IsDone || RealEventManager.IsCheckEnableRealEvent);

        PassGates(Game.CheckFirstOpenRealEvent());

        Assert.Equal((asked, true, opens, opens), (questions, early.IsDone, partner.HasButton, RealEventManager.IsOpen));
    }

    /// <summary>
    /// In season nothing opens by itself, and asking leads to the main page or, after an entry, to
    /// the entry page. Out of season a result from last time is shown at once, and without one
    /// there is no button either.
    /// </summary>
    [Theory]
    [InlineData(true, false, false, None, Main)]
    [InlineData(true, true, false, None, EntryComplete)]
    [InlineData(false, true, true, EntryComplete, EntryComplete)]
    [InlineData(false, false, false, None, None)]
    public void The_season_and_the_entry_decide_what_is_shown(
        bool isInSeason, bool hasEntered, bool hasResult, ERealEventStep atStart, ERealEventStep whenAsked)
    {
        (partner.IsInSeason, partner.HasEntered, partner.HasLastSeasonResult) = (isInSeason, hasEntered, hasResult);
        using LoopbackServer server = OpenIn("US", "RE_USE=1");
        PassGates(Game.OpenRealEvent());
        Assert.Equal((atStart, whenAsked != None), (partner.Shown, partner.HasButton));

        Game.StartRoutine(RealEventManager.Open(isCheckInit: false));
        // No frame runs in between, so the page must be set as soon as the routine starts.
        Assert.Equal(whenAsked, partner.Shown);
    }

    [Fact]
    public void Without_a_connection_it_goes_and_counts_nothing_and_its_button_comes_back_with_it()
    {
        using LoopbackServer server = OpenIn("US", "RE_USE=1");
        PassGates(Game.CheckFirstOpenRealEvent());
        int counted = 0;
        RealEventQuestTrigger.Occurred += (_, _) => counted++;

        // The array is filled before the loop sets the network to null, so its second entry still
        // holds the working one.
        foreach (HttpMessageHandler? network in new[] { null, Zt.WebRequest.Network })
        {
            Zt.WebRequest.Network = network;
            GameLoop.RunSeconds(1.1f);
            Game.CheatFullBurger();
            // The count runs over both rounds: 0 while offline, then 1, which shows that the first
            // event was not added later.
            Assert.Equal((network != null, None, network != null ? 1 : 0), (partner.HasButton, partner.Shown, counted));
        }
    }

    /// <summary>
    /// The check is started but not waited for; the opener has to wait for it by itself. The extra
    /// half second lets the button and the page follow.
    /// </summary>
    static void PassGates(Steps opener)
    {
        Game.StartRoutine(Game.CheckEnableRealEvent());
        Routine waiting = Game.StartRoutine(opener);
        LoopbackServer.RunUntil(() => waiting.IsDone);
        GameLoop.RunSeconds(0.5f);
    }

    /// <summary>
    /// The game is opened first and the partner and address set afterwards, on the running game.
    /// The caller owns the server and disposes of it.
    /// </summary>
    LoopbackServer OpenIn(string? country, string switches)
    {
        Open(switches.Split(' '));
        var server = new LoopbackServer(_ =>
        {
            questions++;
            // A failure still carries "US" as its text, so the event stays shut only if the status
            // is looked at.
            return LoopbackServer.Answer(country == null ? 500 : 200, country ?? "US");
        });
        (RealEventManager.Service, Rv.GameCtrl.inst.channelConfig.countryUrl) = (partner, server.Address);
        return server;
    }

    sealed class Partner : IRealEventService
    {
        public bool IsInSeason { get; set; } = true;

        public bool HasEntered { get; set; }

        public bool HasLastSeasonResult { get; set; }

        public ERealEventStep Shown { get; set; }

        public bool HasButton { get; set; }

        public async Steps SyncSeason()
        {
            // Takes a frame to answer, so the game has to wait for the season before it reads it.
            await Wait.NextFrame;
        }
    }
}
