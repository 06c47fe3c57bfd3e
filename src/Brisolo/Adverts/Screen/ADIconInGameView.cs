/*
 * Shows a sign with the jewel price to players who can pay it, and the word for free beside an
 * advert icon to the others. Refresh chooses on enabling and at each change of jewels, from OnWake
 * until OnDestroy.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>A mark in the restaurant: something is free for a video here, or costs a few jewels.</summary>
public sealed class ADIconInGameView : Component
{
    const string Free = "免费";
    const float JEWEL_SCALE = 1;
    const float AD_SCALE = 1.3f;

    Image _iconImage = null!;
    Label _text = null!;

    public static ADIconInGameView Build(SceneObject parent)
    {
        SceneObject place = PadBuilder.AddSign(parent, "ADIcon", "IconAd");
        return place.Add<ADIconInGameView>(view => (view._iconImage, view._text) = (place.Find("Row/Icon")!.Get<Image>()!, PadBuilder.AddNumber(place)));
    }

    public void Refresh()
    {
        bool hasEnough = AdvertOrJewels.HasEnoughJewels;
        _iconImage.Picture = SpriteStorage.Get(hasEnough ? SpriteId.JewelUI : SpriteId.Ad);
        // One image serves both pictures, so the scale is set in either case; otherwise the
        // advert's 1.3 would stay on the jewel.
        _iconImage.Object.LocalScale = new Vector3(hasEnough ? JEWEL_SCALE : AD_SCALE);
        if (hasEnough)
            TMP_IntegerText.SetText(_text, GameManager.AD_JEWEL_USE_VALUE);
        else
            _text.Text = Free;
    }

    protected override void OnWake() => gameManager.JewelChange += Refresh;

    protected override void OnEnable() => Refresh();

    protected override void OnDestroy() => gameManager?.JewelChange -= Refresh;
}
