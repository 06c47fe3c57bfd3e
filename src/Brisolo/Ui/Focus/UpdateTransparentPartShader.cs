namespace Brisolo;

/// <summary>Shows, moves and hides the hole of a <see cref="TransparentPartImage"/>. Places count from the middle of the screen, y upwards.</summary>
public sealed class UpdateTransparentPartShader : Component
{
    const string TweenId = "FocusDimed";

    Color _originColor;
    Tween fading;

    public TransparentPartImage image { get; private set; } = null!;

    public static UpdateTransparentPartShader AddTo(SceneObject parent, Color color)
    {
        TransparentPartImage dim = TransparentPartImage.AddTo(parent, color);
        return dim.Object.Add<UpdateTransparentPartShader>(focus => (focus.image, focus._originColor) = (dim, color));
    }

    /// <summary>The same above everything else on the screen, and hidden at first.</summary>
    public static UpdateTransparentPartShader AlwaysOnTopCanvas(Color color)
    {
        UpdateTransparentPartShader focus = AddTo(Kit.AddScreen("Canvas_FocusDimed", short.MaxValue), color);
        focus.Hide();
        return focus;
    }

    public void Focus(Vector2 screenPoint, Vector2 size)
    {
        Object.Active = true;
        image.SetTransparentArea(screenPoint, size);
    }

    public void FocusTween(Vector2 screenPoint, Vector2 sizeFrom, Vector2 sizeTo, float duration)
    {
        Focus(screenPoint, sizeFrom);
        Tweens.Float(0, 1, duration, share => image.SetTransparentArea(screenPoint, Vector2.Lerp(sizeFrom, sizeTo, share))).For(this);
    }

    public void Hide() => Object.Active = false;

    /// <summary>The next <see cref="Focus"/> is as dark as ever.</summary>
    public void HideTween(float duration)
    {
        fading.Kill();
        fading = image.TweenColor(image.Color.WithAlpha(0), duration).Id(TweenId).OnDone(() =>
        {
            Hide();
            image.Color = _originColor;
        });
    }
}
