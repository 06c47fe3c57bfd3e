/*
 * Checks how a currency counter catches up with its value, with and without flying icons. Purse
 * and Hoard are small counters over the int and the BigInteger base, which expose what is shown.
 * Purses listen to the test's own Changed event, so raising it stands for a change in the player's
 * purse, while Refresh sets a single counter directly. Both kinds share one effector, whose
 * landings add up in arrivals over the whole test.
 */
using Vantrel.UI;

namespace Brisolo.Tests.Ui;

public class CounterTests
{
    readonly SceneObject screen;
    readonly CurrencyEffector flights;
    int arrivals;

    public CounterTests()
    {
        GameLoop.Reset();
        screen = Kit.AddScreen("Screen");
        flights = screen.AddBox("Flights").Object.Add<CurrencyEffector>();
        flights.SetSpreadPoint_FromUI(default);
        flights.SetAbsorbPoint_FromUI(new Vector3(500, 0, 0));
        flights.OnAbsorbParticle += () => arrivals++;
    }

    event Action<int>? Changed;

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(2, 2, 1)]
    [InlineData(37, 30, 29)]
    [InlineData(int.MaxValue, 30, 30)]
    public void More_icons_fly_for_more_and_the_counter_without_a_limit_cuts_where_the_others_round(int gain, int icons, int iconsWithoutLimit)
    {
        Purse purse = AddCounter(flights);
        // Without this the gain would be counted from the 100 that a Purse starts with.
        purse.Refresh(0, useSkipAnim: true);
        purse.Refresh(gain, useSkipAnim: false);
        GameLoop.RunSeconds(2);
        Assert.Equal(icons, arrivals);

        Hoard hoard = screen.Add<Hoard>(counter => counter.SetUp(screen, flights));
        hoard.Refresh(gain, useSkipAnim: false);
        GameLoop.RunSeconds(2);
        // Arrivals run on from the first counter: a gain of 37 brings 30 icons and then 29, so 59
        // in all.
        Assert.Equal(icons + iconsWithoutLimit, arrivals);

        // A double keeps about 16 digits and would lose the final 1, so the text must come from
        // the exact number.
        hoard.Refresh(BigInteger.Pow(10, 30) + 1, useSkipAnim: false);
        GameLoop.RunSeconds(2);
        Assert.Equal("1000000000000000000000000000001", hoard.Text.Text);
    }

    [Fact]
    public void Only_the_counter_that_appeared_last_waits_for_its_icons_and_a_spend_shows_at_once()
    {
        (Purse below, Purse onTop) = (AddCounter(null), AddCounter(flights));
        Changed!(150);
        GameLoop.RunSeconds(0.4f);
        // Both began at 100; the upper one still holds back the 50 that its icons carry.
        Assert.Equal((150, 100), (below.Shown, onTop.Shown));

        Changed(120);
        // The spend of 30 comes off what is shown, 100 to 70, and the 50 in the air later make it
        // 120.
        Assert.Equal((120, 70), (below.Shown, onTop.Shown));
        Restaurant.RunUntil(() => onTop.Shown > 70);
        // The count climbs with the first icons that land and does not wait for the thirtieth.
        Assert.InRange(arrivals, 1, 29);
        GameLoop.RunSeconds(1);
        Assert.Equal(120, onTop.Shown);
    }

    [Fact]
    public void A_gain_is_counted_even_if_its_icons_never_arrive()
    {
        Purse purse = AddCounter(flights);
        Changed!(150);
        // Calls the icons off before one has landed, so the 50 must be counted without them.
        flights.HideAllParticle();
        GameLoop.RunSeconds(0.5f);

        Assert.Equal(150, purse.Shown);
    }

    [Fact]
    public void Without_icons_it_counts_for_a_moment_and_buzzes_only_now_and_then()
    {
        Purse purse = AddCounter(null);
        GameLoop.RunSeconds(1);
        Changed!(200);
        GameLoop.RunSeconds(0.3f);

        Assert.Equal(200, purse.Shown);
        // Counting from 100 to 200 shows many values, yet it may buzz only two or three times.
        Assert.InRange(purse.Buzzes, 2, 3);
    }

    Purse AddCounter(CurrencyEffector? fx) => screen.Add<Purse>(purse => purse.SetUp(this, fx));

    sealed class Purse : CurrencyHUDBase
    {
        CounterTests source = null!;

        internal int Shown { get; private set; }

        internal int Buzzes { get; private set; }

        /// <summary>
        /// Handed to Add as its set-up, because source must be set before RegistEvent or
        /// UnregistEvent reads it.
        /// </summary>
        internal void SetUp(CounterTests test, CurrencyEffector? fx) => (source, Fx, Icon) = (test, fx, test.screen.AddPicture("Icon", "IconJewel"));

        protected override int GetCurrencyValue_FromUserData() => 100;

        protected override void RegistEvent(Action<int> changed) => source.Changed += changed;

        protected override void UnregistEvent(Action<int> changed) => source.Changed -= changed;

        protected override void Show(int value) => Shown = value;

        protected override void PlayHaptic() => Buzzes++;
    }

    sealed class Hoard : CurrencyHUDBase_BigInt
    {
        internal Label Text => ValueText!;

        internal void SetUp(SceneObject screen, CurrencyEffector fx) =>
            (Fx, Icon, ValueText) = (fx, screen.AddPicture("Icon", "IconJewel"), screen.AddText("Count", ""));

        protected override BigInteger GetCurrencyValue_FromUserData() => 0;
    }
}
