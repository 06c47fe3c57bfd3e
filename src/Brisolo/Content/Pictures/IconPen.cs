namespace Brisolo.Content;

/// <summary>How our icons are painted: a body that is lighter at the top, a darker rim of its own colour, a bit of shine.</summary>
static class IconPen
{
    const float Rim = 4;

    /// <summary>Paints the shape as a solid, toy-like body.</summary>
    internal static Pen Solid(this Pen pen, Color color, float rim = Rim)
    {
        pen.Gradient(Color.Mix(color, Color.White, 0.22f), color.Shade(0.96f));
        return rim > 0 ? pen.Stroke(RimOf(color), rim) : pen;
    }

    // Darker, and a little towards violet: a grey rim would look dirty.
    internal static Color RimOf(Color color) =>
        Color.Mix(new Color(color.R * 0.66f, color.G * 0.6f, color.B * 0.72f, color.A), Inks.Ink, 0.1f);

    /// <summary>Fills the shape with light.</summary>
    internal static Pen Shine(this Pen pen, float strength = 0.5f) => pen.Fill(Color.White.WithAlpha(strength));
}
