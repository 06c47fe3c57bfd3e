namespace Brisolo.Content;

/// <summary>Which way a front looks, as seen on the screen. Screen up is (+x, +z).</summary>
public static class Looking
{
    /// <summary>Along +z.</summary>
    public const float UpLeft = 0;

    /// <summary>Along +x.</summary>
    public const float UpRight = 90;

    /// <summary>Along −z.</summary>
    public const float DownRight = 180;

    /// <summary>Along −x.</summary>
    public const float DownLeft = 270;
}
