using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>The letters of a label: how they come in, and how they are set in lines once something about them changed.</summary>
public sealed partial class Label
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

    /// <summary>How many letters the text has, those of its tags included.</summary>
    public int Length => length;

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

    /// <summary>A text that is put together in the call never becomes a string.</summary>
    public void Write(ref DefaultInterpolatedStringHandler parts)
    {
        Write(parts.Text);
        parts.Clear();
    }

    /// <summary>The letters in their places, from <see cref="TextCorner"/>.</summary>
    public TextLayout Layout
    {
        get
        {
            var wanted = new LayoutKey(version, TextMetrics.Version, Font, Size, IsBold, LineSpacing, Align, Wraps || Shrinks ? Rect.Size : default);
            if (wanted != laidOut)
                SetLines(wanted);
            laidOut = wanted;
            return layout;
        }
    }

    void SetLines(LayoutKey key)
    {
        const float SmallerByStep = 0.94f;
        float smallest = Size / 2;
        for (float size = Size; ; size *= SmallerByStep)
        {
            layout.Set(letters.AsSpan(0, length), Font, size, IsBold, LineSpacing, Wraps ? key.Room.X : 0, Align.Share().X);
            bool fits = layout.Size.X <= key.Room.X + 0.5f && layout.Size.Y <= MathF.Max(key.Room.Y, size * LineSpacing) + 0.5f;
            if (!Shrinks || fits || size <= smallest)
                return;
        }
    }

    readonly record struct LayoutKey(
        int Version, int Metrics, Typeface Font, float Size, bool IsBold, float LineSpacing, Anchor Align, Vector2 Room);
}
