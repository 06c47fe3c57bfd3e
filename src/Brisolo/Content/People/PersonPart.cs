namespace Brisolo.Content;

/// <summary>A body, or something to wear on one. There are dozens of people, each the size of a thumb, and now and then one who fills the picture.</summary>
public sealed class PersonPart
{
    const float GameDetail = 0.6f;
    const float CloseUpDetail = 1.25f;

    readonly Lazy<Mesh> small;
    readonly Lazy<Mesh> closeUp;

    PersonPart(Action<Shape> draw, float fineness)
    {
        small = new Lazy<Mesh>(() => Models.Draw(draw, GameDetail * fineness, tipsOver: true));
        closeUp = new Lazy<Mesh>(() => Models.Draw(draw, CloseUpDetail, tipsOver: true));
    }

    public static Mesh? Get(string slot, string name, bool isCloseUp) =>
        Assets.Get<PersonPart>($"{slot}{name}") is { } part ? (isCloseUp ? part.closeUp : part.small).Value : null;

    /// <summary>Makes a part known. Few large shapes may be finer than many small ones.</summary>
    internal static void Add(string name, Action<Shape> draw, float fineness = 1) =>
        Assets.Define(name, () => new PersonPart(draw, fineness));

    /// <summary>Whether a part is being made to be seen from near: only then are the smallest things on it worth their corners.</summary>
    internal static bool IsCloseUp(Shape shape) => shape.Detail >= CloseUpDetail;
}
