namespace Vantrel.UI;

/// <summary>The copies of one glyph of one theme. It grows when a number needs more of them.</summary>
public sealed class ImageTextPool : BaseObjectPool<ImageTextModuleOnCanvas, CharacterType>
{
    const int CreateCount = 5;

    public Picture? Sprite { get; private set; }

    internal static ImageTextPool Build(SceneObject theme, CharacterType glyph, ImageMetaData look)
    {
        ImageTextPool pool = new SceneObject($"{(int)glyph}", theme).Add<ImageTextPool>();
        pool.Sprite = Assets.Find<Picture>(look.CharacterImagePath);
        if (pool.Sprite == null)
            Log.Error($"There is no proper sprite in path : {look.CharacterImagePath}");
        pool.SetEnumType(glyph);
        pool.SetCapacity(CreateCount);
        pool.SetTemplateTarget(ImageTextModuleOnCanvas.BuildTemplate(pool.Object, glyph, pool.Sprite, look.Pivot));
        pool.Init();
        return pool;
    }

    // The template has picture and pivot already, so copies that are made later have them too.
    protected override void OnInit()
    {
    }
}
