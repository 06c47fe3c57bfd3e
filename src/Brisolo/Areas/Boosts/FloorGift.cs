namespace Brisolo;

/// <summary>
/// Something that floats over the floor for a while and then vanishes. Walking through it does nothing: only who stops
/// on it is made its offer, and its time waits for him.
/// </summary>
public abstract class FloorGift : Area
{
    const float LowestBob = 1;              // metres
    const float HighestBob = 1.4f;
    const float BobSeconds = 1;
    const float SecondsForRound = 6;
    const float AppearSeconds = 0.35f;

    float secondsLeft;

    /// <summary>What floats.</summary>
    public SceneObject ADObjectTransform = null!;

    /// <summary>The tag that says how much it gives, and the ring on it that runs out.</summary>
    public Label boostInfoText = null!;
    public Image timeRing = null!;

    public ParticleBalloon? _particleBalloon;

    /// <summary>Seconds that it lies there.</summary>
    public float remainTime = 60;

    /// <summary>Whether it lies on the floor. Safe to ask after its restaurant is gone.</summary>
    public bool IsShown => this.Exists() && Object.Active;

    /// <summary>The player is looking at its offer.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>What floats makes room for the cook's head meanwhile.</summary>
    public void PauseTween() => (IsPaused, ADObjectTransform.Active) = (true, false);

    public void PlayTween() => (IsPaused, ADObjectTransform.Active) = (false, true);

    /// <summary>It has its whole time again.</summary>
    public virtual void Renew() => secondsLeft = remainTime;

    /// <summary>The player has stopped on it.</summary>
    protected abstract void OpenOffer();

    /// <summary>He has left, or the gift is gone.</summary>
    protected abstract void CloseOffer();

    protected override void OnWake()
    {
        base.OnWake();
        PlayerSpot floor = Object.GetOrAdd<PlayerSpot>();
        (floor.Stay, floor.Left) = (TriggerEnter, CloseOffer);
    }

    protected override void OnEnable()
    {
        PlayTween();
        Renew();
        _particleBalloon?.Play();
        thisTransform.PopUp(AppearSeconds);
        ADObjectTransform.LocalPosition = new Vector3(0, LowestBob, 0);
        ADObjectTransform.TweenLocalPositionY(HighestBob, BobSeconds).Ease(Ease.InOutSine).Loop(-1, LoopKind.BackAndForth);
        ADObjectTransform.TweenSpin(new Vector3(0, 360, 0), SecondsForRound).Ease(Ease.Linear).Loop();
    }

    protected override void OnFrame()
    {
        if (!IsPaused)
            secondsLeft -= Clock.Delta;
        timeRing.Fill = secondsLeft / remainTime;
        if (secondsLeft <= 0)
            Object.Active = false;
    }

    protected override void OnDisable()
    {
        Tweens.Kill(ADObjectTransform);
        if (!gameManager.Exists() || !uiManager.Exists())
            return;
        _particleBalloon?.Stop();
        CloseOffer();
    }

    async Steps TriggerEnter()
    {
        await UntilPlayerCanBeAsked;
        PauseTween();
        OpenOffer();
    }
}
