/*
 * Fades an image's alpha from _startValue to _endValue and back, over and over: by default 1 to 0
 * and back each second.
 */
namespace Brisolo;

/// <summary>Lets the image beside it blink softly.</summary>
public sealed class UIImageFade : IdleMotion
{
    public float _startValue = 1;
    public float _endValue;
    public float _scaleDuration = 0.5f;

    protected override IEnumerable<Tween> Begin()
    {
        Image image = Object.Get<Image>()!;
        image.Color = image.Color.WithAlpha(_startValue);
        return [ToAndFro(image.TweenColorAlpha(_endValue, _scaleDuration))];
    }
}
