using System.Text;

namespace Hearth;

/// <summary>How much room letters take. With a window the real fonts say so; without one an estimate does.</summary>
public class TextMetrics
{
    /// <summary>How far letters reach above the foot line, in letter heights.</summary>
    public const float Ascent = 0.88f;

    public static TextMetrics Current
    {
        get;
        set
        {
            field = value;
            Version++;
        }
    }

    = new();

    /// <summary>Changes with the fonts: texts laid out before must be laid out again.</summary>
    public static int Version { get; private set; }

    /// <summary>Whether a font can draw the letter.</summary>
    public virtual bool Has(Typeface font, Rune letter, bool isBold) => true;

    /// <summary>The room from one letter to the next, in letter heights.</summary>
    public virtual float Advance(Typeface font, Rune letter, bool isBold) => letter.Value switch
    {
        ' ' => 0.28f,
        '.' or ',' or ':' or '!' or '\'' or '|' or 'i' or 'l' => 0.3f,
        < 0x2000 => 0.6f,
        _ => 1,
    };
}
