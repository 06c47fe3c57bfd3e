using Vantrel.Util;

namespace Brisolo;

/// <summary>A thing that is carried, stacked and handed over: food, a cup, a box, a note. It gets from one place to the next in an arc.</summary>
public class Item : Component
{
    /// <summary>How long a thing flies that changes hands, and how high, as a share of its way.</summary>
    public const float FlightSeconds = 0.2f;
    public const float ArcHeight = 1.5f;

    const float BounceSeconds = 0.25f;
    static readonly Vector3 Squash = new(0.16f, -0.22f, 0.16f);

    Flight? flight;

    public ItemType itemType;

    public float itemSizeX = 0.4f;
    public float itemSizeY = 0.45f;
    public float itemSizeZ = 0.4f;

    /// <summary>How much higher the next item of a stack lies.</summary>
    public virtual float ItemSizeY => itemSizeY;

    /// <summary>Changes hands: it flies to a place in the world, as fast and as high as every other.</summary>
    public void Parabola(Vector3 target, Action? landed = null) => Parabola(target, FlightSeconds, ArcHeight, landed);

    /// <summary>Flies to a place in the world. An item that is already in the air finishes that flight instead.</summary>
    public void Parabola(Vector3 target, float seconds, float height, Action? landed = null) =>
        SetOff(new Flight(Object.Position, target, seconds, height, InWorld: true, landed));

    /// <summary>Flies to a place in the world, and from there back to its pool.</summary>
    public void FlyAway(Vector3 target) =>
        SetOff(new Flight(Object.Position, target, FlightSeconds, ArcHeight, InWorld: true, Landed: null) { Taken = static item => item.PutAway() });

    /// <summary>Flies to a place given in the space of its parent, and moves along with it.</summary>
    public void ParabolaLocal(Vector3 target, float seconds, float height, Action? landed = null) =>
        SetOff(new Flight(Object.LocalPosition, target, seconds, height, InWorld: false, landed));

    /// <summary>Flies to a taker, who is told when it lands and when the flight is cut off.</summary>
    internal void FlyTo(Taker taker, Landing landing, float seconds, Action<Item>? taken)
    {
        bool inWorld = landing.On == null;
        if (!inWorld)
            Object.SetParent(landing.On);
        SetOff(new Flight(inWorld ? Object.Position : Object.LocalPosition, landing.Place,
            seconds, ArcHeight, inWorld, Landed: null)
        { Taker = taker, Taken = taken });
    }

    /// <summary>Takes the item off whatever it lies on. It stays where it is, at its own size, for whoever sends it on.</summary>
    public void LetGo()
    {
        Tweens.Kill(Object);
        Object.SetParent(null);
        Object.LocalScale = Vector3.One;
    }

    /// <summary>Something soft has landed.</summary>
    public void Bounce() => Object.PunchScale(Squash, BounceSeconds, swings: 2);

    /// <summary>Gives the item back to its pool.</summary>
    public virtual void PutAway() => objectPoolManager.OrNull()?.PushToPool(itemType, Object);

    /// <summary>Clears the item off a place. When a restaurant is left, the pool may have taken it back already.</summary>
    public void PutAwayFrom(SceneObject place)
    {
        if (this.Exists() && Object.Parent == place)
            PutAway();
    }

    protected override void OnFrame()
    {
        if (flight is not { } now)
        {
            // Thousands of notes may lie about: what rests gets no frames.
            Enabled = false;
            return;
        }

        if (now.Progress >= 1)
        {
            // Forgotten first, so that whoever is told may send the item on its next flight.
            flight = null;
            now.Taker?.Land(this);
            now.Taken?.Invoke(this);
            now.Landed?.Invoke();
            return;
        }

        now.Progress = now.Seconds > 0 ? Math.Min(now.Progress + (Clock.Delta / now.Seconds), 1) : 1;
        flight = now;
        if (now.InWorld)
            Object.Position = now.Place;
        else
            Object.LocalPosition = now.Place;
    }

    /// <summary>A flight that is cut off never lands, and its room at the taker is free again.</summary>
    protected override void OnDisable()
    {
        Taker? taker = flight?.Taker;
        flight = null;
        taker?.Forget(this);

        // Switched off with the hands that it flew to: nobody else would give it back.
        if (taker != null && Object is { Active: true, IsDestroyed: false })
            PutAway();
    }

    void SetOff(Flight next)
    {
        flight ??= next;
        Enabled = true;
    }

    record struct Flight(Vector3 Start, Vector3 Target, float Seconds, float Height, bool InWorld, Action? Landed)
    {
        public float Progress;
        public Taker? Taker;
        public Action<Item>? Taken;

        public readonly Vector3 Place => Arc.At(Start, Target, Height, Progress);
    }
}
