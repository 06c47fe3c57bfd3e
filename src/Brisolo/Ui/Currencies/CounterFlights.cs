using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// What the player earns flies to its box, whose icon hops for each piece that arrives. The flights have a column of
/// their own over the boxes, so only what is shown there is ever seen flying.
/// </summary>
public sealed class CounterFlights : Component
{
    const float BOUNCE_TIME = 0.2f;
    const float FlyingIconSize = 34;
    const int IconsAtHand = 30;

    static readonly Curve _bounceCurve_X = new((0, 1), (0.3f, 1.28f), (0.65f, 0.94f), (1, 1));
    static readonly Curve _bounceCurve_Y = new((0, 1), (0.3f, 1.35f), (0.65f, 0.9f), (1, 1));

    SceneObject worldPlace = null!;
    Routine? _coImgBounce;
    UiRect? bouncing;
    float bounced;          // seconds

    public CustomeCurrencyEffector Money { get; private set; } = null!;

    public CustomeCurrencyEffector EventMoney { get; private set; } = null!;

    /// <summary>Into the purse of the newest restaurant, in whichever box that is shown.</summary>
    public CustomeCurrencyEffector MaxMoney => Column.IsActiveCurrecy(ECurrencyUIType.MaxMoney) ? NewestMoney : Money;

    /// <summary>Into the purse in hand.</summary>
    public CustomeCurrencyEffector MoneyHere => gameManager.IsEventStage() ? EventMoney : Money;

    public CustomeCurrencyEffector Jewel { get; private set; } = null!;

    public CustomeCurrencyEffector Token { get; private set; } = null!;

    /// <summary>Where the cook stands, seen on the screen: a place for flights to begin at.</summary>
    public SceneObject PlaceOfPlayer => PlaceOnScreen(gameManager.CurStage.Player.Object.Position + Vector3.UnitY);

    internal CurrencyView Column { get; private set; } = null!;

    internal CustomeCurrencyEffector NewestMoney { get; private set; } = null!;

    internal static CounterFlights Build(SceneObject layer, CurrencyCounters counters)
    {
        CurrencyView column = CurrencyView.Build(layer, "FlyingCurrencies");
        return column.Object.Add<CounterFlights>(flights =>
        {
            (flights.Column, flights.worldPlace) = (column, layer.AddBox("WorldPlace").Object);
            flights.Money = flights.Add(ECurrencyUIType.Money, counters.BoxOf(ECurrencyType.Money));
            flights.EventMoney = flights.Add(ECurrencyUIType.EventMoney, counters.BoxOf(ECurrencyType.Money_Event));
            flights.Jewel = flights.Add(ECurrencyUIType.Jewel, counters.BoxOf(ECurrencyType.Jewel));
            flights.NewestMoney = flights.Add(ECurrencyUIType.MaxMoney, counters.BoxOfNewestMoney);
            flights.Token = flights.Add(ECurrencyUIType.Token, counters.BoxOf(ECurrencyType.Token));
        });
    }

    /// <summary>Where something in the restaurant lies on the screen. The next call moves the place.</summary>
    public SceneObject PlaceOnScreen(Vector3 worldPosition)
    {
        if (Camera.Main is { } camera)
            worldPlace.Position = Screen.ToCanvas(camera.WorldToScreen(worldPosition));
        return worldPlace;
    }

    /// <summary>Lets <paramref name="notes"/> notes fly from the cook into the purse, with a ring.</summary>
    public void ShowEarning(int notes)
    {
        MoneyHere.Play(notes, spreadPoint: PlaceOfPlayer);
        soundManager.PlayFX(SoundId.GetMoney);
    }

    /// <summary>What was earned in one restaurant must not land in the next.</summary>
    public void HideAll()
    {
        foreach (CustomeCurrencyEffector effector in (ReadOnlySpan<CustomeCurrencyEffector>)[Money, EventMoney, NewestMoney, Jewel, Token])
            effector.HideAllParticle();
    }

    /// <summary>Lets an icon hop. There is one hop at a time.</summary>
    public void Bounce(UiRect? icon)
    {
        if (!icon.Exists())
            return;
        bouncing.OrNull()?.Object.LocalScale = Vector3.One;
        (bouncing, bounced) = (icon, 0);
        if (_coImgBounce is not { IsDone: false })
            _coImgBounce = StartRoutine(Co_BounceImg());
    }

    // Notes arrive by the dozen: each only sets the hop back to its start.
    async Steps Co_BounceImg()
    {
        for (; bounced < BOUNCE_TIME; bounced += Clock.Delta)
        {
            bouncing.OrNull()?.Object.LocalScale = new Vector3(_bounceCurve_X.At(bounced / BOUNCE_TIME), _bounceCurve_Y.At(bounced / BOUNCE_TIME), 1);
            await Wait.NextFrame;
        }

        bouncing.OrNull()?.Object.LocalScale = Vector3.One;
    }

    CustomeCurrencyEffector Add(ECurrencyUIType type, CurrencyBox box)
    {
        bool isShown = type is not (ECurrencyUIType.EventMoney or ECurrencyUIType.MaxMoney);
        CustomeCurrencyEffector effector = Column.Add(type, 0, 0, isShown).Object.Add<CustomeCurrencyEffector>(flight =>
        {
            (flight.Icon, flight.IconSize, flight.ParticleCount) = (box.Icon.Picture, new Vector2(FlyingIconSize), IconsAtHand);
            flight.AbsorbCenterPoint = box.Icon.Rect;
        });
        effector.Init();
        effector.OnAbsorbParticle += () => Bounce(box.Icon.Rect);
        box.Fx ??= effector;
        return effector;
    }
}
