/*
 * Shows one short text near the bottom of the screen, lets it rise and fade in, and fades it out
 * again about two and a half seconds later. One view serves all messages: Show builds it when
 * there is none, writes the text, fits the panel to it and starts the motion anew. An empty or
 * null message changes nothing and doesn't run its callback.
 */
namespace Vantrel.Util.STM;

/// <summary>A short notice over everything else. A new one takes the place of the one that shows.</summary>
public static class SimpleToastMessage
{
    const int AboveScreens = 20;
    const float Height = 330;           // of the notice, above the bottom of the screen
    const float RiseSeconds = 0.25f;
    const float StaySeconds = 2;
    const float TextSize = 28;
    const float Widest = 620;
    static readonly Vector2 Margin = new(36, 16);

    static readonly Vector2 Risen = new(0, Height + 50);
    static readonly Vector2 Gone = new(0, Height + 120);

    static CanvasGroup? view;

    public static void Show(string? message, Action? doneCallback = null)
    {
        if (string.IsNullOrEmpty(message))
            return;
        if (!view.Exists())
            view = Build();
        Label label = view.Object.GetInChildren<Label>(includeHidden: true)!;
        label.Text = message;
        Fit(view.Object.Get<UiRect>()!, label);
        Rise(view, doneCallback);
    }

    /// <summary>Makes the notice no larger than its text, once that has found its lines.</summary>
    static void Fit(UiRect notice, Label message)
    {
        // The label is stretched inside the panel, so the width left by the last message would
        // decide where this one wraps. Going back to 620 first gives it 620 - 72 = 548 to wrap in.
        // A text that then wants 200 by 34 makes a panel of 272 by 66.
        notice.Size = new Vector2(Widest, notice.Height);
        notice.Size = message.PreferredSize + (2 * Margin);
    }

    static void Rise(CanvasGroup notice, Action? doneCallback)
    {
        UiRect rect = notice.Object.Get<UiRect>()!;
        // Two sequences would otherwise pull at the same position and alpha.
        Tweens.Kill(notice);
        rect.AnchoredPosition = new Vector2(0, Height);
        notice.Alpha = 0;
        Tweens.Sequence()
            .Then(rect.TweenAnchoredPosition(Risen, RiseSeconds)).With(notice.TweenAlpha(1, RiseSeconds).Ease(Ease.Linear))
            .Wait(StaySeconds)
            .Then(rect.TweenAnchoredPosition(Gone, RiseSeconds)).With(notice.TweenAlpha(0, RiseSeconds).Ease(Ease.Linear))
            .Call(() => doneCallback?.Invoke())
            .For(notice);
    }

    static CanvasGroup Build()
    {
        SceneObject screen = Kit.AddScreen("Toast", AboveScreens);
        screen.KeepAcrossScenes();
        UiRect notice = screen.AddPanel("Notice", "DarkPill").Rect.Pin(Anchor.Bottom).Sized(Widest, 96);
        Label message = notice.Object.AddText("Message", "", TextSize);
        message.Rect.Stretch(Margin.X, Margin.Y, Margin.X, Margin.Y);
        (message.Color, message.Wraps) = (Color.White, true);
        return notice.Object.Add<CanvasGroup>(group => group.BlocksPresses = false);
    }
}
