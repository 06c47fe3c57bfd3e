namespace Brisolo;

/// <summary>
/// One tap, toilet or parking space of an <see cref="Amenity"/>. It serves one visitor at a time until it is used up;
/// then its sign calls the cook, who renews it by standing on this object's floor.
/// </summary>
public abstract class ServicePoint : Component
{
    const float SecondsBetweenTaps = 0.25f;
    const float SecondsToTurn = 0.2f;

    public Amenity amenity = null!;

    /// <summary>The tap, the toilet or the space itself.</summary>
    public SceneObject fixture = null!;

    /// <summary>Shown while the point is used up.</summary>
    public SceneObject sign = null!;

    /// <summary>The customer or the car that uses it, or is on the way to it.</summary>
    public Component? Visitor { get; set; }

    /// <summary>Uses since the cook was last here.</summary>
    public int useCount { get; private set; }

    public bool IsUsedUp => useCount >= MAX_USE_COUNT;

    public bool IsFree => Visitor == null && !IsUsedUp;

    /// <summary>The cook could renew it right now.</summary>
    public virtual bool NeedsCook => IsUsedUp && Visitor == null;

    protected virtual int MAX_USE_COUNT => 1;

    protected static Player Cook => PlayerSpot.Player;

    public void CountUse() => SetUseCount(Math.Min(useCount + 1, MAX_USE_COUNT));

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = CookStays;

    protected override void OnEnable()
    {
        Visitor = null;
        SetUseCount(0);
    }

    /// <summary>What the cook does here. It is cut off when he leaves.</summary>
    protected abstract Steps Renew();

    /// <summary>Shows how far the point is used up.</summary>
    protected virtual void Refresh() => sign.Active = IsUsedUp;

    protected void SetUseCount(int count)
    {
        useCount = count;
        Refresh();
    }

    /// <summary>The cook is busy for a while, under a ring that shows for how long.</summary>
    protected async Steps Work(ObjectGaugeType gauge, float seconds)
    {
        Player cook = Cook;
        using var ring = new RunningGauge(gauge, cook.Object, seconds);
        try
        {
            cook.Object.TweenLookAt(fixture.Position with { Y = 0 }, SecondsToTurn);
            cook.ThisAnimator?.SetBool("Work", true);
            sign.Active = false;
            for (double end = Clock.Now + seconds, tap = Clock.Now + SecondsBetweenTaps; Clock.Now < end;)
            {
                if (Clock.Now >= tap)
                {
                    Taptic.Light();
                    tap += SecondsBetweenTaps;
                }

                ring.Follow();
                await Wait.NextFrame;
            }
        }
        finally
        {
            cook.ThisAnimator?.SetBool("Work", false);
            sign.Active = IsUsedUp;
        }
    }

    // He need not step off and on again when the point is used up while he stands here.
    async Steps CookStays()
    {
        while (true)
        {
            if (NeedsCook && !amenity.Upkeep.IsBusy)
                await amenity.Upkeep.Do(Cook, Renew());
            await Wait.NextFrame;
        }
    }
}
