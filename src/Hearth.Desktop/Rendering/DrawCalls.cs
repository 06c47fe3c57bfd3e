namespace Hearth.Desktop;

/// <summary>How often the graphics card was asked to draw something in this frame.</summary>
static class DrawCalls
{
    internal static int Count { get; set; }
}
