using Vantrel.Localize;

namespace Brisolo;

/// <summary>A button that gives something for a video, or for jewels where it may.</summary>
public sealed class ADButtonView : Component
{
    const float LetterSize = 30;

    Button button = null!;
    Image _iconImage = null!;
    Label _text = null!;

    /// <summary>The button may take jewels, too.</summary>
    public bool useJewel;

    /// <summary>What stands on it while it asks for a video.</summary>
    public string _textLocalKey = "";

    public event Action? Clicked
    {
        add => button.Clicked += value;
        remove => button.Clicked -= value;
    }

    public static ADButtonView Build(SceneObject parent, string name, float width, float height, string textKey, bool useJewel)
    {
        Button face = parent.AddButton(name, ButtonColor.Blue, width, height);
        Label text = face.Write("", LetterSize, "IconAd");
        return face.Object.Add<ADButtonView>(view =>
        {
            (view.button, view._text, view._iconImage) = (face, text, text.Object.Parent!.Find("Icon")!.Get<Image>()!);
            (view.useJewel, view._textLocalKey) = (useJewel, textKey);
        });
    }

    public void Refresh()
    {
        bool takesJewels = useJewel && AdvertOrJewels.HasEnoughJewels;
        button.Colored(takesJewels ? ButtonColor.Yellow : ButtonColor.Blue);
        _iconImage.Picture = SpriteStorage.Get(takesJewels ? SpriteId.Ticket : SpriteId.Ad);
        if (takesJewels)
            TMP_IntegerText.SetText(_text, GameManager.AD_JEWEL_USE_VALUE);
        else if (_textLocalKey.Length > 0)
            _text.Localize(_textLocalKey);
    }

    protected override void OnWake() => gameManager.JewelChange += Refresh;

    protected override void OnEnable() => Refresh();

    protected override void OnDestroy() => gameManager?.JewelChange -= Refresh;
}
