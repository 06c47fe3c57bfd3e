using System.Numerics;

namespace Hearth;

static class TextPlace
{
    /// <summary>How much of the free room lies left of the content, and how much above it.</summary>
    internal static Vector2 Share(TextAlign align) => new((int)align % 3 / 2f, (int)align / 3 / 2f);
}
