namespace Vantrel.UI;

/// <summary>The themes of picture digits. The game defines it as an asset at <see cref="Path"/>.</summary>
public sealed record ImageTextSetting(IReadOnlyList<ImageTextThemeData> ImageTextThemeDatas)
{
    public const string Path = "Vantrel/ImageText/ImageTextSetting";

    static readonly ImageTextSetting Empty = new([]);

    public static ImageTextSetting Instance => Assets.Get<ImageTextSetting>(Path) ?? Empty;

    /// <summary>Every printer keeps pools of its own, in place of sharing those of the <see cref="ImageTextManager"/>.</summary>
    public bool SetInnerObjectPool { get; init; }

    public ImageTextThemeData? DataOf(ImageTextTheme theme) => ImageTextThemeDatas.FirstOrDefault(data => data.Theme == theme);
}
