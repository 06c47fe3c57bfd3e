namespace Brisolo;

/// <summary>A place that reacts when the player steps on it. Its visible body can be hidden while the component stays active.</summary>
public abstract class Area : Component
{
    const float _tweenScale = 1.2f;
    const float _tweenTime = 0.5f;          // seconds of one stroke

    /// <summary>For floors that offer something: walking across opens nothing, and no window makes way for it.</summary>
    protected static readonly Wait UntilPlayerCanBeAsked = Wait.Until(static () =>
        Singletons.Joystick.Direction == Vector2.Zero && PlayerSpot.IsPlayerFree && WindowStack.IsScreenFree);

    Vector3 _initOutlineScale;

    /// <summary>The visible body. It grows while the player stands here, and payments fly to it.</summary>
    public SceneObject thisTransform = null!;

    /// <summary>A rim that may pulse to catch the eye.</summary>
    public SceneObject? thisOutlineTransform;

    public bool isOutlineTween;

    /// <summary>The full price in money units; what is left to pay may be less.</summary>
    public float MaxCreateCost { get; set; }

    protected override void OnWake()
    {
        if (thisOutlineTransform.Exists())
            _initOutlineScale = thisOutlineTransform.LocalScale;
    }

    protected override void OnEnable()
    {
        if (!isOutlineTween || !thisOutlineTransform.Exists())
            return;
        Tweens.Kill(thisOutlineTransform);
        thisOutlineTransform.LocalScale = _initOutlineScale;
        thisOutlineTransform.TweenScale(_initOutlineScale * new Vector3(_tweenScale, _tweenScale, 1), _tweenTime)
            .Ease(Ease.OutSine).Loop(-1, LoopKind.BackAndForth);
    }
}
