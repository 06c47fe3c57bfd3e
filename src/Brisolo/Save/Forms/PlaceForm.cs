/*
 * Turns a vector into text with two decimals and reads it back, where TryRead refuses anything but
 * three numbers in range.
 */
using System.Globalization;

namespace Brisolo.Save;

/// <summary>A position, or three angles, as a text: "(1.50, 0.00, -3.25)".</summary>
static class PlaceForm
{
    const float Farthest = 10_000;      // metres or degrees

    internal static string Write(Vector3 place) => string.Create(CultureInfo.InvariantCulture, $"({place.X:F2}, {place.Y:F2}, {place.Z:F2})");

    internal static bool TryRead(string text, out Vector3 place)
    {
        place = default;
        string[] parts = text.Trim('(', ')').Split(',');
        return parts.Length == 3 && TryNumber(parts[0], out place.X) && TryNumber(parts[1], out place.Y) && TryNumber(parts[2], out place.Z);
    }

    /// <summary>
    /// The range test also refuses NaN and the infinities, since a comparison with NaN is false.
    /// </summary>
    static bool TryNumber(string text, out float number) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out number) && MathF.Abs(number) <= Farthest;
}
