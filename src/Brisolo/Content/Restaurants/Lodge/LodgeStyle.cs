/*
 * Gives the lodge its own furniture by overriding the drawing methods and colours of HouseStyle;
 * Lodge.Theme holds one instance as its Style. The methods keep no state and draw straight onto
 * the Shape they are given, with isFine choosing the richer look of a table or chair. Flat layers
 * are told apart by thousandths of a metre, so their heights have to be changed together.
 */
using static Brisolo.Content.Tables;

namespace Brisolo.Content;

/// <summary>Whatever an axe can make: slices of a trunk, board chairs with a heart, and counters of logs.</summary>
sealed class LodgeStyle : HouseStyle
{
    static readonly Color Bark = "#7B4E30";

    public override (Color Frame, Color Cloth) Upholstery => (Palette.Wood, Lodge.Berry);

    protected override Color Worktop => "#F3DDBA";

    protected override (Color Ground, Color Pattern) Rug => (Lodge.Spruce, Palette.Cream);

    public override void Table(Shape shape, bool isFine)
    {
        // The slab ends at Height - 0.02, which leaves room for the rings and stars to finish at
        // or below Height.
        shape.Paint(Bark).Lathe(default, 0.02f, (0.42f, 0), (0.26f, 0.2f), (0.24f, Height - 0.1f)).Cylinder(new(0, Height - 0.17f, 0), 0.67f, 0.15f, 0.04f);
        // Radii shrink from 0.6 to 0.16 while the tops rise by 0.002 a ring, from Height - 0.016
        // to Height - 0.008. Without that rise the discs would share one plane and the inner ones
        // could flicker or vanish.
        for (int ring = 0; ring < 5; ring++)
            shape.Paint(ring % 2 == 0 ? "#F3D6A4" : "#E0B57C")
                .Prism(new(0, Height - 0.03f, 0), 0.014f + (0.002f * ring), 0, Outline.Circle(0.6f - (0.11f * ring)));
        // The red star ends at Height - 0.003, above the highest ring, and the white one on it
        // exactly at Height.
        if (isFine)
            shape.Paint(Lodge.Berry).Prism(new(0, Height - 0.01f, 0), 0.007f, 0, Outline.Star(8, 0.46f, 0.3f))
                .Paint(Palette.White).Prism(new(0, Height - 0.01f, 0), 0.01f, 0, Outline.Star(6, 0.25f, 0.08f));
    }

    /// <summary>
    /// The heart is 0.09 thick and starts 0.01 behind the board of 0.07, so it shows on both faces
    /// of the back.
    /// </summary>
    public override void Chair(Shape shape, bool isFine) => shape
        .Paint(Bark).Cone(default, 0.25f, 0.22f, SeatHeight - 0.05f, 0)
        .Paint(isFine ? Palette.White : Palette.LightWood).Cylinder(new(0, SeatHeight - 0.07f, 0), 0.26f, 0.1f, 0.045f)
        .Upright(new(0, SeatHeight - 0.1f, -0.27f), back => back
            .Paint(isFine ? Lodge.Berry : Palette.Wood).Prism(default, 0.07f, 0.02f, Trimmings.Arch(0.44f, 0.62f))
            .Paint(isFine ? Palette.White : Lodge.Berry).Prism(new(0, -0.01f, 0.38f), 0.09f, 0, Outline.Heart(0.22f)));

    protected override void Panel(Shape shape, float width, float height)
    {
        const int Logs = 4;
        // The logs share the height out, so four of them fill a panel of any size. They are 0.06
        // wider than the panel and jut out 0.03 at both ends.
        float thick = height / Logs;
        for (int i = 0; i < Logs; i++)
            shape.Paint(i % 2 == 0 ? Palette.DarkWood : "#B8793F").Box(new(0, i * thick, -0.02f), new(width + 0.06f, thick, 0.16f), 0.07f);
        Divide(shape, width, 0.9f, (part, _, _) => Badge(part, Lodge.Berry, 0.55f * height, 0.09f, Outline.Heart(0.3f)));
    }

    /// <summary>A gable of beams under snow, with a wreath in it.</summary>
    public override void Gateway(Shape shape) => shape
        .Mirrored(side => side
            .Paint(Palette.DarkWood).Cylinder(new(Post, 0, 0), 0.17f, 2.6f)
            .Paint(Lodge.Berry).Row(2, new(0, 0.25f, 0), band => band.Ring(new(Post, 1.2f, 0), 0.17f, 0.04f))
            .At(new(0, 3.5f, 0), ridge => ridge.Turn(new(0, 0, -28), slope => slope
                .Paint(Lodge.Berry).Box(new(1.12f, -0.1f, 0), new(2.3f, 0.16f, 0.5f))
                .Paint(SnowThings.Snow).Box(new(1.1f, 0.05f, 0), new(2.36f, 0.18f, 0.62f), 0.08f)
                .Glow(NightThings.Candle).Row(6, new(0.36f, 0, 0), bulbs => bulbs
                    .Row(2, new(0, 0, 0.54f), bulb => bulb.Bead(new(1.15f, -0.1f, 0), new(0.11f)))))))
        .Paint(Palette.DarkWood).Box(new(0, 2.45f, 0), new(2 * Post, 0.16f, 0.16f))
        .Upright(new(0, 2.9f, 0), wreath => wreath
            .Paint(Lodge.Spruce).Ring(default, 0.27f, 0.11f).Paint(Palette.Red).Around(7, berry => berry.Bead(new(0, 0, 0.27f), new(0.1f, 0.28f, 0.1f))));
}
