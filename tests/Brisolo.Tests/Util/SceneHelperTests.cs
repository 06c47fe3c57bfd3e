/*
 * Tries out scene, interface, text, price and sound helpers in a restaurant that is opened before
 * each test. Several tests start something that takes time, let frames or seconds pass, look at it
 * half-way and look again after its end. Both looks are needed: the first tells a movement from a
 * jump to the last value, the second shows that it comes to rest where it should. The singletons,
 * the main camera and the text metrics are reached through statics, so what a test changes there
 * does not belong to its own objects.
 */
using Vantrel.Core;
using Vantrel.Statics;
using Vantrel.Util;
using Helper = Common.Helper;

namespace Brisolo.Tests.Util;

public sealed class SceneHelperTests
{
    /// <summary>
    /// xUnit builds a new object of this class for each test case, so the restaurant is opened anew
    /// before every one of them.
    /// </summary>
    public SceneHelperTests() => Restaurant.Open();

    [Fact]
    public void A_thrown_thing_rises_by_its_share_of_the_way_and_lands_on_its_target()
    {
        // The yard stands at x = 10, so a target given in local terms and one given in world terms
        // land in different places.
        var ball = new SceneObject("Ball", new SceneObject("Yard") { Position = new Vector3(10, 0, 0) });
        var lost = new SceneObject("Lost");
        int landings = 0;
        Helper.LocalParabola(ball, new Vector3(4, 0, 0), timer: 1, height: 0.5f, look: true, () => landings++);
        Helper.Parabola(lost, Vector3.One, timer: 1, height: 1, callback: () => landings++);

        Restaurant.RunFrames(29);
        // Destroyed on its way, this one must not report a landing: the count below ends at 1
        // although two throws share the counter.
        lost.Destroy();
        // Half-way along 4 units the ball is at 10 + 2 = 12. The height is a share of the way, so
        // it stands 0.5 * 4 = 2 up. The tolerance covers the frame by which 29 frames miss the
        // exact middle.
        Assert.Equal(0, Vector3.Distance(new Vector3(12, 2, 0), ball.Position), 0.1f);
        Assert.Equal(1, ball.Forward.X, 0.05f);

        GameLoop.RunSeconds(1);
        Assert.Equal((new Vector3(14, 0, 0), 1), (ball.Position, landings));
    }

    [Fact]
    public void What_appears_comes_to_rest_at_its_own_size_and_height()
    {
        SceneObject wall = new("Wall"), floor = new("Floor"), sign = new("Sign"), popup = new("Popup");
        CanvasGroup ground = popup.Add<CanvasGroup>();
        Helper.CreateAnimationY(wall, power: 0.3f);
        Helper.UnlockFloorAnimation(floor);
        Helper.DisableAnimation(sign);
        App.Coroutine(Helper.ShowPopup(ground, popup, new Curve((0, 0), (1, 1))));

        GameLoop.RunSeconds(0.1f);
        // After a tenth of a second each value must lie strictly on its way, which neither a
        // finished nor an unstarted animation would pass.
        Assert.All([wall.LocalScale.Y, floor.Position.Y, sign.LocalScale.Y, ground.Alpha], static share => Assert.InRange(share, 0.1f, 0.9f));

        GameLoop.RunSeconds(1);
        // The sign is the one that goes away, so its height ends at 0; the floor's 0 is its
        // resting place, not its size.
        Assert.Equal([1, 0, 0, 1, 1], new[] { wall.LocalScale.Y, floor.Position.Y, sign.LocalScale.Y, ground.Alpha, popup.LocalScale.Y });
    }

    [Fact]
    public void Only_buttons_and_panels_count_as_interface()
    {
        // The cook is a thing of the world, so a point on him does not count as interface.
        Assert.False(Helper.IsPointerOverUIObject(ScreenPoints.OfWorld(Restaurant.Cook.Object.Position, camera: null)));

        Image panel = new SceneObject("Panel", Kit.AddScreen("Front", 5000)).Add<Image>();
        panel.Rect.Stretch();
        Assert.True(Helper.IsPointerOverUIObject(ScreenPoints.OfViewport(new Vector2(0.5f))));

        var tab = new SceneObject("Tab", panel.Object).Add<UiRect>();
        tab.AnchoredPosition = new Vector2(500, 0);
        // The tab sticks out to the right of the stretched panel, so the width is right only if
        // children are counted in with the panel's own rectangle.
        Assert.Equal(910, panel.Rect.CalculateBoundsIncludingChildren().Size.X, 0.1f);
    }

    [Fact]
    public void A_model_builds_itself_up_when_it_is_switched_on()
    {
        // Made inactive, so that the look and the animation are both in place before the switch-on
        // that starts the growth.
        var stall = new SceneObject("Stall", active: false);
        SceneObject look = Brisolo.Content.AppearLook.AddTo(stall);
        stall.Add<AppearanceAnimation>();

        stall.Active = true;
        Restaurant.RunFrames(2);
        Assert.InRange(look.LocalScale.X, 0, 0.5f);
        GameLoop.RunSeconds(1);
        Assert.Equal(Vector3.One, look.LocalScale);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Icons_fly_between_a_place_in_the_restaurant_and_one_on_the_screen(bool fromWorld)
    {
        // With a single particle, child 0 is the one to follow from start to end.
        var effector = new SceneObject("Flight", Kit.AddScreen("Front", 5000)).Add<Vantrel.UI.CurrencyEffector>(static flight => flight.ParticleCount = 1);
        effector.Init();
        Vector3 cook = Restaurant.Cook.Object.Position;
        // Viewport heights count up from the bottom and screen heights down from the top, so the
        // corner (0.25, 1) is the screen point (width / 4, 0).
        Vector2 corner = new(0.25f, 1), atCook = Camera.Main!.WorldToScreen(cook), atCorner = new(Screen.Size.X / 4, 0);
        if (fromWorld)
        {
            Helper.CurrencyEffectorSetSpreadPoint_WorldToScreen(effector, cook);
            Helper.CurrencyEffectorSetAbsorbPoint_ViewPortToScreen(effector, corner);
        }
        else
        {
            Helper.CurrencyEffectorSetSpreadPoint_ViewPortToScreen(effector, corner);
            Helper.CurrencyEffectorSetAbsorbPoint_WorldToScreen(effector, cook, Camera.Main);
        }

        effector.Play(count: 1);
        Vector3 start = effector.Object.Children[0].Position, end = start;
        // The position is taken over only while the flight lasts, so the end keeps the last place
        // seen in flight and not what becomes of the particle afterwards.
        Restaurant.RunUntil(() =>
        {
            end = effector.IsFlying ? effector.Object.Children[0].Position : end;
            return !effector.IsFlying;
        });

        Assert.Equal(0, Vector3.Distance(Screen.ToCanvas(fromWorld ? atCook : atCorner), start), 1f);
        // The last place seen lies up to a frame's flight before the target, hence a far wider
        // tolerance than at the start, which is read before any frame has run.
        Assert.Equal(0, Vector3.Distance(Screen.ToCanvas(fromWorld ? atCorner : atCook), end), 100f);
    }

    [Fact]
    public void The_camera_leaves_out_a_layer_with_all_that_was_put_on_it()
    {
        SceneObject stall = new("Stall"), shelf = new("Shelf", stall), jar = new("Jar", shelf);
        // The hidden layers are a bit mask, one bit for each layer number.
        Camera.Main!.HiddenLayers = 1 << Layers.NumberOf("Backstage");

        Helper.ChangeLayerRecursively(stall, "Backstage");
        // Takes the shelf alone back to the seen layer; the jar on it keeps the hidden one.
        Helper.ChangeLayer(shelf, "Default");
        // Without a thing to change the call must simply return.
        Helper.ChangeLayerRecursively(null, 0);

        // The clone of the jar is hidden too, so a copy takes the layer along.
        Assert.Equal([false, true, false, false], ((SceneObject[])[stall, shelf, jar, jar.Clone()]).Select(Layers.IsSeen));
    }

    [Fact]
    public void A_text_can_be_had_in_another_language()
    {
        Assert.Equal("Free", Helper.GetLanguageLocale(LocaleKey.Free, SystemLanguage.English), ignoreCase: true);
        Assert.Equal(LocaleKey.Free.Locale(), Helper.GetLanguageLocale(LocaleKey.Free, SystemLanguage.ChineseTraditional));
    }

    [Fact]
    public void A_letter_that_no_font_has_is_noticed()
    {
        Label text = new SceneObject("Text").Add<Label>();
        TextMetrics fonts = TextMetrics.Current;
        TextMetrics.Current = new LatinOnly();
        // The spread fills the array at once, while the Latin metrics are in force. A query left
        // lazy would run after they are put back.
        bool[] lacks = [.. ((string[])["Burger", "Burger 漢堡"]).Select(words =>
        {
            text.Text = words;
            return Helper.TMPSquareExist(text);
        })];
        // Put back before the assertion, so that a failed check does not leave the Latin metrics
        // to later tests.
        TextMetrics.Current = fonts;

        Assert.Equal([false, true], lacks);
    }

    [Fact]
    public void Settings_without_a_row_of_their_own_price_food_like_the_row_that_they_name()
    {
        StageData row = Singletons.gameManager.CurStageData!;
        // The settings get nothing but two keys of the current row, so equal costs show that the
        // prices were looked up through them.
        var settings = new StageDataPrev(row.ZoneUpgradableObjectData(0).key, row.ZonePackagePriceData(0).key);
        settings.Init();

        Assert.Equal((row.GetCoffeeCostItem(0, 0), row.GetPackageCostItem(0, 0)), (settings.GetCoffeeCostItem(), settings.GetPackageCostItem()));
    }

    [Fact]
    public void A_looping_sound_plays_until_it_is_stopped()
    {
        SoundManager sound = Singletons.soundManager;
        SoundSource effects = sound.Object.Get<SoundSource>()!;
        float length = AudioStorage.Get(SoundId.Upgrade)!.Seconds;
        sound.PlayFXLoop(SoundId.Upgrade);
        // Started twice on purpose: the single stop below must still end it.
        sound.PlayFXLoop(SoundId.Upgrade);
        // Two and a half lengths are past the end of a sound that plays once or twice.
        GameLoop.RunSeconds(length * 2.5f);
        Assert.True(effects.IsPlaying);

        sound.StopFXLoop(SoundId.Upgrade);
        GameLoop.RunSeconds(length * 1.5f);
        Assert.False(effects.IsPlaying);
    }

    sealed class LatinOnly : TextMetrics
    {
        public override bool Has(Typeface font, System.Text.Rune letter, bool isBold) => letter.IsAscii;
    }
}
