namespace Hearth.Desktop;

/// <summary>
/// What a frame may cost: the size of the shadow map in texels, and how many samples of each pixel smooth the edges;
/// with none a filter does it.
/// </summary>
readonly record struct Effort(Vector2 ShadowTexels, int Samples, bool HasFineShadows)
{
    // Without a graphics card the processor draws each pixel, and should have time left for the game.
    static readonly string[] ProcessorsThatDraw = ["llvmpipe", "softpipe", "swiftshader", "gdi generic", "basic render"];

    internal static readonly bool HasGraphicsCard =
        !ProcessorsThatDraw.Any(static name => Gl.RendererName.Contains(name, StringComparison.OrdinalIgnoreCase));

    static readonly int MostSamples = Math.Min(8, Gl.MostSamples);

    internal static Effort For(PictureQuality quality) => quality switch
    {
        PictureQuality.Plain => new Effort(Texels(512), Samples: 0, HasFineShadows: false),
        _ when !HasGraphicsCard => new Effort(Texels(1024), Samples: 0, HasFineShadows: false),
        PictureQuality.Good => new Effort(Texels(1024), Samples: 4, HasFineShadows: false),
        _ => new Effort(Texels(2048), Samples: MostSamples, HasFineShadows: true),
    };

    // The sun sees a longer stretch of floor along the longer side of the window.
    static Vector2 Texels(int across) => Screen.Size.X > Screen.Size.Y ? new Vector2(2 * across, across) : new Vector2(across, 2 * across);
}
