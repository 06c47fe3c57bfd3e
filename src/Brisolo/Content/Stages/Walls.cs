namespace Brisolo.Content;

/// <summary>High walls for the far sides of a room and low ones for the near sides, where nothing may hide the floor.</summary>
static class Walls
{
    internal const float Height = 2.5f;
    internal const float Thickness = 0.3f;
    const float PanelHeight = 1;

    /// <summary>A wall along x whose inner face is here and looks forward.</summary>
    internal static void High(Shape shape, Theme theme, float length) => shape
        .Paint(theme.Wall.Shade(0.96f), theme.Wall, 0, Height)
        .Box(new(0, 0, -Thickness / 2), new(length, Height, Thickness), 0)
        .Paint(theme.Main)
        .Box(new(0, 0, 0.01f), new(length, PanelHeight, 0.06f), 0.02f)
        .Paint(theme.Trim)
        .Box(new(0, 0, 0.03f), new(length, 0.16f, 0.08f), 0.02f)
        .Box(new(0, PanelHeight, 0.02f), new(length, 0.09f, 0.1f), 0.02f)
        .Box(new(0, Height, -Thickness / 2), new(length + 0.1f, 0.12f, Thickness + 0.14f), 0.04f);

    /// <summary>A flower box along x, low enough to look over.</summary>
    internal static void Low(Shape shape, Theme theme, float length)
    {
        const float Width = 0.4f;
        shape.Paint(theme.Trim).Box(default, new(length, 0.42f, Width), 0.03f);
        shape.Paint(theme.Main);
        int stripes = Math.Max(1, (int)(length / 0.8f));
        shape.Row(stripes, new(length / stripes, 0, 0), stripe => stripe.Box(new(0, 0.08f, 0), new(length / stripes * 0.5f, 0.26f, Width + 0.03f), 0.01f));
        shape.Paint(Palette.Soil).Sheet(new(0, 0.425f, 0), length - 0.1f, Width - 0.1f);
        Flowers.Scatter(shape, (int)(length * 2.2f), length - 0.2f, Width - 0.16f, 0.4f);
    }
}
