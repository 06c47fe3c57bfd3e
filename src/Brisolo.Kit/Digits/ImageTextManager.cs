namespace Vantrel.UI;

/// <summary>The glyph pools that all printers share. They are made on first use and outlive scenes.</summary>
public sealed class ImageTextManager
{
    static ImageTextManager? _instance;

    readonly ImageTextPools? pools;     // none while every printer keeps its own

    ImageTextManager(ImageTextSetting setting)
    {
        if (setting.SetInnerObjectPool)
            return;
        pools = new ImageTextPools(new SceneObject("ImageTextPools"));
        pools.Root.KeepAcrossScenes();
        foreach (ImageTextThemeData theme in setting.ImageTextThemeDatas)
        {
            if (!pools.Add(theme))
                break;
        }
    }

    public static ImageTextManager Instance =>
        _instance is null or { pools.Root.IsDestroyed: true } ? _instance = new(ImageTextSetting.Instance) : _instance;

    /// <summary>The next use builds everything anew.</summary>
    public static void Release()
    {
        _instance?.pools?.Release();
        _instance = null;
    }

    public Picture? GetTargetSprite(ImageTextTheme theme, CharacterType glyph) => pools?.SpriteOf(theme, glyph);

    public ImageTextModuleOnCanvas? GetImageTextFromObjectPool(ImageTextTheme theme, CharacterType glyph, SceneObject parent) =>
        pools?.Take(theme, glyph, parent);
}
