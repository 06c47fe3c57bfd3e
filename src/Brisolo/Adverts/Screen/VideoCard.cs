using Brisolo.Content;
using Vantrel.Statics;

namespace Rv;

/// <summary>What the desktop shows in place of a video. It says so, plays a little film from our kitchen, and may be left at any time.</summary>
public sealed class VideoCard : Window
{
    public const float Seconds = 3;

    const float RingSize = 84;

    BurgerFilm film = null!;
    Image ring = null!;
    Label countdown = null!;
    Action<bool>? ended;
    float secondsShown;

    /// <summary>Tells once whether the player stayed to the end, however the card goes away.</summary>
    public static void Play(Action<bool> ended)
    {
        if (uiManager.OrNull()?.Windows.Open<VideoCard>(card => card.ended = ended) == null)
            ended(false);
    }

    protected override void Build()
    {
        // Darker than other dialogs: the window that asked for the video would look out from behind the card.
        Object.AddGround("Darkness", Inks.Dim.WithAlpha(0.9f));
        SceneObject body = AddFrame(LocaleKey.VIDEO_CARD_TITLE.Locale(), "RibbonBlue", hasCross: false, width: 600);
        film = new BurgerFilm(body);
        body.AddParagraph("Text", LocaleKey.VIDEO_CARD_TEXT.Locale());

        SceneObject foot = body.AddRow("Foot");
        ring = foot.AddRing("Countdown", Inks.Blue, RingSize);
        ring.Object.Parent!.Get<Image>()!.Color = Inks.Blue.WithAlpha(0.2f);
        countdown = ring.Object.AddText("Seconds", "", TextSizes.Heading);
        foot.AddParagraph("Promise", LocaleKey.VIDEO_CARD_PROMISE.Locale(), align: Anchor.Left).Soft();
        CloseButton = foot.AddButton("CancelVideoButton", ButtonColor.White, LocaleKey.CANCEL.Locale(), width: 170, height: 76).OnClick(Close);
    }

    protected override void OnOpen() => Show(0);

    protected override void OnFrame()
    {
        if (!IsOpen)
            return;

        // Real time: the window that asked for the video may have stopped the game.
        Show(secondsShown + Clock.UnscaledDelta);
        if (secondsShown >= Seconds)
            Close();
    }

    protected override void OnClose() => Interlocked.Exchange(ref ended, null)?.Invoke(secondsShown >= Seconds);

    void Show(float seconds)
    {
        secondsShown = seconds;

        // The second half of a double click may land on this button.
        CloseButton.Interactable = seconds >= Buttons.DoubleClickSeconds;
        film.Show(seconds);
        ring.Fill = Math.Min(seconds / Seconds, 1);
        TMP_IntegerText.SetText(countdown, Math.Max((int)MathF.Ceiling(Seconds - seconds), 1));
    }
}
