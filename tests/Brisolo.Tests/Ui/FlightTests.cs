/*
 * Checks the icons that fly from a screen to the money box: how many fly, when they land and who
 * is told. Play starts a flight and notes its two callbacks, the times of the first and last
 * landing in departures and the finish in ends, while each landing adds to arrivals. The effector
 * works over frames, so tests run the loop before they read these counts.
 */
namespace Brisolo.Tests.Ui;

public class FlightTests
{
    readonly List<(float First, float Last)> departures = [];
    readonly CustomeCurrencyEffector flights;
    readonly SceneObject screen;
    int arrivals;
    int ends;

    public FlightTests()
    {
        GameLoop.Reset();
        screen = Kit.AddScreen("Screen");
        UiRect icon = screen.AddPicture("Icon", "IconMoney", 40).Rect.Pin(Anchor.TopRight, 20, 20);
        flights = screen.AddBox("Flights").Object.Add<CustomeCurrencyEffector>(fx => fx.AbsorbCenterPoint = icon);
        flights.OnAbsorbParticle += () => arrivals++;
        flights.Init();
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0.7f, 0.7f)]
    [InlineData(120, 0.3f, 0.7f)]
    public void All_set_off_together_and_the_nearest_arrive_first(int icons, float first, float last)
    {
        Play(icons);
        GameLoop.RunSeconds(3);

        Assert.Equal(icons, arrivals);
        Assert.Equal(icons > 0 ? 1 : 0, ends);
        Assert.Equal(icons > 0 ? [(first, last)] : [], departures);
        Assert.False(flights.IsFlying);
    }

    [Fact]
    public void There_are_never_more_icons_than_a_screen_can_bear()
    {
        Play(1000);
        // The first call fills the air with 300 icons, so these 10 find no room: they are told (0,
        // 0) and the end at once, while the first call has reported nothing yet.
        Play(10);
        Assert.Equal([(0f, 0f)], departures);
        Assert.Equal(1, ends);

        GameLoop.RunSeconds(3);
        Assert.Equal(300, arrivals);
    }

    [Fact]
    public void Nothing_hangs_in_the_air_while_the_game_stands_still()
    {
        Play(5);
        // With the clock's scale at 0 the icons must still land, so their flight cannot hang on
        // scaled time.
        Clock.Scale = 0;
        GameLoop.RunSeconds(3);

        Assert.Equal((5, false), (arrivals, flights.IsFlying));
    }

    [Fact]
    public void Flights_that_are_called_off_tell_nobody()
    {
        Play(5);
        GameLoop.RunSeconds(0.2f);
        flights.HideAllParticle();
        GameLoop.RunSeconds(2);

        Assert.False(flights.IsFlying);
        // Neither count can be negative, so a sum of 0 means that both are 0.
        Assert.Equal(0, arrivals + ends);
    }

    [Fact]
    public void Nothing_flies_to_a_box_that_is_covered_on_all_sides()
    {
        Image cover = Kit.AddScreen("Cover", order: 1).AddPanel("Sheet");
        cover.Rect.Stretch();
        Assert.True(CheckUIOcclusionMultipleCanvases.IsUIOccluded(flights.AbsorbCenterPoint));
        Common.Helper.CurrencyEffectorPlay(flights, 5, spreadPoint: screen);
        Assert.False(flights.IsFlying);

        // A sheet that can be seen through does not count as cover.
        cover.Color = Color.White.WithAlpha(0.5f);
        Assert.False(CheckUIOcclusionMultipleCanvases.IsUIOccluded(flights.AbsorbCenterPoint));
        cover.Color = Color.White;
        // Leaves 30 free at the right edge. The icon, 40 wide and pinned 20 from that edge, spans
        // 20 to 60, so 10 of it show and the flight goes ahead.
        cover.Rect.Stretch(right: 30);
        Common.Helper.CurrencyEffectorPlay(flights, 5, spreadPoint: screen);
        Assert.True(flights.IsFlying);
    }

    void Play(int icons) => flights.Play(icons, (first, last) => departures.Add((first, last)), () => ends++, screen);
}
