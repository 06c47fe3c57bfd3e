namespace Hearth;

/// <summary>The shape that a stored text is in, from the worst to the best.</summary>
enum Health
{
    /// <summary>The disk does not hand it out now: a fault, or no right to read. It may well be sound.</summary>
    Inaccessible,
    Missing,

    /// <summary>The text makes no sense.</summary>
    Unreadable,

    /// <summary>Single values can't be read.</summary>
    Incomplete,

    /// <summary>Single values were out of their range.</summary>
    Mended,
    Sound,
}
