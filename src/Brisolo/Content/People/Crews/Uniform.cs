namespace Brisolo.Content;

/// <summary>
/// The clothes of one house. Two hats, two tops and two colours for those make an outfit of their own for each of the crew;
/// all wear the house's apron, which no guest does. The manager wears a suit.
/// </summary>
/// <param name="House">Of aprons and trimmings, and of the staff room.</param>
sealed record Uniform(Color House, Color[] Shirts, Color Legs, string[] Tops, string[] Hats, string ManagerHat)
{
    const int FirstWithLongApron = 3;

    internal PersonLook Dress(Person person, int index) => Head(person) with
    {
        Body = Tops[index / 2 % 2] + person.Legs,
        Hat = Hats[index % 2],
        Apron = index < FirstWithLongApron ? "Short" : "Long",
        Top = Shirts[ShirtOf(index)],
        Trim = Shirts[1 - ShirtOf(index)],
    };

    internal PersonLook DressManager(Person person) => Head(person) with
    {
        Body = "Suit" + person.Legs,
        Hat = ManagerHat,
        Apron = "Short",
        Top = Legs,
        Trim = Palette.Gold,
    };

    // Whoever shares hat and top with somebody gets the other colour, and the first few are not all in white.
    static int ShirtOf(int index) => (index + (index / 2) + (index / 4)) % 2;

    PersonLook Head(Person person) => new()
    {
        Skin = person.Skin,
        Hair = person.Hair,
        HairColor = person.HairColor,
        Face = person.Face,
        Bottom = Legs,
        Shoes = "#5B4A45",
        HatColor = House,
        ApronColor = House,
    };
}
