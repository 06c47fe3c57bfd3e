/*
 * Animates a single notice that is reused for each message. Build makes it invisible and deaf to
 * presses, so it can stay in place between messages. Show sizes it to the text, stops the running
 * animation, puts it back to its start and plays a new sequence of 0.25 + 2 + 0.25 = 2.5 seconds,
 * which ends with the callback.
 */
namespace Vantrel.Util.STM;

/// <summary>The one toast: it rises into view, stays a moment, and fades as it rises on. It runs on game time.</summary>
public sealed class SimpleToastMessageItemView : Component
{
    const float RiseSeconds = 0.25f;
    const float StaySeconds = 2;
    const float Risen = 50;
    const float Gone = 120;
    const float Widest = 620;
    static readonly Vector2 Margin = new(36, 16);

    UiRect _rtfSelf = null!;
    Label _tmpMessage = null!;
    CanvasGroup _canvasGroup = null!;

    public static SimpleToastMessageItemView Build(SceneObject parent, SimpleToastMessageSettings settings)
    {
        Image ground = parent.AddPanel("Notice", settings.BgSprite);
        ground.Color = settings.BgColor;
        Label message = ground.Object.AddText("Message", "", TextSizes.Body);
        message.Rect.Stretch(Margin.X, Margin.Y, Margin.X, Margin.Y);
        (message.Color, message.Wraps) = (Color.White, true);
        CanvasGroup group = ground.Object.Add<CanvasGroup>(fading => (fading.Alpha, fading.BlocksPresses) = (0, false));
        return ground.Object.Add<SimpleToastMessageItemView>(view =>
        {
            (view._rtfSelf, view._tmpMessage, view._canvasGroup) = (ground.Rect.Pin(Anchor.Bottom), message, group);
            view.SetFont(settings.FontAsset, settings.FontMaterial);
        });
    }

    /// <summary>
    /// A null font is assigned as it is, while a null style leaves the label's present style alone.
    /// </summary>
    public void SetFont(Typeface? fontAsset, LetterStyle? fontMaterial)
    {
        _tmpMessage.Font = fontAsset;
        fontMaterial?.ApplyTo(_tmpMessage);
    }

    public void Show(string message, Action? doneCallback)
    {
        Write(message);
        // Comes before the reset, or the old sequence would go on moving and fading the toast. It
        // finds that sequence through the For(this) below.
        Tweens.Kill(this);
        (_rtfSelf.AnchoredPosition, _canvasGroup.Alpha) = (default, 0);
        Tweens.Sequence()
            .Then(_rtfSelf.TweenAnchoredPositionY(Risen, RiseSeconds)).With(_canvasGroup.TweenAlpha(1, RiseSeconds).Ease(Ease.Linear))
            .Wait(StaySeconds)
            .Then(_rtfSelf.TweenAnchoredPositionY(Gone, RiseSeconds)).With(_canvasGroup.TweenAlpha(0, RiseSeconds).Ease(Ease.Linear))
            .Call(() => doneCallback?.Invoke())
            .Id(Kit.TweenId).For(this);
    }

    /// <summary>Makes the toast no larger than its text, once that has found its lines.</summary>
    void Write(string message)
    {
        _tmpMessage.Text = message;
        // The text must be measured at the widest size, 620 - 2 × 36 = 548 for the lines, or it
        // would wrap to the width of the last message.
        _rtfSelf.Sized(Widest, _rtfSelf.Height);
        // A text of 200 by 30 gives 200 + 72 + 1 = 273 by 30 + 32 = 62. The extra unit of width
        // leaves room so that the text doesn't wrap anew.
        _rtfSelf.Size = _tmpMessage.PreferredSize + (2 * Margin) + Vector2.UnitX;
    }
}
