namespace Brisolo;

/// <summary>A colour means the same in every window.</summary>
public enum ButtonColor
{
    /// <summary>Costs nothing, or money.</summary>
    Green,

    /// <summary>Costs jewels, whether or not the player has enough: a press tells him what is missing.</summary>
    Yellow,

    /// <summary>Shows a video.</summary>
    Blue,

    /// <summary>Costs tokens.</summary>
    Pink,

    /// <summary>Can't be had.</summary>
    Gray,

    /// <summary>Closes, or throws something away.</summary>
    Red,

    /// <summary>The one that is chosen among several.</summary>
    Purple,

    /// <summary>Only leads somewhere: it gives and takes nothing.</summary>
    White,
}
