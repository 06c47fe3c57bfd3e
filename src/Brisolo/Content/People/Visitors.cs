/*
 * Holds the fixed looks of three visitors and draws the special things worn on head, back and
 * hips. Looks and drawings meet by name alone: Define registers each drawing under slot plus name,
 * and PersonLook.Dress asks for the same key. The drawing methods run later, when a PersonPart's
 * mesh is first wanted, once for the small mesh and once for the close-up.
 */
using static Brisolo.Content.PersonRig;

namespace Brisolo.Content;

/// <summary>The people whom players get to know by name, and what they, the VIPs and the guests of the island wear that nobody else does.</summary>
public static class Visitors
{
    /// <summary>
    /// Whatever a look leaves out keeps the default of PersonLook: his trousers are Navy, and he
    /// has no apron.
    /// </summary>
    public static readonly PersonLook Rider = new()
    {
        Body = "HoodieTrousers",
        Hair = "Crew",
        Hat = "Helmet",
        Back = "Box",
        Skin = "#F2B98A",
        Top = Palette.Yellow,
        Trim = Palette.White,
        HatColor = Palette.Red,
        Shoes = Palette.Red,
    };

    public static readonly PersonLook Streamer = new()
    {
        Body = "HoodieSkirt",
        Hair = "TwinBuns",
        Hat = "Headphones",
        Back = "RingLight",
        Skin = "#FFDDBD",
        HairColor = "#FF8FC0",
        Top = Palette.Purple,
        Bottom = Palette.White,
        HatColor = Palette.Teal,
        Shoes = Palette.Pink,
    };

    public static readonly PersonLook EstateAgent = new()
    {
        Body = "SuitTrousers",
        Hair = "Quiff",
        Face = "Glasses",
        HairColor = "#2E2426",
        Top = Palette.Royal,
        Trim = Palette.Red,
        Shoes = "#5B4A45",
    };

    internal static void Define()
    {
        // The key must be the slot followed by the name in the look: Hat = "Helmet" finds
        // "HatHelmet". A misspelt key throws nothing here; the lookup gives null. A fineness of
        // 1.4 lifts the small mesh's detail from 0.6 to 0.84 and leaves the close-up at 1.25.
        PersonPart.Add("HatHelmet", Helmet, fineness: 1.4f);
        PersonPart.Add("BackBox", Box);
        PersonPart.Add("BackRingLight", RingLight, fineness: 1.4f);
        PersonPart.Add("BackCape", Cape, fineness: 1.4f);
        PersonPart.Add("BackSwimRing", SwimRing);
    }

    /// <summary>
    /// The white stripe is a second dome squeezed to a quarter of its width. Its radius of 0.372
    /// against the shell's 0.36 keeps it just outside, where it can be seen.
    /// </summary>
    static void Helmet(Shape hat) => hat.Bone(Head).At(new Vector3(0, 1.2f, -0.03f), place => place.Turn(new Vector3(-14, 0, 0), shell => shell
        .Dye(PersonDye.Hat).Dome(default, 0.36f, 0.33f).Mirrored(ear => ear.Ball(new Vector3(0.3f, -0.06f, -0.02f), new Vector3(0.12f, 0.28f, 0.3f)))
        .Paint(Palette.White).Scale(new Vector3(0.25f, 1, 1), stripe => stripe.Dome(default, 0.372f, 0.345f))
        .Paint(Palette.Glass).Mirrored(lens => lens.Ball(new Vector3(0.1f, 0.1f, 0.32f), new Vector3(0.18f, 0.13f, 0.08f)))));

    /// <summary>
    /// The yellow badges sit on the faces of the box: 0.23 is half its depth of 0.46, and 0.3 half
    /// its width of 0.6. Resize the box and they must move too.
    /// </summary>
    static void Box(Shape back) => back.Bone(Torso).At(new Vector3(0, 0.42f, -0.44f), box => box
        .Paint(Palette.Red).Box(default, new Vector3(0.6f, 0.52f, 0.46f), 0.05f)
        .Paint(Palette.White).Box(new Vector3(0, 0.48f, 0), new Vector3(0.64f, 0.1f, 0.5f), 0.04f)
        .Paint(Palette.Yellow).Ball(new Vector3(0, 0.25f, -0.23f), new Vector3(0.3f, 0.3f, 0.04f))
        .Mirrored(side => side.Ball(new Vector3(0.3f, 0.25f, 0), new Vector3(0.04f, 0.26f, 0.26f))));

    /// <summary>Her studio hangs before her face, on an arm from her rucksack.</summary>
    static void RingLight(Shape back) => back.Bone(Torso)
        .Paint(Palette.Pink).Box(new Vector3(0, 0.45f, -0.24f), new Vector3(0.32f, 0.34f, 0.18f), 0.07f)
        .Paint(Palette.Iron).Tube(0.018f, 0.2f, new Vector3(0.12f, 0.7f, -0.26f), new Vector3(0.55f, 0.8f, -0.2f), new Vector3(0.6f, 1.3f, 0.3f))
        .At(new Vector3(0.6f, 1.5f, 0.3f), 50, lamp => lamp
            .Paint("#FFF8D8").Turn(new Vector3(90, 0, 0), ring => ring.Ring(default, 0.21f, 0.045f))
            .Paint(Palette.Navy).Box(new Vector3(0, -0.2f, 0), new Vector3(0.13f, 0.3f, 0.03f), 0.012f));

    /// <summary>
    /// The cloth is flattened to 0.62 from front to back, and its gold hem is slightly wider, 0.395
    /// against 0.38, so that it shows. The white collar is drawn after At has closed, so it is
    /// neither shifted nor flattened and lies round the neck.
    /// </summary>
    static void Cape(Shape back) => back.Bone(Torso).At(new Vector3(0, 0, -0.13f), cape => cape.Scale(new Vector3(1, 1, 0.62f), cloth => cloth
            .Paint("#D42F4B").Cone(new Vector3(0, 0.14f, -0.06f), 0.38f, 0.19f, 0.68f, 0.03f)
            .Paint(Palette.Gold).Cone(new Vector3(0, 0.12f, -0.06f), 0.395f, 0.375f, 0.07f, 0.02f)))
        .Paint(Palette.White).Ring(new Vector3(0, 0.84f, -0.02f), 0.19f, 0.065f);

    /// <summary>
    /// Hangs on the hips, so it stays put when the torso leans. Its colour is the look's HatColor,
    /// shared with any hat. The bands, 0.185 thick, stand out slightly from a tube of 0.17.
    /// </summary>
    static void SwimRing(Shape back) => back.Bone(Hips).Dye(PersonDye.Hat).Ring(new Vector3(0, 0.42f, 0), 0.27f, 0.085f)
        .Paint(Palette.White).Around(4, band => band.Ball(new Vector3(0, 0.42f, 0.27f), new Vector3(0.16f, 0.185f, 0.185f)));
}
