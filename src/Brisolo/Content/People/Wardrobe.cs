namespace Brisolo.Content;

/// <summary>Who looks how: the cook, the staff, and guests of whom no two are alike.</summary>
public static class Wardrobe
{
    // Of skin, and then of hair.
    internal const string Fair = "#FFDDBD", Light = "#FFD0A8", Warm = "#F2B98A", Tan = "#D99B6C", Brown = "#A86E48", Deep = "#7A4B32";
    internal const string Blond = "#F0C46A", Honey = "#D69A4A", Ginger = "#D4693A", Chestnut = "#7B4629", Coffee = "#3F2A22";
    internal const string Black = "#2E2426", Grey = "#C9C7CE";

    public static readonly PersonLook Cook = new()
    {
        Body = "ChefTrousers",
        Hair = "Short",
        Hat = "Cook",
        Apron = "Long",
        Top = Palette.Coral,
        Trim = Palette.Yellow,
        ApronColor = Palette.White,
        Bottom = "#4B5878",
        Shoes = "#5B4A45",
        HairColor = "#6B3E26",
    };

    // Both from dark to light: fair hair comes with fair skin, dark hair with any.
    static readonly Color[] Skins = [Deep, Brown, Tan, Warm, Light, Fair];
    static readonly Color[] HairColors = [Black, Coffee, "#5A3726", Chestnut, "#A8612F", Ginger, Honey, Blond];

    // Chosen together, since colours picked one by one rarely get on with each other.
    static readonly (Color Top, Color Bottom, Color Trim)[] Outfits =
    [
        ("#FF8A73", "#4A5A82", "#FFF3DF"),
        ("#4FA8E8", "#F2E3C6", "#FFFFFF"),
        ("#FFC94D", "#4E7BB8", "#FFFFFF"),
        ("#7BCB8B", "#5A4A66", "#FFF3DF"),
        ("#A98BE8", "#3E4A6B", "#FFE08A"),
        ("#FFFFFF", "#EE6A5B", "#4FA8E8"),
        ("#FF9CBB", "#6C7FA8", "#FFFFFF"),
        ("#3FB8AF", "#FFE2B8", "#FF8A73"),
        ("#F4EBDD", "#5C8A6A", "#C9704E"),
        ("#5B6FB5", "#C8CEDB", "#FFD35C"),
        ("#E8613C", "#3B3F55", "#FFE9C9"),
        ("#BFE3F2", "#8A5E46", "#FFFFFF"),
    ];

    // None is white: in a crowd the player finds the cook by his hat.
    static readonly Color[] HatColors = ["#4FA8E8", "#FFC94D", "#7BCB8B", "#A98BE8", "#FF9CBB", "#3FB8AF", "#5B6FB5", "#8A5E46"];

    static readonly Color[] Evening = ["#3B3F55", "#7A3E8E", "#B5304A", "#F4EBDD"];

    static readonly string[] Uppers = ["Tee", "Shirt", "Sweater", "Hoodie"];
    static readonly string[] Lowers = ["Trousers", "Trousers", "Shorts", "Skirt"];
    static readonly string[][] Bodies = Array.ConvertAll(Uppers, static upper => Array.ConvertAll(Lowers, lower => upper + lower));
    static readonly string[] ForAnyFace = ["Glasses", "Glasses", "Sunglasses"];
    static readonly string[] WithBeard = ["Crew", "Short", "Quiff", "Spikes", "Wreath", "Curls"];
    static readonly Color[] ShoeColors = ["#FFFFFF", "#5B4A45", "#EE6A5B", "#3B3F55", "#FFC94D"];

    /// <summary>Somebody new. The same dice make the same person.</summary>
    public static PersonLook Guest()
    {
        (Color top, Color bottom, Color trim) = Dice.Pick(Outfits);
        bool isOld = Dice.Value < 0.12f;
        bool wearsHat = Dice.Value < 0.25f;
        string hair = Dice.Pick(wearsHat ? Hairs.UnderHats : Hairs.All);
        int skin = Dice.Range(0, Skins.Length);
        return new PersonLook
        {
            Body = Dice.Pick(Dice.Pick(Bodies)),
            Hair = hair,
            Hat = wearsHat ? Dice.Pick(Hats.OfGuests) : null,
            Face = FaceFor(hair),
            Skin = Skins[skin],
            HairColor = isOld ? Grey : HairColors[Dice.Range(0, skin + 3)],
            Top = top,
            Bottom = bottom,
            Trim = trim,
            HatColor = Dice.Pick(HatColors),
            Shoes = Dice.Pick(ShoeColors),
        };
    }

    /// <summary>Somebody whom everybody turns round for.</summary>
    public static PersonLook Vip() => Guest() with
    {
        Body = "SuitTrousers",
        Hair = Dice.Pick(Hairs.UnderHats),
        Hat = Dice.Pick(Hats.OfVips),
        Face = Dice.Value < 0.5f ? "Sunglasses" : null,
        Back = "Cape",
        Top = Dice.Pick(Evening),
        Bottom = "#3B3F55",
        Trim = Palette.Gold,
        Shoes = "#33252B",
        HatColor = "#3B3F55",
    };

    static string? FaceFor(string hair) => Dice.Value switch
    {
        < 0.16f => Dice.Pick(ForAnyFace),
        < 0.28f when WithBeard.Contains(hair) => Dice.Value < 0.5f ? "Beard" : "Moustache",
        _ => null,
    };

    /// <summary>Somebody who works here: a face of their own in the clothes of the house.</summary>
    public static PersonLook Worker(Color house) => Guest() with
    {
        Body = "TeeTrousers",
        Hair = Dice.Pick(Hairs.UnderHats),
        Hat = "Cap",
        Face = null,
        Apron = "Short",
        Top = Palette.White,
        Trim = house,
        Bottom = Palette.Navy,
        HatColor = house,
        ApronColor = house,
    };
}
