using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// The shop front that players see first: the name of the game, a cook behind the counter who has something to say,
/// and how far the loading has come. Whoever loads moves the gauge and shows the parts when their time comes.
/// </summary>
public sealed class LoadingScreen : Component
{
    const int AboveEverything = 1000;
    const float CounterHeight = 230;
    const float GaugeWidth = 520;
    const float FadeSeconds = 0.35f;

    // From the middle outwards: a wide window shows a longer counter, with more on it.
    static readonly (string Icon, float X, float Size)[] Dishes =
    [
        ("IconBurger", -274, 132), ("IconBurger", -176, 104), ("IconFries", 190, 122), ("IconCoke", 290, 132),
        ("IconCake", -450, 130), ("IconShake", -580, 136), ("IconDonut", -720, 110), ("IconCoffee", -860, 120),
        ("IconHotdog", 450, 120), ("IconIcecream", 590, 140), ("IconPackage", 740, 136), ("IconJuice", 880, 130),
    ];

    /// <summary>What the cook may say: a little scene, and a hint below it.</summary>
    public static IReadOnlyList<Picture> Messages => [.. Enumerable.Range(1, LoadingPictures.Count).Select(i => Pictures.Get($"Loading{i}")!)];

    /// <summary>The picture behind everything, reaching to the edges of any window.</summary>
    public UiRect Background { get; private set; } = null!;

    /// <summary>Its width is the progress.</summary>
    public UiRect Gauge { get; private set; } = null!;

    /// <summary>The gauge with its frame and text; hidden at first.</summary>
    public SceneObject Bar { get; private set; } = null!;

    /// <summary>Shows one of the <see cref="Messages"/>; hidden at first, with the balloon around it.</summary>
    public Image Message { get; private set; } = null!;

    /// <summary>Puts the screen up, below an object that takes it along when it goes.</summary>
    public static LoadingScreen Build(SceneObject? parent = null) =>
        Kit.AddScreen("LoadingCanvas", AboveEverything, parent).Add<LoadingScreen>(screen => screen.BuildAll());

    /// <summary>Lets the cook say something.</summary>
    public void Say(Picture message)
    {
        Message.Picture = message;
        SceneObject balloon = Message.Object.Parent!;
        balloon.Active = true;
        balloon.LocalScale = Vector3.Zero;
        balloon.TweenScale(1, 0.45f).Ease(Ease.OutBack);
    }

    /// <summary>Gives way to the game, which stands ready behind it, and goes.</summary>
    public void FadeAway()
    {
        Object.KeepAcrossScenes();
        CanvasGroup all = Object.GetOrAdd<CanvasGroup>();
        all.BlocksPresses = false;
        Tweens.Float(1, 0, FadeSeconds, alpha => all.Alpha = alpha).For(Object).OnDone(Object.Destroy);
    }

    void BuildAll()
    {
        BuildBackground();
        Title.Build(Object);
        BuildMessage();
        BuildCounter();
        BuildBar();
    }

    void BuildBackground()
    {
        Image sky = Object.AddPanel("Background", "Dusk");
        sky.Kind = ImageKind.Simple;
        Background = sky.Rect.Stretch();
        Image rays = Object.AddPicture("Rays", "Rays", 1700);
        rays.Color = Color.White.WithAlpha(0.5f);
        rays.Object.TweenSpin(new Vector3(0, 0, -360), 90).Ease(Ease.Linear).Loop();
        Object.AddStrip("Awning", "Awning", Anchor.Top);
    }

    void BuildMessage()
    {
        UiRect balloon = Object.AddBox("MessageBalloon").Pin(Anchor.Bottom, 0, CounterHeight + 212).Sized(600, 408);
        balloon.Object.AddPanel("Body", "Balloon").Rect.Stretch();
        balloon.Object.AddPicture("Tail", "BalloonTail", 44).Rect.Pin(Anchor.Bottom, 0, -32);
        Message = balloon.Object.AddPicture("LoadingMessage", "Loading1");
        balloon.Object.Active = false;
    }

    void BuildCounter()
    {
        Image cook = Object.AddPicture("Cook", "IconCook", 210);
        cook.Rect.Pin(Anchor.Bottom, 0, CounterHeight - 36);
        cook.Object.TweenLocalPositionY(cook.Object.LocalPosition.Y + 9, 0.7f).Ease(Ease.InOutSine).Loop(-1, LoopKind.BackAndForth);
        Object.AddStrip("CounterFront", "CounterFront", Anchor.Bottom);
        Object.AddStrip("CounterTop", "CounterTop", Anchor.Bottom, CounterHeight - 40);
        foreach ((string icon, float x, float size) in Dishes)
            Object.AddPicture(icon, icon, size).Rect.Pin(Anchor.Bottom, x, CounterHeight - 24);
    }

    void BuildBar()
    {
        Image frame = Object.AddPanel("Bar", "Pill");
        Bar = frame.Rect.Pin(Anchor.Bottom, 0, 84).Sized(GaugeWidth + 20, 56).Object;
        Image gauge = Bar.AddPanel("Gauge", "BarYellow");
        Gauge = gauge.Rect.Pin(Anchor.Left, 10).Sized(GaugeWidth, 36);
        Bar.AddText("LoadingText", "準備開店中…", 24);
        Bar.Active = false;
    }
}
