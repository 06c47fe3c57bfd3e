namespace Brisolo;

/// <summary>A place that does something when the player steps on it. What is seen of it may be shown and hidden apart from the place itself.</summary>
public abstract class Area : Component
{
    const float _tweenScale = 1.2f;
    const float _tweenTime = 0.5f;          // seconds of one stroke

    Vector3 _initOutlineScale;

    /// <summary>What is seen of the place. It grows while the player stands there, and notes and coins fly to it.</summary>
    public SceneObject thisTransform = null!;

    /// <summary>A rim that may pulse to catch the eye.</summary>
    public SceneObject? thisOutlineTransform;

    public bool isOutlineTween;

    /// <summary>The object to show and hide. The place itself stays on, where it must go on working.</summary>
    public SceneObject areaObject => thisTransform;

    /// <summary>The whole price in money, in notes of the restaurant; what is left to pay may be less.</summary>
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
        thisOutlineTransform.TweenScale(_initOutlineScale * new Vector3(_tweenScale, _tweenScale, 1), _tweenTime).Ease(Ease.OutSine).Loop(-1, LoopKind.BackAndForth);
    }
}
