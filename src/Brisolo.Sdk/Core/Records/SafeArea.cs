namespace Zt;

/// <summary>The edges of the part of the screen that nothing cuts into, in pixels from the top left.</summary>
public sealed class SafeArea : JsonRecord
{
    public int left;
    public int top;
    public int right;
    public int bottom;
}
