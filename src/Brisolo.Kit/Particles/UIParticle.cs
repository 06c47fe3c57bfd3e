using System.Runtime.InteropServices;

namespace Vantrel.UI.Util;

/// <summary>
/// Draws the particle system on its object as a part of the canvas. Left to themselves, particles lie over everything;
/// these lie behind what comes after them, and fade and are clipped with what they lie on.
/// </summary>
public sealed class UIParticle : QuadGraphic
{
    static readonly Rect WholePicture = new(0, 0, 1, 1);
    static readonly Picture White = new(4, 4, static pen => pen.Path("M0 0H4V4H0Z").Fill(Color.White));

    readonly List<CanvasQuad> quads = [];

    public ParticleSystem? Particle { get; private set; }

    public TextureSheet? Sheet { get; set; }

    /// <summary>Whether <see cref="Replay"/> begins the systems below it anew too.</summary>
    public bool WithChildren { get; set; } = true;

    /// <summary>How wide and how high a particle is, in shares of its size.</summary>
    public Vector2 Proportions { get; set; } = Vector2.One;

    /// <summary>Particles without a picture are plain squares.</summary>
    public override Picture? Picture => Particle?.Recipe?.Picture is { } path ? Assets.Get<Picture>(path) : White;

    public override ReadOnlySpan<CanvasQuad> Quads
    {
        get
        {
            quads.Clear();
            foreach (ref readonly Particle particle in Particle is { } system ? system.Particles : default)
                quads.Add(QuadOf(particle));
            return CollectionsMarshal.AsSpan(quads);
        }
    }

    /// <summary>Takes over a system and all below it, and gives the one for the first.</summary>
    public static UIParticle AddTo(ParticleSystem effect)
    {
        foreach (ParticleSystem system in effect.Object.GetAllInChildren<ParticleSystem>(includeHidden: true))
            system.Object.GetOrAdd<UIParticle>();
        return effect.Object.GetOrAdd<UIParticle>();
    }

    /// <summary>Begins anew, with nothing left in the air.</summary>
    public void Replay()
    {
        Particle?.Clear(WithChildren);
        Particle?.Play(WithChildren);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Particle = Object.Get<ParticleSystem>();
        Particle?.DrawsItself = false;
    }

    CanvasQuad QuadOf(in Particle particle)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(-particle.Angle));
        Vector2 half = Proportions * (particle.Size / Object.Scale.X / 2);
        return new CanvasQuad(
            Object.ToLocal(particle.Position).AsVector2(),
            Right: half * new Vector2(cos, sin),
            Up: half * new Vector2(-sin, cos),
            Sheet?.FrameAt(particle.Age) ?? WholePicture,
            particle.Color);
    }
}
