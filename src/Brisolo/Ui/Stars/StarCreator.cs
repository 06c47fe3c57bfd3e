namespace Brisolo;

/// <summary>Lets stars spring up where something was built, and fly to the star bar.</summary>
public sealed class StarCreator(SceneObject layer)
{
    const float SpringWidth = 120;          // canvas units
    const float SpringSeconds = 0.5f;
    const float SpringScale = 1.2f;
    const float _startScaleTime = 1;
    const Ease _startScaleEaseType = Ease.InQuart;
    const Ease _startMoveEaseType = Ease.OutQuad;
    const string TweenId = "MoneyEffect";

    /// <summary>Seconds from the place where a star has sprung to, to the bar.</summary>
    public static float StartMoveTime => 0.8f;

    /// <summary>From a place in the world to one on the canvas.</summary>
    public void Create(int count, Vector3 position, Vector3 targetPosition)
    {
        Vector3 start = Screen.ToCanvas(Camera.Main?.WorldToScreen(position) ?? Vector2.Zero);
        for (int i = 0; i < count; i++)
            Spring(start, targetPosition);
    }

    void Spring(Vector3 start, Vector3 target)
    {
        SceneObject star = objectPoolManager.PopFromPool(UIEffectType.Star, start);
        star.SetParent(layer);
        Tweens.Kill(star);
        star.LocalScale = Vector3.Zero;
        star.TweenPosition(start + (SpringWidth * InUnitCircle()), SpringSeconds);
        star.TweenScale(SpringScale, SpringSeconds).Id(TweenId).OnDone(() => Fly(star, target));
    }

    static void Fly(SceneObject star, Vector3 target)
    {
        star.TweenScale(0, _startScaleTime).Ease(_startScaleEaseType);
        star.TweenPosition(target, StartMoveTime).Ease(_startMoveEaseType).Id(TweenId)
            .OnDone(() => objectPoolManager.PushToPool(UIEffectType.Star, star));
    }

    static Vector3 InUnitCircle()
    {
        (float sin, float cos) = MathF.SinCos(Dice.Range(0, MathF.Tau));
        return MathF.Sqrt(Dice.Value) * new Vector3(cos, sin, 0);
    }
}
