using System.Numerics;
using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>
/// Plays an effect where its object stands. Particles exist only for whoever looks: they are worked out when the
/// renderer asks for them, so a game without a window pays nothing.
/// </summary>
public sealed class ParticleSystem : Component
{
    const float LongestStep = 1 / 30f;   // seconds
    const float LongestCatchUp = 2;      // seconds that are made up for when the system comes into view

    readonly List<Crumb> crumbs = [];
    Particle[] particles = [];
    double startedAt = double.NegativeInfinity;
    double stoppedAt = double.NegativeInfinity;
    double shownAt;
    float due;

    public ParticleRecipe? Recipe { get; set; }

    /// <summary>Begins as soon as the system is switched on.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>New particles are still coming, or old ones are still in the air.</summary>
    public bool IsPlaying => Recipe != null && Now < LastThrow + Recipe.Life.To;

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

    double LastThrow => Math.Min(stoppedAt, startedAt + Recipe switch
    {
        { Loops: true } => double.PositiveInfinity,
        { Rate: > 0 } recipe => recipe.Seconds,
        _ => 0,
    });

    /// <summary>Begins anew; what is in the air flies on.</summary>
    public void Play()
    {
        (startedAt, stoppedAt) = (Now, double.PositiveInfinity);
        shownAt = Math.Max(shownAt, startedAt - LongestStep);
        due = Recipe?.Burst ?? 0;
    }

    /// <summary>Lets no new particles out.</summary>
    public void Stop() => stoppedAt = Math.Min(stoppedAt, Now);

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected override void OnDisable()
    {
        Stop();
        crumbs.Clear();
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

    Crumb Throw(ParticleRecipe recipe)
    {
        Crumb crumb = ParticleThrow.Next(recipe);
        if (recipe.StaysWithObject)
            return crumb;
        crumb.Position = Object.ToWorld(crumb.Position);
        crumb.Velocity = Vector3.Transform(crumb.Velocity, Object.Rotation) * Object.Scale.X;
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
        Position = recipe.StaysWithObject ? Object.ToWorld(crumb.Position) : crumb.Position,
        Size = crumb.Size * (recipe.SizeOverLife?.At(crumb.Share) ?? 1) * Object.Scale.X,
        Color = crumb.Color.WithAlpha(crumb.Color.A * (recipe.AlphaOverLife?.At(crumb.Share) ?? 1)),
        Angle = crumb.Angle,
        Axis = crumb.Axis,
    };
}
