/*
 * Draws a closed path in which a quadratic curve, pulled by the corner itself, replaces each
 * corner; Round joins the curves with straight lines and Towards finds where they start and end.
 */
using SkiaSharp;

namespace Hearth.Desktop;

static class Corners
{
    /// <summary>A closed shape through these corners, each rounded off from that far away.</summary>
    internal static SKPath Round(ReadOnlySpan<SKPoint> corners, float rounding)
    {
        var path = new SKPath();
        for (int i = 0; i < corners.Length; i++)
        {
            SKPoint corner = corners[i];
            SKPoint arrive = Towards(corner, corners[(i + corners.Length - 1) % corners.Length], rounding);
            SKPoint leave = Towards(corner, corners[(i + 1) % corners.Length], rounding);
            if (i == 0)
                path.MoveTo(arrive);
            else
                path.LineTo(arrive);
            path.QuadTo(corner, leave);
        }

        path.Close();
        return path;
    }

    static SKPoint Towards(SKPoint from, SKPoint to, float distance)
    {
        float length = SKPoint.Distance(from, to);
        // At most half an edge, so that the curves of two neighbours meet without overlapping:
        // rounding 10 on an edge of 12 gives 0.5, not 0.83. Corners that coincide give 0 instead
        // of a division by zero.
        float share = length == 0 ? 0 : MathF.Min(distance / length, 0.5f);
        return new SKPoint(from.X + ((to.X - from.X) * share), from.Y + ((to.Y - from.Y) * share));
    }
}
