/*
 * Gives night scenes glowing cars, upright panes and lamps on a wire, where Garland computes the
 * points of the wire once and uses them for both the tube and the lamps, so that the two stay
 * together.
 */
namespace Brisolo.Content;

/// <summary>What the restaurants that open at night have in common.</summary>
static class NightThings
{
    internal static readonly Color Candle = "#FFD98A";

    /// <summary>
    /// Static fields are filled in the order they are written, and WithHeadlights reads Candle, so
    /// this must stay below it.
    /// </summary>
    internal static readonly Prop[] Traffic = [.. new[] { "Taxi", "Car1", "Van", "Car5", "Taxi", "Car4", "Pickup" }.Select(WithHeadlights)];

    /// <summary>An upright sheet around that point, which looks along +z.</summary>
    internal static Shape Pane(this Shape shape, Vector3 middle, float width, float height) => shape
        .Upright(middle, pane => pane.Sheet(default, width, height));

    /// <summary>Hangs lamps on a wire that sags between two points.</summary>
    internal static void Garland(this Scenery put, Vector3 start, Vector3 end, Prop[] lamps, float apart)
    {
        const float SagForMetre = 0.07f;
        float length = Vector3.Distance(start, end);
        int spans = (int)MathF.Round(length / apart);
        // The factor 4 * share * (1 - share) is 0 at the ends and 1 in the middle, so the wire
        // drops by 7 % of its length there. With 6 metres and lamps 1.5 apart there are 4 spans,
        // and the knots drop by 0, 0.315, 0.42, 0.315 and 0. The ends must be far enough apart for
        // one span, or share is 0 / 0.
        Vector3[] knots =
        [
            .. from knot in Enumerable.Range(0, spans + 1)
               let share = knot / (float)spans
               select Vector3.Lerp(start, end, share) - new Vector3(0, SagForMetre * length * 4 * share * (1 - share), 0),
        ];
        put.Draw("Wire", shape => shape.Paint(Palette.Iron).Tube(0.02f, 0.2f, knots), isFlat: true);
        // The first and the last knot only hold the wire, so they get no lamp.
        for (int i = 1; i < spans; i++)
            put.Model(lamps[i % lamps.Length], knots[i].X, knots[i].Z, rise: knots[i].Y);
    }

    static Prop WithHeadlights(string car) => Prop.Lit(
        car,
        new Bulb(new(-0.45f, 0.55f, 1.5f), Candle, Reach: 0, Halo: 0.7f), new Bulb(new(0.45f, 0.55f, 1.5f), Candle, Reach: 0, Halo: 0.7f),
        new Bulb(new(-0.45f, 0.55f, -1.5f), Palette.Red, Reach: 0, Halo: 0.4f), new Bulb(new(0.45f, 0.55f, -1.5f), Palette.Red, Reach: 0, Halo: 0.4f));
}
