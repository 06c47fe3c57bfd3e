using Brisolo.Content;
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

    /// <summary>Its face and its icon while it asks for a video, and while it asks for jewels.</summary>
    public (ButtonColor Button, SpriteId Icon) AdLook = (ButtonColor.Blue, SpriteId.Ad);
    public (ButtonColor Button, SpriteId Icon) TicketLook = (ButtonColor.Yellow, SpriteId.Ticket);

    public event Action? Clicked
    {
        add => button.Clicked += value;
        remove => button.Clicked -= value;
    }

    /// <param name="text2">Stands beside the price, whichever that is.</param>
    public static ADButtonView Build(SceneObject parent, string name, float width, float height, string textKey, bool useJewel, string? text2 = null)
    {
        Button face = parent.AddButton(name, ButtonColor.Blue, width, height);
        Label text = face.Write("", LetterSize, "IconAd");
        SceneObject row = text.Object.Parent!;
        if (text2 != null)
            row.AddLabel("Text2", text2, LetterSize).Rimmed(Inks.Ink);
        return face.Object.Add<ADButtonView>(view =>
        {
            (view.button, view._text, view._iconImage) = (face, text, row.Find("Icon")!.Get<Image>()!);
            (view.useJewel, view._textLocalKey) = (useJewel, textKey);
        });
    }

    public void Refresh()
    {
        bool takesJewels = useJewel && AdvertOrJewels.HasEnoughJewels;
        (ButtonColor color, SpriteId icon) = takesJewels ? TicketLook : AdLook;
        button.Colored(color);
        _iconImage.Picture = SpriteStorage.Get(icon);
        if (takesJewels)
            TMP_IntegerText.SetText(_text, GameManager.AD_JEWEL_USE_VALUE);
        else if (_textLocalKey.Length > 0)
            _text.Localize(_textLocalKey);
    }

    protected override void OnWake()
    {
        if (useJewel)
            gameManager.JewelChange += Refresh;
    }

    protected override void OnEnable() => Refresh();

    protected override void OnDestroy() => gameManager?.JewelChange -= Refresh;
}
