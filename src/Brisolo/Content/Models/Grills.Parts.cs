/*
 * Supplies the oven front, hot plate, sauces and fan that the grill looks chain after their stand.
 * Each part takes the shape and returns it, so the calls can follow one another. Plate and Fan
 * switch to a bone for what moves and go back to bone 0 before they return; without that, the next
 * part of the look would move along.
 */
using static Brisolo.Content.Cabinets;

namespace Brisolo.Content;

/// <summary>The parts that grills share. Those that move hang on the bones of <see cref="GrillLook"/>.</summary>
static partial class Grills
{
    static Color Hot => "#3A3F4C";

    /// <summary>
    /// The orange pane ends at z 0.615 and the dark door at 0.61, so the pane stays visible. The
    /// last box, at the back of the plate, keeps the steel of the door handle.
    /// </summary>
    static Shape Oven(this Shape shape, Color knobs) => shape
        .Paint(knobs).Row(3, new(0.24f, 0, 0), knob => knob.Upright(new(-0.35f, 0.68f, 0.6f), front => front.Cylinder(default, 0.055f, 0.07f, 0.015f)))
        .Paint(Hot).Box(new(-0.35f, 0.2f, 0.585f), new(0.8f, 0.36f, 0.05f), 0.03f)
        .Paint(Palette.Orange).Box(new(-0.35f, 0.27f, 0.59f), new(0.6f, 0.2f, 0.05f), 0.03f)
        .Paint(Palette.Steel).Box(new(-0.35f, 0.56f, 0.62f), new(0.7f, 0.045f, 0.07f), 0.02f)
        .Box(new(PlateX, Top - 0.02f, -0.56f), new(1.1f, 0.2f, 0.06f), 0.02f);

    /// <summary>The hot plate with two rows of patties, which hop in turns, and the turner between them.</summary>
    static Shape Plate(this Shape shape, Color handle)
    {
        shape.Paint(Hot).Box(new(PlateX, Top - 0.02f, 0), new(1.1f, 0.05f, 1), 0.02f).Paint(Palette.Patty);
        for (int row = 0; row < 2; row++)
        {
            // Each row has its own bone, so the rows can move apart from each other. They lie at x
            // -0.65 and -0.15, and the turner's blade, 0.2 wide at -0.4, fits between the patties
            // with 0.015 to spare on each side.
            shape.Bone(GrillLook.FirstRow + row).At(new(-0.65f + (0.5f * row), Top + 0.03f, -0.02f), line => line
                .Row(3, new(0, 0, 0.31f), patty => patty.Cylinder(default, 0.135f, 0.055f, 0.015f)));
        }

        return shape.Bone(GrillLook.Turner)
            .Paint(Palette.Steel).Box(new(PlateX, Top + 0.1f, 0.28f), new(0.2f, 0.02f, 0.22f), 0)
            .Capsule(new(PlateX, Top + 0.12f, 0.36f), new(PlateX, Top + 0.25f, 0.6f), 0.018f)
            .Paint(handle).Capsule(new(PlateX, Top + 0.25f, 0.6f), new(PlateX, Top + 0.34f, 0.78f), 0.035f)
            .Bone(0);
    }

    static Shape Sauces(this Shape shape)
    {
        const float X = -0.97f;
        foreach ((float z, Color color) in new[] { (-0.45f, Palette.Red), (-0.28f, Palette.Yellow) })
        {
            shape.Paint(color).Cylinder(new(X, Top, z), 0.06f, 0.2f, 0.02f)
                .Paint(Palette.White).Cone(new(X, Top + 0.2f, z), 0.035f, 0.01f, 0.09f, 0);
        }

        return shape;
    }

    /// <summary>
    /// Only the blades hang on the fan's bone; the post is drawn after the return to bone 0. A
    /// blade's inner end lies 0.02 from the hub's axis and its outer end at 0.22.
    /// </summary>
    static Shape Fan(this Shape shape, Color color) => shape.Bone(GrillLook.Fan)
        .Paint(color).At(GrillLook.Hub, hub => hub.Around(4, blade => blade.Box(new(0.12f, 0, 0), new(0.2f, 0.02f, 0.09f), 0)))
        .Bone(0).Paint(Palette.Steel).Cylinder(GrillLook.Hub with { Y = Top }, 0.04f, 0.17f, 0);
}
