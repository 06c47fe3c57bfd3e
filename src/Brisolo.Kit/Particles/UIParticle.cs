using System.Runtime.InteropServices;

namespace Vantrel.UI.Util;

/// <summary>
/// Draws the particle system on its object as a part of the canvas. Left to themselves, particles lie over everything;
/// these lie behind what comes after them, and fade and are clipped with what they lie on.
/// </summary>
public sealed class UIParticle : QuadGraphic
{
    static readonly Rect WholePicture = new(0, 0, 1, 1);

    readonly List<CanvasQuad> quads = [];

    public ParticleSystem? Particle { get; private set; }

    public TextureSheet? Sheet { get; set; }

    public override Picture? Picture => Particle?.Recipe?.Picture is { } path ? Assets.Get<Picture>(path) : null;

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
        Particle?.Clear();
        Particle?.Play();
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
        float half = particle.Size / Object.Scale.X / 2;
        return new CanvasQuad(
            Object.ToLocal(particle.Position).AsVector2(),
            Right: half * new Vector2(cos, sin),
            Up: half * new Vector2(-sin, cos),
            Sheet?.FrameAt(particle.Age) ?? WholePicture,
            particle.Color);
    }
}
