/*
 * Registers the gift models and a photo for each gift under the model's own name. Define combines
 * three forms of money with each MoneyLook, so a purse's suffix added to a name in Money gives a
 * valid model and picture. MoneyHere builds such a name for the current stage, and PictureOf
 * fetches a picture by it. Heap, Sack and Case stack the same Bundle in the colour they receive.
 */
namespace Brisolo.Content;

/// <summary>The ring on which a gift lies, the heaps of money that float over it, and the photos of all gifts.</summary>
static class GiftThings
{
    internal const string Ring = "GiftRing";
    internal const string Backpack = "GiftBackpack";

    const int PhotoSize = 256;
    const float PhotoYaw = 185;

    /// <summary>By the kind of a money gift. Each purse has its own, with its suffix.</summary>
    internal static readonly string[] Money = ["MoneyHeap", "MoneySack", "MoneyCase"];

    internal static void Define()
    {
        // The discs shrink as they rise, from radius 0.8 to 0.64, so each lower one shows as a
        // rim. The star ends at 0.042, just above the top disc at 0.036.
        Models.Add(Ring, static shape => shape
            .Paint("#C98A12").Cylinder(default, 0.8f, 0.022f, 0.008f)
            .Paint(Palette.White).Cylinder(default, 0.74f, 0.03f, 0.006f)
            .Paint(Palette.Yellow).Cylinder(default, 0.64f, 0.036f, 0.005f)
            .Paint("#FFF0A8").Prism(new(0, 0.03f, 0), 0.012f, 0.004f, Outline.Star(5, 0.52f, 0.26f)), detail: 2);
        Models.Add(Backpack, static shape => BoostProps.DrawBackpack(shape, Palette.Teal));
        foreach (MoneyLook look in MoneyLook.All)
        {
            // Names and drawing methods are paired by position, so both lists must keep the same
            // order. Zip stops at the shorter one: a name without a method would be left out
            // silently.
            foreach ((string model, Action<Shape, Color> draw) in Money.Zip<string, Action<Shape, Color>>([Heap, Sack, Case]))
            {
                // Both loop variables are new in each pass, so a drawing that runs later still has
                // its own form and colour.
                Models.Add(model + look.Suffix, shape => draw(shape, look.Color));
                AddPhoto(model + look.Suffix);
            }
        }

        Array.ForEach([.. BoostProps.LentRides, Backpack, BoostProps.Scooter], AddPhoto);
        Pictures.Add("BoostDisc", static () => new Picture(96, 96, static pen => pen.Circle(48, 48, 44).Shadow(2, 3, Inks.Shadow).Fill(Color.White)));
    }

    internal static Picture? PictureOf(string model) => Pictures.Get(model);

    /// <summary>The model of a money gift, in the notes of the stage that the player is in.</summary>
    internal static string MoneyHere(int kind) => Money[kind] + MoneyLook.Of(MoneySprites.IndexHere(isForceMainMoney: false)).Suffix;

    /// <summary>
    /// The picture is made from the model of the same name by a callback, so the registration
    /// itself takes no photo.
    /// </summary>
    static void AddPhoto(string model) => Pictures.Add(model, () => Picture.OfModel(Models.Folder + model, PhotoSize, PhotoYaw).Cropped());

    /// <summary>
    /// A pile of three, two and one. Each layer rises by 0.13, the height of a bundle, and is
    /// turned a little against the others.
    /// </summary>
    static void Heap(Shape shape, Color notes) => shape
        .Row(3, new(0.31f, 0, 0), Bundle(notes))
        .At(new(0, 0.13f, 0), 12, layer => layer.Row(2, new(0.31f, 0, 0), Bundle(notes)))
        .At(new(0, 0.26f, 0), -18, Bundle(notes));

    static void Sack(Shape shape, Color notes) => shape
        .Paint(Palette.Wood, Palette.LightWood, 0, 0.5f)
        .Lathe(default, 0.08f, (0.26f, 0), (0.38f, 0.16f), (0.34f, 0.42f), (0.14f, 0.6f), (0.25f, 0.76f), (0, 0.7f))
        .Paint(Palette.Red).Ring(new(0, 0.6f, 0), 0.16f, 0.04f)
        .Paint(Palette.Gold).Around(2, static side => side.Ball(new(0, 0.29f, 0.345f), new Vector3(0.3f, 0.3f, 0.08f)))
        .At(new(0, 0.74f, 0), 30, top => top.Scale(new Vector3(0.8f), Bundle(notes)));

    /// <summary>
    /// The notes start at 0.15 inside a body 0.2 high and reach 0.28, so they look out over the
    /// edge.
    /// </summary>
    static void Case(Shape shape, Color notes) => shape
        .Paint(Palette.DarkWood).Box(default, new(0.8f, 0.2f, 0.62f), 0.05f).Box(new(0, 0.16f, -0.31f), new(0.8f, 0.56f, 0.1f), 0.04f)
        .Paint(Palette.Red).Box(new(0, 0.24f, -0.27f), new(0.68f, 0.42f, 0.04f), 0.015f)
        .Paint(Palette.Gold).Box(new(0, 0.08f, 0.31f), new(0.16f, 0.11f, 0.05f), 0.02f)
        .At(new(0, 0.15f, 0.02f), inside => inside.Row(2, new(0.33f, 0, 0), Bundle(notes)));

    /// <summary>
    /// Returns a drawing method instead of drawing, so that Row, At and Scale can repeat it. The
    /// band is larger than the notes by 0.005 at each side and ends 0.006 above them, or it would
    /// vanish inside.
    /// </summary>
    static Action<Shape> Bundle(Color notes) => shape => shape
        .Paint(notes.Shade(0.82f), notes, 0, 0.1f).Box(default, new(0.29f, 0.13f, 0.5f), 0.02f)
        .Paint(Color.Mix(notes, Color.White, 0.75f)).Box(new(0, 0.002f, 0), new(0.3f, 0.134f, 0.13f), 0.015f);
}
