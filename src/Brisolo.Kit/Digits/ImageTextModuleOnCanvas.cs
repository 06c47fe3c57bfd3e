using Vantrel.Util;

namespace Vantrel.UI;

/// <summary>One glyph: it waits below its pool, or stands in the row of a printer. The row places it; its pivot places the picture.</summary>
public sealed class ImageTextModuleOnCanvas : Component, IPoolObject
{
    const float Y_POS_OFFSET = 0.25f;       // of the glyph's height
    static readonly Vector2 PunctuationPivot = new(0.5f);

    Image _imageText = null!;
    SceneObject? _initParent;

    public CharacterType CharacterType { get; private set; } = CharacterType.None;

    public IPoolBase? OwnPool { get; set; }

    /// <summary>What a pool makes its copies from.</summary>
    internal static ImageTextModuleOnCanvas BuildTemplate(SceneObject parent, CharacterType glyph, Picture? sprite, Vector2 pivot)
    {
        SceneObject place = new SceneObject(glyph.ToString(), parent, active: false).Add<UiRect>().Object;
        Image image = new SceneObject("Image", place).Add<Image>();
        (image.Picture, image.CatchesPresses, image.Enabled) = (sprite, false, sprite != null);
        image.Rect.Pivot = glyph is CharacterType.Comma or CharacterType.Period ? PunctuationPivot : pivot;
        return place.Add<ImageTextModuleOnCanvas>(module => (module._imageText, module.CharacterType) = (image, glyph));
    }

    /// <summary>Puts it at the end of a row.</summary>
    public void SetParent(SceneObject parent)
    {
        Object.SetParent(parent, keepWorldPose: false);
        Object.LocalScale = Vector3.One;
    }

    public void SetImageSize(Vector2 size)
    {
        Object.GetOrAdd<UiRect>().Size = _imageText.Rect.Size = size;
        _imageText.Rect.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Lowers the picture to the foot of the digits: for a comma or a full stop that is drawn in the middle of its own.</summary>
    public void SetProperYPos() => _imageText.Rect.AnchoredPosition = new Vector2(0, -Y_POS_OFFSET * _imageText.Rect.Height);

    public void SetColor(Color color) => _imageText.Color = color;

    public void ReturnToPool() => OwnPool?.Return(this);

    void IPoolObject.OnGenerate() => _initParent = Object.Parent;

    void IPoolObject.OnGet() => Object.Active = true;

    void IPoolObject.OnReturn()
    {
        if (this.Exists() && _initParent.Exists())
            Object.SetParent(_initParent, keepWorldPose: false);
    }

    // A glyph that goes down with its printer would count as lent for ever.
    protected override void OnDestroy() => OwnPool?.Terminate(this);
}
