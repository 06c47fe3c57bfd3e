namespace Hearth;

/// <summary>The shape that a stored text is in, from the worst to the best.</summary>
enum Health
{
    Missing,
    Unreadable,

    /// <summary>Single values can't be read.</summary>
    Incomplete,

    /// <summary>Single values were out of their range.</summary>
    Mended,
    Sound,
}
