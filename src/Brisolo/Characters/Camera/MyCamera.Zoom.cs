namespace Brisolo;

/// <summary>Coming nearer and looking aside, without a visit: at once, or over some seconds.</summary>
public sealed partial class MyCamera
{
    Tween offsetTween, sizeTween;

    public void SetCameraOffsetPositionForce(Vector3 offset, float time)
    {
        offsetTween.Kill();
        Vector3 from = OffsetPosition;
        if (time > 0)
            offsetTween = Tweens.Float(0, 1, time, share => OffsetPosition = Vector3.Lerp(from, offset, share)).Ease(Ease.Linear).For(Object);
        else
            OffsetPosition = offset;
    }

    /// <summary>The next eased move leads back to <see cref="CameraSize"/>.</summary>
    public void SetCameraSize(float size, float time)
    {
        sizeTween.Kill();
        if (time > 0)
            sizeTween = Tweens.Float(Camera.Size, size, time, now => Camera.Size = now).For(Object);
        else
            Camera.Size = size;
    }
}
