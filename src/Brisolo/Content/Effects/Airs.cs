/*
 * Holds two shared recipes, drops that fall back and smoke that thins out, both drawn with the
 * puff mesh.
 */
namespace Brisolo.Content;

/// <summary>What the surroundings of restaurants send into the air; see <see cref="Scenery.Emit"/>.</summary>
static class Airs
{
    /// <summary>
    /// A drop thrown up at 3 to 3.8 against gravity 7 is back after 2v/g, 0.86 to 1.09 seconds, so
    /// Life has to follow Speed and Gravity.
    /// </summary>
    internal static readonly ParticleRecipe Spray = new()
    {
        Rate = 30,
        Fan = 16,
        Speed = (3, 3.8f),
        Gravity = 7,
        Life = (0.9f, 1.05f),
        Size = (0.09f, 0.17f),
        Colors = ["#FFFFFF", "#CDEFFA"],
        Glow = 0.3f,
        Mesh = Crumbs.Puff,
    };

    internal static readonly ParticleRecipe ChimneySmoke = new()
    {
        Rate = 2.5f,
        Direction = new(0.2f, 1, -0.2f),
        Fan = 10,
        Speed = (0.6f, 0.8f),
        Sway = 0.15f,
        Life = (2.6f, 3.2f),
        Size = (0.7f, 1),
        SizeOverLife = new Curve((0, 0.3f), (1, 1)),
        AlphaOverLife = new Curve((0, 0), (0.15f, 0.8f), (1, 0)),
        Colors = ["#E4E2EA"],
        Glow = 0.2f,
        Mesh = Crumbs.Puff,
    };
}
