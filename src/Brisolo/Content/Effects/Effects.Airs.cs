/*
 * Defines puffs, footstep dust, exhaust and steam from the base recipes Steps and Smoke and the
 * shared Puffs. Effects.Define calls DefineAirs before it makes the pools, which look an effect up
 * by the name of its ParticleType, so such a name can't change here alone.
 */
namespace Brisolo.Content;

/// <summary>Dust, steam and smoke.</summary>
public static partial class Effects
{
    static void DefineAirs()
    {
        Add("DeathEffect", Puffs(14, width: 0.4f, speed: 2.2f, size: 0.4f));
        Add("FootEffect1", Steps(0.17f, Dust));
        // The star part is a copy of Steps that replaces only what differs; rate, fan, life and
        // looping stay those of the dust.
        Add("FootEffect2", Steps(0.2f, ["#FFE98A", "#FFFFFF"]), Steps(0.12f, Golden) with { Mesh = Crumbs.Star, Spin = (-300, 300), Speed = (0.6f, 1.2f) });
        Add("CarSmokeEffect", Smoke(rate: 9, size: 0.3f) with { Direction = new Vector3(0, 0.25f, -1), Speed = (0.8f, 1.4f), Colors = ["#E9E6EA", "#D3CFD8"] });
        Add("Steam", Smoke(rate: 9, size: 0.7f) with { AlphaOverLife = new Curve((0, 0), (0.2f, 0.75f), (0.6f, 0.6f), (1, 0)), Glow = 0.4f });
    }

    static ParticleRecipe Steps(float size, IReadOnlyList<Color> colors) => new()
    {
        Rate = 9,
        Loops = true,
        SourceSize = new Vector3(0.25f, 0.04f, 0.1f),
        Direction = new Vector3(0, 1, -0.6f),
        Fan = 30,
        Speed = (0.2f, 0.6f),
        Drag = 2,
        Life = (0.35f, 0.55f),
        Size = (0.6f * size, size),
        SizeOverLife = PopAndShrink,
        Colors = colors,
        Mesh = Crumbs.Puff,
    };

    /// <summary>
    /// SwellAndFade only makes a puff grow, from 30 percent to full size; the fading comes from
    /// AlphaOverLife.
    /// </summary>
    static ParticleRecipe Smoke(float rate, float size) => new()
    {
        Rate = rate,
        Loops = true,
        SourceSize = new Vector3(0.5f, 0, 0.3f),
        Fan = 12,
        Speed = (0.5f, 0.8f),
        Sway = 0.12f,
        Life = (1.1f, 1.7f),
        Size = (0.6f * size, size),
        SizeOverLife = SwellAndFade,
        AlphaOverLife = new Curve((0, 0), (0.2f, 0.5f), (1, 0)),
        Colors = ["#FFFFFF"],
        Glow = 0.15f,
        Mesh = Crumbs.Puff,
    };
}
