namespace Brisolo;

/// <summary>Stepping on and off. Payment starts only when the player stands still.</summary>
public abstract partial class PaidArea
{
    const float GrowSeconds = 0.25f;
    const float SecondsBetweenPads = 0.1f;
    static readonly Vector3 Grown = new(1.2f, 1, 1.2f);

    protected static readonly Wait UntilPlayerRests = Wait.Until(static () =>
        Singletons.Joystick.Direction == Vector2.Zero && PlayerSpot.IsPlayerFree && PlayerSpot.Player.HasWalkedHere);

    static readonly Wait UntilOtherPadsAreDone = Wait.While(static () => gameManager.CurStage.Player.isAreaEnter);

    /// <summary>The floor on which one stands to pay.</summary>
    public BoxVolume createCollider = null!;

    /// <summary>The player stands here, and it is this pad's turn.</summary>
    public bool enterPlayer;

    protected override void OnWake()
    {
        base.OnWake();
        PlayerSpot floor = Object.GetOrAdd<PlayerSpot>();
        floor.Stay = TriggerEnter;
        floor.Left = StepOff;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowKindOfPayment();
    }

    protected override void OnDisable()
    {
        Release();
        Tweens.Kill(thisTransform);
        thisTransform.LocalScale = Vector3.One;
    }

    protected virtual void OnStepOn()
    {
    }

    protected virtual void OnStepOff()
    {
    }

    /// <summary>Takes what the pad asks for as long as the player stands here.</summary>
    protected virtual Steps Take() => IsPaidByVideo ? CreateAD() : Create();

    async Steps TriggerEnter()
    {
        // A loop, because another waiting pad may take the player first.
        while (Rules.Hold != PayHold.Never && gameManager.CurStage.Player.isAreaEnter)
        {
            await UntilOtherPadsAreDone;
            await Yielders.WaitForSeconds(SecondsBetweenPads);
        }

        Hold();
        Grow(Grown);
        OnStepOn();
        await UntilPlayerRests;
        if (IsForSale && !IsPaid)
            await Take();
        if (Rules.Hold == PayHold.WhilePaying)
            Release();
    }

    void StepOff()
    {
        Grow(Vector3.One);
        Release();
        EmptyVideoGauge();
        OnStepOff();
    }

    void Hold()
    {
        enterPlayer = true;
        if (Rules.Hold != PayHold.Never)
            gameManager.CurStage.Player.isAreaEnter = true;
    }

    protected void Release()
    {
        if (enterPlayer && Rules.Hold != PayHold.Never)
            gameManager?.CurStage.Player.isAreaEnter = false;
        enterPlayer = false;
    }

    void Grow(Vector3 size)
    {
        Tweens.Kill(thisTransform);
        thisTransform.TweenScale(size, GrowSeconds);
    }
}
