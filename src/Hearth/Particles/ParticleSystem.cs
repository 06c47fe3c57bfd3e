namespace Hearth;

/// <summary>
/// Plays an effect where its object stands. Particles exist only for whoever looks: they are worked out when the
/// renderer asks for them, so a game without a window pays nothing.
/// </summary>
public sealed class ParticleSystem : Component
{
    double startedAt = double.NegativeInfinity;
    double stoppedAt = double.NegativeInfinity;

    public ParticleRecipe? Recipe { get; set; }

    /// <summary>Begins as soon as the system is switched on.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>New particles are still coming, or old ones are still in the air.</summary>
    public bool IsPlaying => false;

    /// <summary>All particles as they are now.</summary>
    public ReadOnlySpan<Particle> Particles => default;

    double Now => Recipe is { IsRealTime: true } ? Clock.UnscaledNow : Clock.Now;

    /// <summary>Begins anew; what is in the air goes on.</summary>
    public void Play() => (startedAt, stoppedAt) = (Now, double.PositiveInfinity);

    /// <summary>Lets no new particles out.</summary>
    public void Stop() => stoppedAt = Math.Min(stoppedAt, Now);

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }
}
