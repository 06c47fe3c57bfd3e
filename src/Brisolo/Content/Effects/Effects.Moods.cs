/*
 * Defines the pictures that rise over people's heads, and one effect of flames. Floating is the
 * base, endless and tied to the object, and its users change what differs; anger and fire have
 * recipes of their own. Each word of Talk names both an effect and a picture, so a new word needs
 * a picture of that name.
 */
namespace Brisolo.Content;

/// <summary>What hangs over people's heads.</summary>
public static partial class Effects
{
    /// <summary>What customers say to each other while they eat.</summary>
    internal static readonly string[] Talk = ["TalkHeart", "TalkLaugh", "TalkDish"];

    static void DefineMoods()
    {
        Add("SmileEffect", Floating("IconHeart") with { Burst = 2, Rate = 2.4f });
        // Rate 0 and a burst of 1 give a single bubble. Loops has to be turned off, since Floating
        // turns it on and the effect would not end by itself.
        foreach (string word in Talk)
            Add(word, Floating(word) with { Burst = 1, Rate = 0, Loops = false, SourceSize = default, Speed = 0.12f, Sway = 0, Life = 1.8f, Size = 0.62f });
        // Here the size grows for the whole 2 seconds; the fade is still Floating's and takes the
        // last 0.8.
        Add("SleepEffect",
            Floating("IconSleep") with { Burst = 1, Rate = 0.9f, Speed = (0.4f, 0.55f), Life = 2, Size = (0.6f, 0.75f), SizeOverLife = SwellAndFade });
        Add("ChatterEffect", Floating("TalkLaugh") with { Burst = 1, Rate = 0.9f });
        Add("LikeEffect", Viewers("IconLike"), Viewers("IconHeart"));
        Add("UnLikeEffect", Viewers("IconUnLike"));
        // StaysWithObject is turned off against Floating, so the stars stay behind when their
        // owner walks on.
        Add("VipEffect",
            Floating("IconStar") with { Rate = 7, SourceSize = new Vector3(0.9f), Speed = 0.2f, Life = 0.9f, Size = (0.18f, 0.32f), StaysWithObject = false });
        Add("AngryEffect", new ParticleRecipe
        {
            Rate = 2.2f,
            Burst = 1,
            Loops = true,
            SourceSize = new Vector3(0.6f, 0.25f, 0),
            Speed = 0.1f,
            Life = 0.7f,
            Size = (0.5f, 0.64f),
            Spin = (-40, 40),
            SizeOverLife = PopAndStay,
            Picture = Pictures.Folder + "IconAnger",
            StaysWithObject = true,
        });
        Add("EatFireEffect", new ParticleRecipe
        {
            Rate = 16,
            Loops = true,
            SourceSize = new Vector3(0.45f, 0, 0.45f),
            Speed = (0.7f, 1.3f),
            Life = (0.35f, 0.6f),
            Size = (0.22f, 0.4f),
            SizeOverLife = PopAndShrink,
            Colors = ["#FF7A3C", "#FFB52E", "#FFE066"],
            Glow = 0.6f,
            Mesh = Crumbs.Flame,
            StaysWithObject = true,
        });
    }

    /// <summary>What a streamer's viewers think of it.</summary>
    static ParticleRecipe Viewers(string picture) =>
        Floating(picture) with { Burst = 3, Rate = 5, Loops = false, Seconds = 3, SourceSize = new Vector3(1.2f, 0.2f, 0), Speed = (1, 1.6f) };

    /// <summary>
    /// Alpha falls from 60 percent of life and size from 80: a picture that lives 1.5 seconds
    /// begins to fade at 0.9 and to shrink at 1.2.
    /// </summary>
    static ParticleRecipe Floating(string picture) => new()
    {
        Rate = 1.5f,
        Loops = true,
        SourceSize = new Vector3(0.4f, 0.1f, 0),
        Speed = (0.6f, 0.9f),
        Sway = 0.25f,
        Life = (1.1f, 1.5f),
        Size = (0.38f, 0.56f),
        SizeOverLife = PopAndStay,
        AlphaOverLife = FadeAtEnd,
        Picture = Pictures.Folder + picture,
        StaysWithObject = true,
    };
}
