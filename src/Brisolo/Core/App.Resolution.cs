/*
 * Caps the pixels along the screen's shorter side, given by name or by number; each call ends in
 * Screen.ResolutionLimit.
 */
namespace Vantrel.Core;

/// <summary>Fewer pixels for a machine that can't fill its screen in time.</summary>
public sealed partial class App
{
    public enum ResolutionType
    {
        Native,
        _540,
        _720,
        _900,
        _1080,
    }

    /// <summary>
    /// _540 has no arm of its own: it falls to the last one, as does an undefined value.
    /// </summary>
    public static void SetResolution(ResolutionType type) => SetResolution(type switch
    {
        ResolutionType.Native => int.MaxValue,
        ResolutionType._720 => 720,
        ResolutionType._900 => 900,
        ResolutionType._1080 => 1080,
        _ => 540,
    });

    public static void SetResolution(int shortSide) => Screen.ResolutionLimit = shortSide;

    public static void SetResolutionNative() => SetResolution(ResolutionType.Native);
}
