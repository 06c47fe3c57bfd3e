using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Hearth;

/// <summary>
/// Text on a canvas. It may hold tags: <c>&lt;color=#FF7A59&gt;</c>, <c>&lt;size=16&gt;</c> or <c>&lt;size=70%&gt;</c>,
/// <c>&lt;b&gt;</c>, <c>&lt;link=name&gt;</c>, each closed as in <c>&lt;/color&gt;</c>, and <c>&lt;sprite=IconJewel&gt;</c>.
/// </summary>
public sealed partial class Label : Graphic, ISized
{
    /// <summary>Without one of its own it follows <see cref="Typeface.Default"/>.</summary>
    [AllowNull]
    public Typeface Font { get => field ?? Typeface.Default; set; }

    /// <summary>The height of the letters, in canvas units.</summary>
    public float Size { get; set; } = 28;

    public Anchor Align { get; set; } = Anchor.Center;

    public bool IsBold { get; set; } = true;

    /// <summary>Whether lines break at the edge of the rectangle.</summary>
    public bool Wraps { get; set; }

    /// <summary>Makes the text smaller, down to half, until it fits its rectangle.</summary>
    public bool Shrinks { get; set; }

    public float LineSpacing { get; set; } = 1.25f;

    public Color OutlineColor { get; set; } = Color.Clear;

    public float OutlineWidth { get; set; }

    /// <summary>Where the pictures lie that the text names without a path.</summary>
    public string SpriteFolder { get; set; } = "Picture/";

    /// <summary>The room that the text takes, in canvas units.</summary>
    public Vector2 PreferredSize => Layout.Size;

    /// <summary>The text as it is read, without its tags.</summary>
    public string PlainText
    {
        get
        {
            var plain = new StringBuilder();
            foreach (TextGlyph glyph in Layout.Glyphs)
            {
                if (glyph.Sprite == null)
                    plain.Append(glyph.Letter);
            }

            return plain.ToString();
        }
    }

    /// <summary>The top left corner of the text in the label's own rectangle.</summary>
    public Vector2 TextCorner
    {
        get
        {
            Rect area = Rect.LocalRect;
            Vector2 room = (area.Size - Layout.Size) * Align.Share();
            return new Vector2(area.X + room.X, area.Max.Y - room.Y);
        }
    }

    public override Rect DrawnArea
    {
        get
        {
            Vector2 corner = TextCorner, size = Layout.Size;
            return new Rect(corner.X, corner.Y - size.Y, size.X, size.Y).Grow(OutlineWidth + (Size / 4));
        }
    }

    /// <summary>The link under a place of the screen, or null.</summary>
    public string? LinkAt(Vector2 place)
    {
        Vector3 local = Object.ToLocal(Screen.ToCanvas(place));
        Vector2 corner = TextCorner;
        return Layout.LinkAt(new Vector2(local.X - corner.X, corner.Y - local.Y));
    }
}
