using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>
/// Plays an effect where its object stands, together with the systems below it. Particles exist only for whoever
/// looks: they are worked out when the renderer asks for them, so a game without a window pays nothing.
/// </summary>
public sealed class ParticleSystem : Component
{
    const float PixelsPerMetre = 58;     // on a canvas, effects are as large as they look in the game
    const float LongestStep = 1 / 30f;   // seconds
    const float LongestCatchUp = 2;      // seconds that are made up for when the system comes into view

    readonly List<Crumb> crumbs = [];
    Particle[] particles = [];
    double startedAt = double.NegativeInfinity;
    double stoppedAt = double.NegativeInfinity;
    double shownAt;
    float due;

    public static LiveSet<ParticleSystem> Live { get; } = new();

    public ParticleRecipe? Recipe { get; set; }

    /// <summary>Begins as soon as the system is switched on.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>False when a graphic shows its pictures, so that they take their turn on the canvas.</summary>
    public bool DrawsItself { get; set; } = true;

    /// <summary>New particles are still coming, or old ones are still in the air, here or below.</summary>
    public bool IsPlaying
    {
        get
        {
            // By number, since whoever clears up asks in every frame and this must not allocate.
            bool plays = Recipe != null && Now < LastThrow + Recipe.Life.To;
            for (int i = 0; i < Object.Children.Count; i++)
                plays |= Object.Children[i].Get<ParticleSystem>() is { IsPlaying: true };
            return plays;
        }
    }

    /// <summary>How long the effect takes from its start until nothing is left; one without end, how long a round is.</summary>
    public float Seconds
    {
        get
        {
            float longest = Recipe?.TotalSeconds ?? 0;
            for (int i = 0; i < Object.Children.Count; i++)
                longest = Math.Max(longest, Object.Children[i].Get<ParticleSystem>()?.Seconds ?? 0);
            return longest;
        }
    }

    /// <summary>False on a canvas that covers the window.</summary>
    public bool IsInWorld { get; private set; } = true;

    /// <summary>All particles as they are now.</summary>
    public ReadOnlySpan<Particle> Particles
    {
        get
        {
            if (Recipe is not { } recipe || !IsLive)
                return default;
            CatchUp(recipe);
            return Show(recipe);
        }
    }

    double Now => Recipe is { IsRealTime: true } ? Clock.UnscaledNow : Clock.Now;

    float Unit => Object.Scale.X * (IsInWorld ? 1 : PixelsPerMetre);

    double LastThrow => Math.Min(stoppedAt, startedAt + (Recipe is { Loops: true } ? double.PositiveInfinity : Recipe?.ThrowSeconds ?? 0));

    /// <summary>Begins anew; what is in the air flies on.</summary>
    public void Play() => Play(withChildren: true);

    public void Play(bool withChildren)
    {
        (startedAt, stoppedAt) = (Now, double.PositiveInfinity);
        IsInWorld = Object.GetInParents<Canvas>() is not { IsWorldSpace: false };
        shownAt = Math.Max(shownAt, startedAt - LongestStep);
        due = Recipe?.Burst ?? 0;
        if (withChildren)
            TellBelow(static system => system.Play());
    }

    /// <summary>Lets no new particles out.</summary>
    public void Stop()
    {
        stoppedAt = Math.Min(stoppedAt, Now);
        TellBelow(static system => system.Stop());
    }

    /// <summary>Takes away what is in the air.</summary>
    public void Clear(bool withChildren = true)
    {
        crumbs.Clear();
        if (withChildren)
            TellBelow(static system => system.Clear());
    }

    protected override void OnEnable()
    {
        Live.Add(this);
        if (PlaysOnEnable)
            Play();
    }

    protected override void OnDisable()
    {
        Live.Remove(this);
        Stop();
        Clear();
    }

    void TellBelow(Action<ParticleSystem> act)
    {
        for (int i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i].Get<ParticleSystem>() is { } system)
                act(system);
        }
    }

    void CatchUp(ParticleRecipe recipe)
    {
        double now = Now;
        if (shownAt < now - LongestCatchUp)
            (shownAt, due) = (now - LongestCatchUp, 0);
        while (shownAt < now)
        {
            float step = (float)Math.Min(now - shownAt, LongestStep);
            shownAt += step;
            MoveAll(recipe, step);
            ThrowDue(recipe, step);
        }
    }

    void MoveAll(ParticleRecipe recipe, float step)
    {
        foreach (ref Crumb crumb in CollectionsMarshal.AsSpan(crumbs))
            crumb.Move(recipe, step);
        crumbs.RemoveAll(static crumb => crumb.Age >= crumb.Life);
    }

    void ThrowDue(ParticleRecipe recipe, float step)
    {
        if (shownAt <= LastThrow)
            due += recipe.Rate * step;
        for (; due >= 1; due--)
            crumbs.Add(Throw(recipe));
    }

    // Turned as the object is when they set off; from then on up is up, so that steam rises from whatever tips over.
    Crumb Throw(ParticleRecipe recipe)
    {
        Crumb crumb = ParticleThrow.Next(recipe);
        crumb.Origin = Object.Position;
        crumb.Position = Vector3.Transform(crumb.Position, Object.Rotation);
        crumb.Velocity = Vector3.Transform(crumb.Velocity, Object.Rotation);
        return crumb;
    }

    ReadOnlySpan<Particle> Show(ParticleRecipe recipe)
    {
        if (particles.Length < crumbs.Count)
            particles = new Particle[crumbs.Capacity];
        for (int i = 0; i < crumbs.Count; i++)
            particles[i] = Show(crumbs[i], recipe);
        return particles.AsSpan(0, crumbs.Count);
    }

    Particle Show(in Crumb crumb, ParticleRecipe recipe) => new()
    {
        Position = (recipe.StaysWithObject ? Object.Position : crumb.Origin) + (crumb.Position * Unit),
        Size = crumb.Size * (recipe.SizeOverLife?.At(crumb.Share) ?? 1) * Unit,
        Color = crumb.Color.WithAlpha(crumb.Color.A * (recipe.AlphaOverLife?.At(crumb.Share) ?? 1)),
        Age = crumb.Share,
        Angle = crumb.Angle,
        Axis = crumb.Axis,
    };
}
