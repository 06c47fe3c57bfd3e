/*
 * Keeps a person's look as part names and colours, a plain value that can be copied and altered
 * using a with expression. Dress turns it into meshes on a PersonView: each name is joined to its
 * slot to find a PersonPart, as "Hair" and "Short" make "HairShort". The colours go into the
 * view's dye table, one entry for each PersonDye named there.
 */
namespace Brisolo.Content;

/// <summary>How one person looks: clothes, hair and what else they wear, by name, and all their colours.</summary>
public readonly record struct PersonLook()
{
    /// <summary>
    /// These defaults come with new PersonLook(); default(PersonLook) skips them and leaves even
    /// Body null.
    /// </summary>
    public string Body { get; init; } = "TeeTrousers";

    public string? Hair { get; init; } = "Short";

    public string? Hat { get; init; }

    public string? Face { get; init; }

    public string? Apron { get; init; }

    /// <summary>A cape, a rucksack.</summary>
    public string? Back { get; init; }

    public string? Costume { get; init; }

    public Color Skin { get; init; } = "#FFD3AC";

    public Color HairColor { get; init; } = "#5A3420";

    public Color Top { get; init; } = Palette.Sky;

    public Color Bottom { get; init; } = Palette.Navy;

    public Color Shoes { get; init; } = Palette.White;

    public Color Trim { get; init; } = Palette.White;

    public Color HatColor { get; init; } = Palette.Coral;

    public Color ApronColor { get; init; } = Palette.Coral;

    /// <summary>Makes somebody look like this, whatever they wore before.</summary>
    public void Dress(PersonView person, bool isCloseUp = false)
    {
        person.Body = PersonPart.Get("Person", Body, isCloseUp);
        Wear("Hair", Hair);
        Wear("Hat", Hat);
        Wear("Face", Face);
        Wear("Apron", Apron);
        Wear("Costume", Costume);
        Wear("Back", Back);
        person.Dyes[PersonDye.Skin] = Skin;
        person.Dyes[PersonDye.Hair] = HairColor;
        person.Dyes[PersonDye.Top] = Top;
        person.Dyes[PersonDye.Bottom] = Bottom;
        person.Dyes[PersonDye.Shoes] = Shoes;
        person.Dyes[PersonDye.Trim] = Trim;
        person.Dyes[PersonDye.Hat] = HatColor;
        person.Dyes[PersonDye.Apron] = ApronColor;

        // Null is handed on and not skipped, so a slot this look leaves empty loses what an
        // earlier look put there.
        void Wear(string slot, string? name) => person.Wear(slot, name == null ? null : PersonPart.Get(slot, name, isCloseUp));
    }
}
