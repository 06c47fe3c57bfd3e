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

    public static void SetResolution(ResolutionType type) => SetResolution(type switch
    {
        ResolutionType.Native => int.MaxValue,
        ResolutionType._720 => 720,
        ResolutionType._900 => 900,
        ResolutionType._1080 => 1080,
        _ => 540,
    });

    /// <summary>Keeps the picture's form, and never asks for more pixels than there are.</summary>
    public static void SetResolution(int shortSide)
    {
        (long width, long height) = ((long)Screen.WindowSize.X, (long)Screen.WindowSize.Y);
        long native = Math.Min(width, height), wanted = Math.Min(shortSide, native);
        Screen.AskForSize((int)(width * wanted / native), (int)(height * wanted / native));
    }

    public static void SetResolutionNative() => SetResolution(ResolutionType.Native);
}
