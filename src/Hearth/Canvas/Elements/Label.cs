using System.Numerics;

namespace Hearth;

/// <summary>Where text stands in its rectangle.</summary>
public enum TextAlign
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

/// <summary>
/// Text on a canvas. It may hold tags: <c>&lt;color=#FF7A59&gt;</c>, <c>&lt;size=16&gt;</c>, <c>&lt;b&gt;</c>,
/// <c>&lt;sprite=Picture/IconJewel&gt;</c> and <c>&lt;link=name&gt;</c>, each closed as in <c>&lt;/color&gt;</c>.
/// </summary>
public sealed class Label : Graphic, ISized
{
    public string Text
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            TextVersion++;
            CanvasLayout.NoteChange(Object);
        }
    } = "";

    /// <summary>The height of a line's letters, in canvas units.</summary>
    public float Size { get; set; } = 28;

    public TextAlign Align { get; set; } = TextAlign.Center;

    public bool IsBold { get; set; } = true;

    /// <summary>Whether lines break at the edge of the rectangle.</summary>
    public bool Wraps { get; set; }

    /// <summary>Makes the text smaller, down to half, until it fits its rectangle.</summary>
    public bool Shrinks { get; set; }

    public float LineSpacing { get; set; } = 1.25f;

    public Color OutlineColor { get; set; } = Color.Clear;

    public float OutlineWidth { get; set; }

    internal int TextVersion { get; private set; }

    /// <summary>The room that the text wants, in canvas units.</summary>
    public Vector2 PreferredSize => new(Text.Length * Size, Size * LineSpacing);
}
