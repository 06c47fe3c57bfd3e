namespace Brisolo.Content;

/// <summary>Makes everything an artist or a designer wrote known to <see cref="Assets"/>. Nothing is drawn or rendered until it is asked for.</summary>
public static class AllContent
{
    static bool isDefined;

    /// <summary>Only the first call counts: what was made for one game serves the next, which spares tests most of a start.</summary>
    public static void Define()
    {
        if (isDefined)
            return;
        isDefined = true;
        Lettering.Define();
        Models.Define();
        // Before the pools and the pictures: they are made for every dish that has a model.
        ThemeAssets.Define();
        People.Define();
        Guests.Define();
        StaffBodies.Define();
        PileBuilder.Define();
        Vehicles.Define();
        CarriedThings.Define();
        Leftovers.Define();
        ScreenThings.Define();
        Rings.Define();
        GuideArrows.Define();
        Effects.Define();
        Pictures.Define();
        Miniatures.Define();
        ShortSounds.Define();
        Music.Define();
    }
}
