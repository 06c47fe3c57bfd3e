/*
 * Defines the effects of success, from coins to confetti, and the answer to a touch. They are put
 * together from base recipes such as Fountain, Rising and Halo, which a "with" adjusts for one
 * effect. The first part sits on the object itself and the others on children. The pool reads
 * Loops of the first part alone, so that part decides whether the object gets a
 * ParticleSystemAutoDestroy.
 */
namespace Brisolo.Content;

/// <summary>For what has been built, sold or won.</summary>
public static partial class Effects
{
    static void DefineJoys()
    {
        // The "with" touches the paper alone: it falls under gravity 5 instead of Fountain's 9 and
        // lives up to 1.35 seconds instead of 1.1.
        Add(
            "BuildEffect",
            Puffs(20, width: 1.2f, speed: 3, size: 0.42f),
            Fountain(Crumbs.Star, 12, speed: 6, size: (0.22f, 0.4f), Golden),
            Fountain(Crumbs.Paper, 26, speed: 9, size: (0.14f, 0.24f), Party) with { Drag = 1.6f, Gravity = 5, Sway = 0.5f, Life = (0.9f, 1.35f) });
        Add("UpgradeEffect", Rising(Crumbs.Star, Golden), Halo("#FFE98A", 1.6f));
        Add("StaffUpgradeEffect", Rising(Crumbs.Star, Party), Halo("#FFFFFF", 1.4f));
        Add("SellEffect", Fountain(Crumbs.Coin, 5, speed: 4, size: (0.24f, 0.3f)));
        Add("CoinEffect", Fountain(Crumbs.Coin, 14, speed: 6, size: (0.24f, 0.36f)));
        Add("DollorExplosion", Fountain(Crumbs.Note, 22, speed: 7, size: (0.36f, 0.5f)) with { Drag = 0.8f, Gravity = 7 }, Puffs(10, 0.6f, 2, 0.3f));
        Add("DollerEffect", Rising(Crumbs.Note, [Color.White]) with { Size = (0.32f, 0.42f), Burst = 7 });
        Add("ConfettiRain", Confetti);
        // Being looped, it gets no ParticleSystemAutoDestroy from a pool, so its user has to end
        // it.
        Add("ConfettiShower", Confetti with { Rate = 45, Loops = true, Size = (0.14f, 0.24f) });
        Add("Popper", Popper, Popper with { Burst = 36, Size = (0.6f, 1), Spin = (-120, 120), Colors = Golden, Picture = Crumbs.Twinkle });
        // With no speed and a size that goes from 0 to full and back, each twinkle lights up and
        // dies on one spot.
        Add("ShineEffect", new ParticleRecipe
        {
            Rate = 5,
            Loops = true,
            Source = ParticleSource.Ball,
            SourceSize = new Vector3(1.3f),
            Speed = 0,
            Life = (0.5f, 0.9f),
            Size = (0.2f, 0.42f),
            SizeOverLife = new Curve((0, 0), (0.5f, 1), (1, 0)),
            Colors = ["#FFFFFF", "#FFF3B8"],
            Picture = Crumbs.Twinkle,
            StaysWithObject = true,
        });
        // Halo already sets IsRealTime; the twinkles must set it too, or the two parts would run
        // on different clocks.
        Add("Touch", Halo("#FFFFFF", 0.9f), new ParticleRecipe
        {
            Burst = 8,
            Source = ParticleSource.Ball,
            SourceSize = new Vector3(0.3f),
            Speed = (1.4f, 2.4f),
            Drag = 3,
            Life = (0.3f, 0.55f),
            Size = (0.14f, 0.26f),
            SizeOverLife = PopAndShrink,
            Colors = Golden,
            Picture = Crumbs.Twinkle,
            IsRealTime = true,
        });
    }

    /// <summary>For the screen: thrown far enough to be seen over a window, and beside it on a wide screen.</summary>
    static ParticleRecipe Popper => new()
    {
        Burst = 220,
        SourceSize = new Vector3(20, 4, 0),
        Fan = 65,
        Speed = (10, 36),
        Gravity = 8,
        Drag = 2.2f,
        Sway = 0.8f,
        Life = (2, 3.2f),
        Size = (0.45f, 0.7f),
        Spin = (-320, 320),
        SizeOverLife = PopAndStay,
        Colors = Party,
        Picture = Crumbs.Flutter,
        IsRealTime = true,
    };

    /// <summary>
    /// Pieces keep their full size for 85 percent of their life, so one that lives 3 seconds
    /// shrinks over its last 0.45.
    /// </summary>
    static ParticleRecipe Confetti => new()
    {
        Rate = 110,
        Seconds = 1.4f,
        SourcePlace = new Vector3(0, 6, 0),
        SourceSize = new Vector3(9, 1, 9),
        Direction = -Vector3.UnitY,
        Speed = (0.6f, 1.6f),
        Gravity = 1.4f,
        Drag = 0.5f,
        Sway = 0.9f,
        Life = (2.6f, 3.6f),
        Size = (0.2f, 0.34f),
        Spin = (200, 700),
        SizeOverLife = new Curve((0, 1), (0.85f, 1), (1, 0)),
        Colors = Party,
        Mesh = Crumbs.Paper,
    };

    /// <summary>
    /// Burst gives 5 pieces at once and Rate adds more over 0.45 seconds, so they rise as a stream
    /// and not as one throw.
    /// </summary>
    static ParticleRecipe Rising(string mesh, IReadOnlyList<Color> colors) => new()
    {
        Burst = 5,
        Rate = 26,
        Seconds = 0.45f,
        SourceSize = new Vector3(0.9f, 0.1f, 0.9f),
        Speed = (1.8f, 3.2f),
        Drag = 1.2f,
        Life = (0.6f, 0.95f),
        Size = (0.2f, 0.36f),
        Spin = (-260, 260),
        SizeOverLife = PopAndStay,
        Colors = colors,
        Glow = 0.25f,
        Mesh = mesh,
    };

    /// <summary>
    /// One ring grows from 30 percent, which is 0.48 for a size of 1.6, to full size in 0.45
    /// seconds, while its alpha falls from 0.9 to 0.
    /// </summary>
    static ParticleRecipe Halo(Color color, float size) => new()
    {
        Burst = 1,
        Speed = 0,
        Life = 0.45f,
        Size = size,
        SizeOverLife = SwellAndFade,
        AlphaOverLife = new Curve((0, 0.9f), (1, 0)),
        Colors = [color],
        Picture = Crumbs.Ring,
        StaysWithObject = true,
        IsRealTime = true,
    };
}
