using System.Numerics;
using System.Text;

namespace Hearth;

/// <summary>
/// Text on a canvas. It may hold tags: <c>&lt;color=#FF7A59&gt;</c>, <c>&lt;size=16&gt;</c> or <c>&lt;size=70%&gt;</c>,
/// <c>&lt;b&gt;</c>, <c>&lt;link=name&gt;</c>, each closed as in <c>&lt;/color&gt;</c>, and <c>&lt;sprite=IconJewel&gt;</c>.
/// </summary>
public sealed class Label : Graphic, ISized
{
    readonly TextLayout layout = new();

    // Counters and timers change all the time: their letters are kept as such, and become a string only for who asks.
    char[] letters = [];
    int length;
    int version;
    string? text = "";
    LayoutKey laidOut;

    public string Text
    {
        get => text ??= new string(letters, 0, length);
        set
        {
            Write(value);
            text = value;
        }
    }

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

    /// <summary>The letters in their places, from <see cref="TextCorner"/>.</summary>
    public TextLayout Layout
    {
        get
        {
            var wanted = new LayoutKey(version, TextMetrics.Version, Size, IsBold, LineSpacing, Align, Wraps || Shrinks ? Rect.Size : default);
            if (wanted != laidOut)
                SetLines(wanted);
            laidOut = wanted;
            return layout;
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

    /// <summary>Sets the text without keeping the string.</summary>
    public void Write(ReadOnlySpan<char> characters)
    {
        if (characters.SequenceEqual(letters.AsSpan(0, length)))
            return;
        if (letters.Length < characters.Length)
            letters = new char[Math.Max(16, characters.Length)];
        characters.CopyTo(letters);
        length = characters.Length;
        text = null;
        version++;
        CanvasLayout.NoteChange(Object);
    }

    /// <summary>The link under a place of the screen, or null.</summary>
    public string? LinkAt(Vector2 place)
    {
        Vector3 local = Object.ToLocal(Screen.ToCanvas(place));
        Vector2 corner = TextCorner;
        return Layout.LinkAt(new Vector2(local.X - corner.X, corner.Y - local.Y));
    }

    void SetLines(LayoutKey key)
    {
        const float SmallerByStep = 0.94f;
        float smallest = Size / 2;
        for (float size = Size; ; size *= SmallerByStep)
        {
            layout.Set(letters.AsSpan(0, length), size, IsBold, LineSpacing, Wraps ? key.Room.X : 0, Align.Share().X);
            bool fits = layout.Size.X <= key.Room.X + 0.5f && layout.Size.Y <= MathF.Max(key.Room.Y, size * LineSpacing) + 0.5f;
            if (!Shrinks || fits || size <= smallest)
                return;
        }
    }

    readonly record struct LayoutKey(
        int Version, int Metrics, float Size, bool IsBold, float LineSpacing, Anchor Align, Vector2 Room);
}
