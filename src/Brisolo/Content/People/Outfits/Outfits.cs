using static Brisolo.Content.Palette;

namespace Brisolo.Content;

/// <summary>
/// All that the cook can wear, by skin index. Each outfit has a hat and a main colour of its own, which is what one sees
/// from above; each keeps his face and the puff of his cook's hat, which nobody else in the restaurant has.
/// </summary>
public static class Outfits
{
    const int ThumbnailSize = 256;

    static readonly Color Night = "#34364A";
    static readonly Color Wine = "#A8324E";

    public static IReadOnlyList<PersonLook> All { get; } =
    [
        // Those of the restaurants; the ninth is a present, so the sweet shop's comes last.
        Wardrobe.Cook,
        Of("Fish", "Stripes", White, Navy, Blue) with { Body = "TeeShorts" },
        Of("Painter", null, Night, Night, Wine) with { Face = "Moustache", Apron = "Long", Trim = Wine },
        Of("Pizza", null, Leaf, Night, Red) with { Apron = "Long", ApronColor = Red, Trim = White },
        Of("Goggles", "Scarf", Sky, Navy, Red) with { Body = "SweaterTrousers", Trim = White },
        Of("Noodles", "Sash", Red, Night, Gold),
        Of("Fiesta", "Poncho", Orange, DarkWood, Teal) with { Face = "Moustache" },
        Of("Sushi", "Sash", "#4455A8", "#4455A8", Pink) with { Trim = White },
        Of("Burger", null, Yellow, Patty, Red) with { Apron = "Long", ApronColor = Leaf, Trim = Red },
        Of("Flames", null, Night, Iron, Orange) with { Face = "Sunglasses", Apron = "Long", ApronColor = Clay, Trim = Orange },
        Of("Floss", "Stripes", White, Mint, Pink),

        // Bought, and won at the event.
        Of("Strawberry", null, Pink, DarkLeaf, Red) with { Apron = "Long", Trim = Leaf },
        Of("Bee", "Bee", Yellow, Night, Night) with { Body = "TeeShorts" },
        Of("Frog", "Tummy", Leaf, Leaf, Leaf) with { Body = "HoodieTrousers", Shoes = Yellow },
        Of("King", "Cape", "#7A4FD0", White, Red) with { Body = "SuitTrousers", Trim = Gold },
        Of("Pineapple", "Garland", Teal, Grass, Yellow) with { Body = "TeeSkirt", Face = "Sunglasses" },
        Of("Dinosaur", "Dinosaur", Teal, Teal, Teal) with { Body = "HoodieTrousers", Shoes = Orange },
        Of("Space", "Rockets", White, Steel, Orange) with { Body = "SweaterTrousers", Trim = Orange, Shoes = Orange },

        // Those of the passes, restaurant by restaurant.
        Of("Hero", "Cape", Blue, Blue, Red) with { Shoes = Red },
        Of("Pirate", "Sash", Wine, Night, Gold) with { Face = "Beard", Trim = White },
        Of("Magician", "Cape", Night, Night, Purple) with { Body = "SuitTrousers", Trim = Purple },
        Of("Toadstool", null, Cream, Wood, Red) with { Apron = "Long", ApronColor = DarkLeaf, Trim = Red },
        Of("Reindeer", "Scarf", DarkWood, DarkWood, DarkLeaf) with { Body = "HoodieTrousers" },
        Of("Panda", "Tummy", Night, Night, White) with { Body = "HoodieTrousers" },
        Of("Cactus", "Poncho", DarkLeaf, Clay, Pink),
        Of("Fox", "Fox", Orange, Orange, Orange) with { Body = "HoodieTrousers" },
        Of("Unicorn", "Wings", "#CDB8F5", White, Pink) with { Body = "HoodieTrousers", Shoes = Pink },
        Of("Golden", "Wings", Gold, White, Gold) with { Trim = White, Shoes = Gold },
    ];

    static readonly Picture[] Thumbnails = [.. All.Select(static look => Picture.OfModel(() => Portraits.FacingViewer(look), ThumbnailSize))];
    static readonly Picture[] CloseUps = [.. Thumbnails.Select(static photo => photo.Cropped())];

    public static PersonLook Of(int skinIndex) => All[Within(skinIndex)];

    public static Picture ThumbnailOf(int skinIndex) => Thumbnails[Within(skinIndex)];

    /// <summary>Thumbnails keep all outfits to about one scale; this one fills its frame.</summary>
    public static Picture CloseUpOf(int skinIndex) => CloseUps[Within(skinIndex)];

    static int Within(int skinIndex) => Math.Clamp(skinIndex, 0, All.Count - 1);

    /// <param name="accent">The colour of the hat's band and of the costume.</param>
    static PersonLook Of(string hat, string? costume, Color top, Color bottom, Color accent) =>
        Wardrobe.Cook with { Hat = "Cook" + hat, Costume = costume, Apron = null, Top = top, Bottom = bottom, HatColor = accent };
}
