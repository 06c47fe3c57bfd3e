/*
 * Exercises small canvas components on a simulated screen: buttons, scaling, safe areas, culling,
 * motion, mounting, sprite sheets and particles drawn as quads. xUnit makes a new instance for
 * each case, so the constructor gives each test its own white 100 by 100 box in the middle of a
 * screen. A test adds a component, moves time with GameLoop and touches with CanvasInput, then
 * reads the scene. The nested subclasses of UIBase and UICuller record what their base classes
 * call, so that order and repetition can be compared as lists.
 */
using Vantrel.Liftdeck.Util;
using Vantrel.UI;
using Vantrel.UI.Culling;
using Vantrel.UI.Util;
using Vantrel.UIv2;
using static Vantrel.UI.Util.SafeAreaFitter;

namespace Brisolo.Tests.Ui;

public class SmallComponentTests
{
    readonly SceneObject screen;
    readonly UiRect box;

    public SmallComponentTests()
    {
        // The game loop is static and outlives the test instance, so it is reset before anything
        // is built.
        GameLoop.Reset();
        screen = Kit.AddScreen("Screen");
        box = screen.AddGround("Box", Color.White).Rect.Pin(Anchor.Center).Sized(100, 100);
    }

    [Theory]
    [InlineData(0.3f, 1)]
    [InlineData(0.6f, 2)]
    public void A_fast_button_acts_as_the_finger_comes_down_and_not_twice_in_a_row(float pause, int clicks)
    {
        int clicked = 0;
        box.Object.Add<FastButton>().Object.Get<Button>()!.Clicked += () => clicked++;
        GameLoop.RunSeconds(1);
        // The count is read before the finger lifts, which proves that the click belongs to the
        // press. A second press after 0.3 s is swallowed and the count stays 1, while after 0.6 s
        // it makes 2.
        CanvasInput.Begin(0, box.ScreenRect.Center);
        Assert.Equal(1, clicked);

        CanvasInput.End(0);
        GameLoop.RunSeconds(pause);
        CanvasInput.Begin(0, box.ScreenRect.Center);
        CanvasInput.End(0);
        Assert.Equal(clicks, clicked);
    }

    /// <summary>
    /// The box is 100 by 100 and the smaller ratio wins: 50 by 200 gives min(100/50, 100/200) =
    /// 0.5, and 400 by 50 gives 100/400 = 0.25. A rect without size has no ratio and keeps scale 1.
    /// </summary>
    [Theory]
    [InlineData(50, 200, 0.5f)]
    [InlineData(400, 50, 0.25f)]
    [InlineData(0, 0, 1)]
    public void A_scaler_goes_by_the_side_that_reaches_further_beyond(float width, float height, float scale)
    {
        SceneObject inner = box.Object.AddBox("Inner").Sized(width, height).Object.Add<UISimpleRectMatchScaler>().Object;
        GameLoop.RunFrame();

        Assert.Equal(new Vector3(scale), inner.LocalScale);
    }

    [Theory]
    [InlineData(false, AreaType.Vertical, 0, 0.1f, 1, 0.8f)]
    [InlineData(false, AreaType.Left, 0.05f, 0, 1, 1)]
    [InlineData(true, AreaType.Top, 0, 0.8f, 1, 1)]
    [InlineData(true, AreaType.Bottom | AreaType.Horizontal, 0.05f, 0, 0.95f, 0.1f)]
    public void A_fitter_keeps_clear_of_what_a_device_cuts_away_or_covers_it(bool isOuter, AreaType edges, float left, float bottom, float right, float top)
    {
        // The safe rect runs from 50 to 950 of 1000 across and from 200 to 1600 of 2000 upwards,
        // so its edges as anchors are 0.05, 0.95, 0.1 and 0.8. An inner fitter moves only the
        // named edges inwards. An outer one with Top or Bottom takes the strip beyond the safe
        // rect instead, such as 0.8 to 1 for Top, while Horizontal still narrows it from both
        // sides.
        box.Object.Add<SafeAreaFitter>(fitter => (fitter.IsOuter, fitter.Type) = (isOuter, edges)).Fit(new Rect(50, 200, 900, 1400), new Vector2(1000, 2000));

        Assert.Equal((new Vector2(left, bottom), new Vector2(right, top)), (box.AnchorMin, box.AnchorMax));
    }

    [Fact]
    public void A_culler_hears_once_of_each_coming_and_going_and_touching_is_not_seen()
    {
        Watcher watcher = box.Object.AddBox("Row").Sized(20, 20).Object.Add<Watcher>();
        // The box reaches 50 from its centre and the row 10 from its own, so they overlap below a
        // distance of 60. At 200 the row is unseen and nothing is reported, 59 reports true, 0
        // changes nothing, 60 only touches and reports false, and the last 200 is silent again.
        foreach (float x in (float[])[200, 59, 0, 60, 200])
        {
            watcher.Object.Get<UiRect>()!.AnchoredPosition = new Vector2(x, 0);
            GameLoop.RunFrame();
        }

        Assert.Equal([true, false], watcher.Heard);
    }

    [Fact]
    public void Turning_and_flowing_stand_still_with_the_game()
    {
        box.Object.Add<UISimpleRotation>().RotationSpeed = -90;
        box.Object.Add<FlowingRawImage>();
        GameLoop.RunSeconds(1);
        // With the scale at 0 the second run must add nothing. One second at -90 degrees points
        // the right side straight down and shifts the picture by 0.1; a further second would have
        // given the left and 0.2.
        Clock.Scale = 0;
        GameLoop.RunSeconds(1);

        Assert.Equal(-Vector3.UnitY, box.Object.Right, Within(0.05f));
        Assert.Equal(0.1f, box.Object.Get<Image>()!.TileShift.Y, 0.01f);
    }

    [Fact]
    public void A_second_click_bounces_from_the_resting_size_and_ends_there()
    {
        box.Object.LocalScale = new Vector3(2);
        (Button button, SimpleClickAnimation bounce) = (box.Object.Add<Button>(), box.Object.Add<SimpleClickAnimation>());
        bounce.OnClickButton(button);
        GameLoop.RunSeconds(0.08f);
        Assert.Equal(2.4f, box.Object.LocalScale.X, 0.03f);

        // This click lands while the box is still swollen to 2.4, 1.2 times its resting size. The
        // scale must jump back to 2 at once, otherwise the swollen size would be taken for the
        // resting one and the box would grow with each quick click.
        bounce.OnClickButton(button);
        Assert.Equal(2, box.Object.LocalScale.X);
        GameLoop.RunSeconds(0.3f);
        Assert.Equal(2, box.Object.LocalScale.X);
    }

    [Fact]
    public void Companions_come_a_frame_later_and_go_at_once()
    {
        var companion = new SceneObject("Companion", active: false);
        // The null entry has to be passed over without stopping the companion behind it. Switching
        // on waits for frames to run, but switching off is checked with no frame in between.
        box.Object.Add<VisibleTogether>(together => together.Objects.AddRange([null, companion]));
        Assert.False(companion.Active);
        Restaurant.RunFrames(2);
        Assert.True(companion.Active);

        box.Object.Active = false;
        Assert.False(companion.Active);
    }

    [Fact]
    public void Only_the_mounted_view_unmounts_itself()
    {
        (UIBase mounted, UIBase other) = (screen.Add<View>(), screen.Add<View>());
        Assert.True(AssignHelper.MountUI(mounted));
        Assert.False(AssignHelper.MountUI(null));
        // Mounting null answers false, logs an error and leaves the mounted view in place.
        // Unmounting a view that is not the mounted one changes nothing either.
        ErrorLog.Expect("MountUI");
        AssignHelper.UnmountUI(other);
        Assert.Same(mounted, AssignHelper.MountedScript);

        AssignHelper.UnmountUI(mounted);
        Assert.Null(AssignHelper.MountedScript);
    }

    /// <summary>
    /// Four columns and two rows make cells of 0.25 by 0.5. Without a row the age runs over all 8
    /// cells: 0.6 * 8 = 4.8 is cell 4, the first of the second line. With row 1 it runs over that
    /// line's 4 cells, so 0.5 gives column 2 at left 0.5. Age 1 wraps round to the first cell.
    /// </summary>
    [Theory]
    [InlineData(null, 0.6f, 0, 0.5f)]
    [InlineData(1, 0.5f, 0.5f, 0.5f)]
    [InlineData(null, 1, 0, 0)]
    public void A_sheet_is_played_line_by_line_from_its_top_left(int? row, float age, float left, float top) =>
        Assert.Equal(new Rect(left, top, 0.25f, 0.5f), new TextureSheet(4, 2) { Row = row }.FrameAt(age));

    [Fact]
    public void Particles_on_a_canvas_stay_where_they_came_out_and_a_replay_begins_with_none()
    {
        SceneObject source = screen.AddBox("Source").Object;
        source.Add<ParticleSystem>().Recipe = new ParticleRecipe { Burst = 3, Speed = 0, Life = 5, Picture = "Picture/IconStar" };
        UIParticle graphic = UIParticle.AddTo(source.Get<ParticleSystem>()!);
        graphic.Replay();
        GameLoop.RunSeconds(0.1f);
        Assert.Equal(3, graphic.Quads.Length);

        source.LocalPosition += new Vector3(40, 0, 0);
        // Quads are measured from the source, so a particle that stays put on the screen appears
        // 40 to the left once the source has moved 40 to the right. After the replay there are 3
        // quads and not 6, all from the new burst, and the first sits at zero again.
        Assert.Equal(new Vector2(-40, 0), graphic.Quads[0].Middle);
        graphic.Replay();
        GameLoop.RunSeconds(0.1f);
        Assert.Equal((3, Vector2.Zero), (graphic.Quads.Length, graphic.Quads[0].Middle));
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void A_replay_takes_the_systems_below_along_unless_it_is_told_not_to(bool withChildren, int below)
    {
        SceneObject source = screen.AddBox("Source").Object, child = source.AddBox("Child").Object;
        // Both systems share one recipe object. AddTo on the upper system also gives the child its
        // own UIParticle, which is why the last line can read it even when the replay leaves the
        // child out.
        source.Add<ParticleSystem>().Recipe = child.Add<ParticleSystem>().Recipe = new ParticleRecipe { Burst = 2, Life = 5 };
        UIParticle graphic = UIParticle.AddTo(source.Get<ParticleSystem>()!);
        graphic.WithChildren = withChildren;

        graphic.Replay();
        GameLoop.RunSeconds(0.1f);

        Assert.Equal((2, below), (graphic.Quads.Length, child.Get<UIParticle>()!.Quads.Length));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    public void A_wide_particle_turns_clockwise_and_stays_as_wide_on_the_screen(float spin)
    {
        SceneObject source = screen.AddBox("Source").Object;
        source.Add<ParticleSystem>().Recipe = new ParticleRecipe { Burst = 1, Speed = 0, Life = 5, Spin = spin };
        UIParticle graphic = UIParticle.AddTo(source.Get<ParticleSystem>()!);
        graphic.Replay();
        GameLoop.RunSeconds(0.1f);
        CanvasQuad square = graphic.Quads[0];
        GameLoop.RunSeconds(1);

        // The proportions change after the last frame, so the quads must show them without another
        // one running.
        graphic.Proportions = new Vector2(2, 1);

        // The order matters: turning comes first and the stretch is applied along the screen's
        // axes, not the particle's. After one second at 90 degrees the right side (1, 0) becomes
        // (0, -1) and keeps its length, while the up side (0, 1) becomes (1, 0) and is stretched
        // to (2, 0).
        Matrix3x2 turn = Matrix3x2.CreateRotation(float.DegreesToRadians(-spin)) * Matrix3x2.CreateScale(2, 1);
        Assert.Equal(0, Vector2.Distance(Vector2.Transform(square.Right, turn), graphic.Quads[0].Right), 0.01f);
        Assert.Equal(0, Vector2.Distance(Vector2.Transform(square.Up, turn), graphic.Quads[0].Up), 0.01f);
    }

    [Fact]
    public void A_view_hears_of_its_bound_buttons_and_switches_in_one_place()
    {
        Form form = screen.Add<Form>();
        (Button button, Toggle toggle) = (box.Object.Add<Button>(), screen.AddBox("Switch").Object.Add<Toggle>());
        form.Watch(button, toggle);

        toggle.IsOn = true;
        button.Click();

        Assert.Equal([toggle, button], form.Heard);
    }

    sealed class View : UIBase;

    /// <summary>
    /// Bind leads a button's click and a switch's change to the two overrides. Both put the sender
    /// in one list, so the order across the two kinds can be checked.
    /// </summary>
    sealed class Form : UIBase
    {
        internal List<Component> Heard { get; } = [];

        public override void OnButtonEvent(Button button) => Heard.Add(button);

        public override void OnToggleEvent(Toggle toggle) => Heard.Add(toggle);

        internal void Watch(Button button, Toggle toggle)
        {
            Bind(button);
            Bind(toggle);
        }
    }

    /// <summary>
    /// Compares the row's own rect with that of its parent, so it only works on an object that has
    /// a parent.
    /// </summary>
    sealed class Watcher : UICuller
    {
        internal List<bool> Heard { get; } = [];

        protected override UiRect? RTF => Object.Get<UiRect>();

        protected override UiRect? Viewport => Object.Parent!.Get<UiRect>();

        protected override void OnChangeVisible(bool isVisible) => Heard.Add(isVisible);
    }
}
