namespace Brisolo.Content;

/// <summary>What grills and drink machines stand in. What they have finished piles up on the board at the right.</summary>
static class Cabinets
{
    internal const float Top = 0.9f;

    internal static Shape Cabinet(this Shape shape, Color body, Color trim, Color board, float width) => shape
        .Paint(Palette.Iron).Box(default, new(width - 0.1f, 0.12f, 1.1f), 0.02f)
        .Paint(body.Shade(0.93f), body, 0.1f, 0.8f).Box(new(0, 0.08f, 0), new(width, Top - 0.14f, 1.2f), 0.06f)
        .Paint(Palette.Steel).Box(new(0, Top - 0.08f, 0), new(width + 0.06f, 0.08f, 1.28f), 0.03f)
        .Paint(trim).Box(new(0.62f, 0.2f, 0.585f), new(0.62f, 0.5f, 0.05f), 0.03f)
        .Paint(Palette.White).Box(new(0.62f, 0.6f, 0.615f), new(0.3f, 0.04f, 0.05f), 0.015f)
        .Paint(board).Box(new(0.62f, Top - 0.02f, 0.05f), new(0.74f, 0.06f, 0.96f), 0.025f);
}
