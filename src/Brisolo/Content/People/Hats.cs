/*
 * Registers hats as person parts, drawn in code on the head bone. Define first runs the staff,
 * kitchen and disguise groups, then draws the plain cook's hat and those of guests and VIPs. A
 * drawing given to AddTilted has its origin moved to the brim and leaned back before Add gets it,
 * so its heights count from the brim. Paint fixes a colour, while Dye names one that the wearer's
 * look supplies, and either holds for the strokes after it.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>What people wear on their heads. Hats fit over flat hair.</summary>
public static partial class Hats
{
    /// <summary>
    /// Names stand without the "Hat" that Add puts in front. Each must be one that Define
    /// registers, so a rename has to be made in both places.
    /// </summary>
    public static readonly string[] OfGuests = ["Cap", "Beanie", "Straw", "Beret", "Bow", "Headphones"];
    public static readonly string[] OfVips = ["Top", "Crown"];

    const float HeadWidth = 0.325f;     // half of it, with hair
    const float Brim = 1.235f;          // how high a hat sits

    public static void Define()
    {
        DefineForStaff();
        DefineForKitchens();
        DefineDisguises();
        // Puff and Headband draw in the colour in hand, hence the white before the one and the dye
        // before the other.
        AddTilted("Cook", hat => hat.Paint(Palette.White).Puff(0, 1).Dye(PersonDye.Hat).Headband());
        AddTilted("Cap", cap =>
        {
            cap.Dye(PersonDye.Hat).Dome(default, HeadWidth, 0.24f).Ball(new Vector3(0, 0.24f, 0), 0.028f);
            Peak(cap);
            cap.Dye(PersonDye.Trim).Ball(new Vector3(0, 0.13f, 0.272f), new Vector3(0.11f, 0.09f, 0.05f));
        });
        AddTilted("Beanie", beanie =>
        {
            beanie.Dye(PersonDye.Hat).Dome(default, HeadWidth, 0.3f);
            beanie.Dye(PersonDye.Trim).Cylinder(new Vector3(0, -0.03f, 0), HeadWidth + 0.015f, 0.1f, 0.035f).Ball(new Vector3(0, 0.33f, 0), 0.075f);
        });
        AddTilted("Straw", straw =>
        {
            straw.Paint("#F3D28B").Cylinder(default, 0.5f, 0.028f, 0.014f).Lathe(default, 0.05f, (0, 0), (HeadWidth, 0), (0.27f, 0.22f), (0, 0.24f));
            // The band follows the crown's slope about 0.01 outside it: at height 0.025 the crown
            // has a radius of 0.319 and the band one of 0.329.
            straw.Dye(PersonDye.Trim).Cone(new Vector3(0, 0.025f, 0), HeadWidth + 0.004f, 0.31f, 0.065f, 0.01f);
        });
        // Beret, bow and headphones skip the tilt, so their heights count from the origin that
        // Brim uses: 1.375 is 0.14 above the brim.
        Add("Beret", hat => hat.Dye(PersonDye.Hat).At(new Vector3(0.05f, 1.375f, -0.02f), beret => beret
            .Turn(new Vector3(-8, 0, -14), flat => flat.Ball(default, new Vector3(0.7f, 0.26f, 0.68f)).Capsule(default, new Vector3(0, 0.16f, 0), 0.016f))));
        Add("Bow", hat => hat.Dye(PersonDye.Hat).At(new Vector3(0.14f, 1.4f, 0.06f), bow => bow
            .Turn(new Vector3(0, 0, -22), knot => knot.Ball(default, 0.045f).Mirrored(side => side
                .Turn(new Vector3(0, 0, 14), wing => wing.Ball(new Vector3(0.1f, 0, 0), new Vector3(0.17f, 0.14f, 0.08f)))))));
        Add("Headphones", hat => hat.Dye(PersonDye.Hat)
            .Tube(0.022f, 0.3f, new Vector3(-0.32f, 1.12f, 0), new Vector3(-0.32f, 1.445f, -0.02f),
                new Vector3(0.32f, 1.445f, -0.02f), new Vector3(0.32f, 1.12f, 0))
            .Mirrored(side => side.Along(new Vector3(0.27f, 1.11f, 0), new Vector3(1, 1.11f, 0), cup => cup.Cylinder(default, 0.105f, 0.09f, 0.03f))));
        AddTilted("Top", top =>
        {
            top.Dye(PersonDye.Hat).Cylinder(default, 0.42f, 0.03f, 0.015f).Cone(default, 0.29f, 0.31f, 0.36f, 0.03f);
            top.Dye(PersonDye.Trim).Cylinder(new Vector3(0, 0.02f, 0), 0.3f, 0.07f, 0.01f);
        });
        AddTilted("Crown", crown =>
        {
            crown.Paint(Palette.Gold).Cylinder(new Vector3(0, 0.06f, 0), 0.24f, 0.09f, 0.015f);
            crown.Around(6, point => point.Cone(new Vector3(0, 0.12f, 0.2f), 0.065f, 0.012f, 0.13f, 0.01f).Ball(new Vector3(0, 0.26f, 0.2f), 0.024f));
        });
    }

    /// <summary>
    /// AddForCook("Fish") arrives here as "CookFish" and is registered as "HatCookFish".
    /// </summary>
    static void Add(string name, Action<Shape> draw) => PersonPart.Add("Hat" + name, hat => draw(hat.Bone(Head)), fineness: 1.4f);

    /// <summary>Hats sit back a little, so that the face stays free.</summary>
    static void AddTilted(string name, Action<Shape> draw) =>
        Add(name, hat => hat.At(new Vector3(0, Brim, -0.035f), place => place.Turn(new Vector3(-10, 0, 0), draw)));
}
