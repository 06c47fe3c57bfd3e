using Brisolo.Content;

namespace Vantrel.Util;

/// <summary>How waiting looks.</summary>
public sealed record SimpleLoadingSettings
{
    public FullOfScreen FullOfScreenInfo { get; init; } = new(Inks.Backdrop, "IconBurger");

    public PartsOfScreen PartsOfScreenInfo { get; init; } = new(Color.Clear, "Spinner");

    /// <summary>The durations are those of its fades, in seconds.</summary>
    public sealed record FullOfScreen(Color DimdColor, string Thumbnail, float Duration_show = 0.25f, float Duration_hide = 0.25f);

    /// <summary>The speed is in turns a second.</summary>
    public sealed record PartsOfScreen(Color DimdColor, string LoadingIcon, float DirectingSpeed = 1);
}
