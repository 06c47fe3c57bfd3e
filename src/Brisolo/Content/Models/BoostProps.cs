/*
 * Registers the models of backpacks and rides and hangs them, hidden, on a player. Define stores a
 * drawing under each name, and AddTo later asks for the same names, so both go through the shared
 * constants and arrays. Rides that exist in several kinds sit in one holder, where AddChoice keeps
 * them in the order of their names. The drawing methods face +z and stand on y = 0, except for the
 * backpack, which Define lifts and turns.
 */
namespace Brisolo.Content;

/// <summary>What boosts put on people's backs and under their feet. All of it is drawn where a person at the origin has it.</summary>
static class BoostProps
{
    internal const string Backpack = "Backpack";
    /// <summary>
    /// The key under which the model is stored is "Segway", whatever the constant is called.
    /// </summary>
    internal const string Scooter = "Segway";

    const string GoldenBackpack = "GoldenBackpack";
    const float Fine = 1.3f;

    /// <summary>By the kind of a speed boost.</summary>
    internal static readonly string[] LentRides = ["Skateboard", "RideDuck"];

    /// <summary>What workers carry, by the level of their boost.</summary>
    internal static readonly string[] Backpacks = [Backpack, "PurpleBackpack", GoldenBackpack];

    internal static void Define()
    {
        // Zip pairs names with colours by position and stops at the shorter list, so a fourth
        // backpack without a fourth colour would silently go unregistered. The half turn points
        // the pocket, drawn towards +z, away from the wearer's back. The loop variables are new in
        // each round, so every drawing keeps its own colour.
        foreach ((string model, Color color) in Backpacks.Zip([Palette.Teal, Palette.Purple, Palette.Gold]))
            Models.Add(model, shape => shape.At(new(0, 0.42f, -0.38f), 180, back => DrawBackpack(back, color)), Fine);
        // The positions in LentRides tie a name to its drawing here; reordering the array alone
        // would swap the two models.
        Models.Add(LentRides[0], Skateboard, Fine, tipsOver: true);
        Models.Add(LentRides[1], Duck, Fine, tipsOver: true);
        Models.Add(Scooter, Segway, Fine, tipsOver: true);
    }

    /// <summary>Rides stay on the floor; backpacks are lifted with him.</summary>
    internal static void AddTo(Player player)
    {
        // Needs a player whose ModelTransform is already set. The boost and the purchase have
        // separate objects, so one can be shown without touching the other.
        player.capacityBoostObject = Models.AddTo(player.ModelTransform!, Backpack, isShown: false);
        player.capacityPurchaseObject = Models.AddTo(player.ModelTransform!, GoldenBackpack, isShown: false);
        player.moveSpeedPurchaseObject = Models.AddTo(player.Object, Scooter, isShown: false);
        // Hidden at two levels: the holder starts inactive, and the rides inside it are not shown
        // either.
        player.moveSpeedBoostObjectClass = AddChoice(new SceneObject("LentRide", player.Object, active: false), LentRides);
    }

    /// <summary>
    /// Adds one hidden model per name under the holder and keeps the order, so an index into the
    /// names also fits BoostObject. An empty array gives an empty list.
    /// </summary>
    internal static BoostObjectItem AddChoice(SceneObject holder, string[] models) =>
        holder.Add<BoostObjectItem>(choice => choice.BoostObject = [.. models.Select(model => Models.AddTo(holder, model, isShown: false))]);

    /// <summary>A courier's box with a lid, a pocket and a burger on its front.</summary>
    internal static void DrawBackpack(Shape shape, Color color) => shape
        .Paint(color.Shade(0.85f), color, 0, 0.4f).Box(default, new(0.58f, 0.56f, 0.38f), 0.07f)
        .Paint(Palette.White).Box(new(0, 0.5f, 0), new(0.62f, 0.13f, 0.42f), 0.05f)
        .Paint(Palette.Coral).Tube(0.03f, 0.06f, new(-0.12f, 0.62f, 0), new(-0.12f, 0.72f, 0), new(0.12f, 0.72f, 0), new(0.12f, 0.62f, 0))
        .Mirrored(static side => side.Box(new(0.3f, 0.08f, 0), new(0.09f, 0.26f, 0.24f), 0.035f))
        .Paint(Palette.White).Box(new(0, 0.08f, 0.19f), new(0.42f, 0.34f, 0.06f), 0.03f)
        .Paint(Palette.Orange).Ball(new(0, 0.29f, 0.22f), new Vector3(0.27f, 0.15f, 0.06f)).Ball(new(0, 0.17f, 0.22f), new Vector3(0.26f, 0.08f, 0.06f))
        .Paint(Palette.Patty).Ball(new(0, 0.22f, 0.235f), new Vector3(0.3f, 0.06f, 0.06f));

    /// <summary>
    /// The raised tip is drawn once at the front, bent by 24 degrees, and Around repeats it at the
    /// back. The hubs lie at half the deck's width, 0.24, and Wheel builds outwards from there, so
    /// the wheels stay clear of the board.
    /// </summary>
    static void Skateboard(Shape shape) => shape
        .Paint(Palette.Blue).Prism(new(0, 0.11f, 0), 0.045f, 0.02f, Outline.Rounded(0.48f, 0.96f, 0.08f))
        .Around(2, static end => end.At(new(0, 0.11f, 0.42f), static tip => tip.Turn(new(-24, 0, 0), static bent =>
            bent.Prism(new(0, 0, 0.06f), 0.045f, 0.02f, Outline.Rounded(0.48f, 0.42f, 0.2f)))))
        .Paint(Palette.White).Prism(new(0, 0.15f, 0), 0.012f, 0.004f, Outline.Star(5, 0.2f, 0.09f))
        .Paint(Palette.Coral).Row(2, new(0, 0, 0.66f), static axle => axle.Mirrored(static side => Wheel(side, new(0.24f, 0.1f, 0), 0.1f, 0.13f)));

    /// <summary>
    /// Eyes and bill are placed by hand on a head of radius 0.24 centred at (0, 0.86, 0.54), and
    /// have to move with it. The hubs are as high as the wheels' radius, 0.13, which puts them on
    /// the floor.
    /// </summary>
    static void Duck(Shape shape) => shape
        .Paint(Palette.Gold, "#FFE45C", 0.1f, 0.6f).Ball(new(0, 0.38f, -0.04f), new Vector3(0.72f, 0.52f, 1.05f))
        .Capsule(new(0, 0.42f, -0.42f), new(0, 0.7f, -0.66f), 0.17f, 0.05f)
        .Capsule(new(0, 0.45f, 0.34f), new(0, 0.75f, 0.48f), 0.15f).Ball(new(0, 0.86f, 0.54f), 0.24f)
        .Paint(Palette.Gold).Mirrored(static side => side.Ball(new(0.33f, 0.42f, -0.16f), new Vector3(0.14f, 0.26f, 0.5f)))
        .Paint(Palette.Orange).Ball(new(0, 0.8f, 0.79f), new Vector3(0.26f, 0.1f, 0.26f))
        .Paint(Palette.Iron).Mirrored(static side => side.Ball(new(0.13f, 0.94f, 0.715f), 0.035f))
        .Paint(Palette.Sky).Box(new(0, 0.08f, 0), new(0.58f, 0.12f, 0.9f), 0.05f)
        .Paint(Palette.Red).Row(2, new(0, 0, 0.56f), static axle => axle.Mirrored(static side => Wheel(side, new(0.28f, 0.13f, 0), 0.13f, 0.1f)));

    /// <summary>
    /// The gold discs run from x = 0.31 to 0.5 and the tyres from 0.33 to 0.48, so the gold shows
    /// by 0.02 on either face. The steering post keeps the coral of the mudguards, since no paint
    /// comes between them.
    /// </summary>
    static void Segway(Shape shape) => shape
        .Paint(Palette.Navy).Box(new(0, 0.09f, 0.02f), new(0.66f, 0.11f, 0.56f), 0.05f)
        .Paint(Palette.Iron).Mirrored(static side => Wheel(side, new(0.33f, 0.26f, 0), 0.26f, 0.15f))
        .Paint(Palette.Gold).Mirrored(static side => Wheel(side, new(0.31f, 0.26f, 0), 0.14f, 0.19f))
        .Paint(Palette.Coral).Mirrored(static side => side.Ball(new(0.4f, 0.46f, 0), new Vector3(0.22f, 0.2f, 0.52f)))
        .Capsule(new(0, 0.18f, 0.3f), new(0, 0.9f, 0.34f), 0.065f, 0.045f)
        .Paint(Palette.Iron).Capsule(new(-0.26f, 0.92f, 0.32f), new(0.26f, 0.92f, 0.32f), 0.04f)
        .Paint(Palette.Yellow).Ball(new(0, 0.78f, 0.4f), 0.075f);

    /// <summary>From its inner hub outwards along x.</summary>
    static void Wheel(Shape shape, Vector3 hub, float radius, float width) =>
        shape.At(hub, wheel => wheel.Turn(new(0, 0, -90), lying => lying.Cylinder(default, radius, width, radius / 4)));
}
