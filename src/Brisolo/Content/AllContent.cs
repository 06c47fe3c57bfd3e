namespace Brisolo.Content;

/// <summary>Makes everything an artist or a designer wrote known to <see cref="Assets"/>. Nothing is drawn or rendered until it is asked for.</summary>
public static class AllContent
{
    public static void Define()
    {
        Models.Define();
        People.Define();
        Guests.Define();
        CarriedThings.Define();
        Leftovers.Define();
        ScreenThings.Define();
        Rings.Define();
        GuideArrows.Define();
        Effects.Define();
        Pictures.Define();
        ShortSounds.Define();
        Music.Define();
    }
}
