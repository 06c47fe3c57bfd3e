/*
 * Lays out the world around the shop: ground, rides, booths and scattered plants. Build does it
 * all, with PitchBooths and DrawGround as helpers. Walks are painted as paths and strewn with
 * confetti, while Cleared, which contains them, keeps the strewn plants out. Walks has to stay
 * above Cleared, because static fields are set in written order and Cleared copies it.
 */
using static Brisolo.Content.Looking;

namespace Brisolo.Content;

/// <summary>All around the sweet shop: rides on round squares, rows of booths, and a wood of spun sugar beyond them.</summary>
static class Fairground
{
    /// <summary>
    /// Also the theme's backdrop, so the lawn and what lies behind its edge have one colour.
    /// </summary>
    internal static readonly Color Lawn = "#86D3A6";

    const float Far = 110;                  // metres
    const float FacingCamera = 225;

    static readonly WalkArea Seen = new(-48, -34, 66, 56);

    /// <summary>The sanded walks between the rides.</summary>
    static readonly WalkArea[] Walks = [new(-30, -9, 0.3f, -3), new(-30, -3, -23, 22), new(-30, 20, 26, 32), new(46, -30, 53, 46), new(19.7f, -17, 33, -6.5f)];

    /// <summary>Where nothing grows: the walks, the street, the lane, the shop and its yards.</summary>
    static readonly WalkArea[] Cleared =
    [
        .. Walks, new(33, -Far, 46, Far), new(0.3f, -Far, 3.7f, 0), new(16.3f, -Far, 19.7f, 0),
        new(0, -14, 20, 0), new(-21, -1, 33, 21), new(26, 19, 33, 30), new(20, -7, 33, 0),
    ];

    /// <summary>
    /// Square is the radius of the striped disc under a ride; 0 means that none is painted.
    /// </summary>
    static readonly (Action<Scenery> Build, Place Place, float Square)[] Attractions =
    [
        (Rides.BigWheel, new(11.5f, 22.4f, 186), 0), (Rides.Carousel, new(25.4f, -10.6f), 4), (Rides.Carousel, new(-27.5f, 12), 0),
        (Rides.Teacups, new(10, -9), 5), (RollerCoaster.Build, new(-8, 25.5f), 0),
    ];

    internal static void Build(Scenery put)
    {
        put.Draw("Lawn", DrawGround, isFlat: true);
        foreach ((Action<Scenery> build, Place place, _) in Attractions)
            build(put.At(place));
        PitchBooths(put);
        put.Strew([SugarThings.PinkFloss, SugarThings.BlueFloss, SugarThings.Lollipop, SugarThings.PinkFloss, SugarThings.Cupcake],
            Seen, 380, WalkArea.Outside(Cleared, 1.6f));
        // Weeds may come nearer to cleared ground than the larger things, 0.5 instead of 1.6.
        put.Strew(put.Theme.Weeds, Seen.Grown(-3), 700, WalkArea.Outside(Cleared, 0.5f));
        foreach (WalkArea walk in Walks)
            put.Strew([SugarThings.Confetti], walk.Grown(-1), count: 24);

        // Between the two halls.
        put.Row(SugarThings.Lollipop, (-3.4f, 12), (-3.4f, 18), 3, FacingCamera);
        put.Row(SugarThings.Cupcake, (-3.6f, 1), (2.6f, 1.4f), 4);
        put.Model(SugarThings.PinkFloss, 18.6f, 18);
        // Colour goes by i % 2 and height by i % 3, from 3 to 5, so the same pairing comes back
        // after six balloons.
        foreach ((int i, (float x, float z)) in new WalkArea(-24, 20, 30, 26).Spread(10).Index())
            put.Bob(i % 2 == 0 ? SugarThings.PinkBalloon : SugarThings.YellowBalloon, new Vector3(x, 3 + (i % 3), z), swing: 0.25f);
    }

    static void PitchBooths(Scenery put)
    {
        Prop[] kinds = [Booths.CanAlley, Booths.DuckGallery, Booths.VioletTent, Booths.BearLottery, Booths.TealTent];
        for (int i = 0; i < 13; i++)
            put.Model(kinds[i % kinds.Length], 48.4f, -17 + (4.5f * i), DownLeft);
        // The + 1 starts this row with the duck gallery, where the long row starts with the can
        // alley.
        for (int i = 0; i < 5; i++)
            put.Model(kinds[(i + 1) % kinds.Length], -21 + (4.4f * i), -5.4f, DownRight);
        put.Model(Booths.BigTop, 21.6f, 25, FacingCamera, size: 0.9f);
        put.Model(Booths.DuckGallery, 30.8f, -8.6f, DownRight);
        put.Model(Booths.BalloonCart, 31, -14, FacingCamera);
        put.Model(Booths.TealTent, -26, 4, FacingCamera);
        put.Model(Booths.BearLottery, -26, 20, DownRight);
        put.Model(Booths.BalloonCart, -24.6f, -1.5f, FacingCamera);
        put.Draw("Flags", shape => shape.Bunting(new(46.4f, 3.4f, -19), new(46.4f, 3.4f, 39.5f), Candies.Colors, sags: 13));
        put.Row(SugarThings.CaneLamp, (46.4f, -19), (46.4f, 39.5f), 14, DownLeft, size: 1.25f);
    }

    static void DrawGround(Shape shape)
    {
        // The flat layers rise in steps of 0.015: lawn, border, sand, disc. A border therefore
        // disappears under the sand of a walk it runs into, and walks that touch look like one.
        shape.Paint(Lawn).Area(-Far, -Far, Far, Far, -0.08f);
        foreach (WalkArea walk in Walks)
            shape.Paint("#FFC9DA").Area(walk.FromX - 0.3f, walk.FromZ - 0.3f, walk.ToX + 0.3f, walk.ToZ + 0.3f, -0.065f)
                .Paint("#F6E2C0").Area(walk.FromX, walk.FromZ, walk.ToX, walk.ToZ, -0.05f);
        foreach ((_, Place place, float square) in Attractions.Where(static ride => ride.Square > 0))
            shape.Striped(place.Position with { Y = -0.035f }, square, 0, Palette.Sky, wedges: 32);
    }
}
