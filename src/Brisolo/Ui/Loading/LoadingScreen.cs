using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// The shop front that players see first: the name of the game, a cook behind the counter who has something to say,
/// and how far the loading has come. Whoever loads moves the gauge and shows the parts when their time comes.
/// </summary>
public sealed class LoadingScreen : Component
{
    const int AboveEverything = 1000;
    const float BalloonHeight = ShopFront.CounterHeight + 208;    // over the cook's hat
    const float GaugeWidth = 520;
    const float RollSeconds = 0.6f;
    const float PopSeconds = 0.45f;

    SceneObject shutter = null!;
    SceneObject greeting = null!;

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
        greeting.Active = false;
        SceneObject balloon = Message.Object.Parent!;
        balloon.Active = true;
        balloon.PopUp(PopSeconds);
    }

    /// <summary>Rolls up like the shutter of a shop. The game stands ready behind it.</summary>
    public void RollUp()
    {
        Object.KeepAcrossScenes();
        Object.GetOrAdd<CanvasGroup>().BlocksPresses = false;
        shutter.TweenLocalPositionY(shutter.LocalPosition.Y + Screen.Size.Y, RollSeconds).Ease(Ease.InOutCubic).OnDone(Object.Destroy);
    }

    void BuildAll()
    {
        shutter = Object.AddBox("Shutter").Stretch().Object;
        shutter.Add<ClipArea>();
        Background = ShopFront.Build(shutter);
        Title.Build(shutter);
        BuildGreeting();
        BuildMessage();
        BuildBar();
    }

    void BuildGreeting()
    {
        greeting = shutter.AddBalloon(270, 88).Pin(Anchor.Bottom, 0, BalloonHeight).Object;
        greeting.AddText("Greeting", "歡迎光臨！", 40);
        greeting.PopUp(PopSeconds).Delay(1);
    }

    void BuildMessage()
    {
        SceneObject balloon = shutter.AddBalloon(600, 408).Pin(Anchor.Bottom, 0, BalloonHeight).Object;
        Message = balloon.AddPicture("LoadingMessage", "Loading1");
        balloon.Active = false;
    }

    void BuildBar()
    {
        Image frame = shutter.AddPanel("Bar", "Pill");
        Bar = frame.Rect.Pin(Anchor.Bottom, 0, 84).Sized(GaugeWidth + 20, 56).Object;
        Image gauge = Bar.AddPanel("Gauge", "BarYellow");
        Gauge = gauge.Rect.Pin(Anchor.Left, 10).Sized(GaugeWidth, 36);
        Bar.AddText("LoadingText", "準備開店中…", 24);
        Bar.Active = false;
    }
}
