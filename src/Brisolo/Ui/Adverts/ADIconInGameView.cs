/*
 * Shows either a jewel with its price or the advert picture with the free label, depending on
 * whether the player has enough jewels. Refresh decides picture, scale and text together, and runs
 * when the mark is enabled and at every JewelChange. It needs the icon and label that Build puts
 * in.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>A mark in the restaurant: something is free for a video here, or costs a few jewels.</summary>
public sealed class ADIconInGameView : Component
{
    const string Free = "免费";
    const float IconSize = 46;
    const float JEWEL_SCALE = 1;
    /// <summary>
    /// Multiplies the icon's size: 46 becomes 59.8 for an advert.
    /// </summary>
    const float AD_SCALE = 1.3f;

    Image _iconImage = null!;
    Label _text = null!;

    public static ADIconInGameView Build(SceneObject parent)
    {
        SceneObject place = parent.AddWorldCanvas("ADIcon", default);
        return place.Add<ADIconInGameView>(view =>
        {
            view._iconImage = place.AddPicture("Icon", "IconAd", IconSize);
            view._iconImage.Rect.AnchoredPosition = new Vector2(-IconSize, 0);
            view._text = place.AddText("Text", Free, IconSize * 0.8f).Rimmed(Inks.Ink);
            view._text.Rect.Pin(Anchor.Center, IconSize / 2);
        });
    }

    public void Refresh()
    {
        bool hasEnough = AdvertOrJewels.HasEnoughJewels;
        _iconImage.Picture = SpriteStorage.Get(hasEnough ? SpriteId.JewelUI : SpriteId.Ad);
        _iconImage.Object.LocalScale = new Vector3(hasEnough ? JEWEL_SCALE : AD_SCALE);
        if (hasEnough)
            TMP_IntegerText.SetText(_text, GameManager.AD_JEWEL_USE_VALUE);
        else
            _text.Text = Free;
    }

    /// <summary>
    /// Held until the mark is destroyed, so changes reach it while it is disabled too.
    /// </summary>
    protected override void OnWake() => Singletons.gameManager.JewelChange += Refresh;

    protected override void OnEnable() => Refresh();

    /// <summary>
    /// The game manager may already be gone when the mark is destroyed.
    /// </summary>
    protected override void OnDestroy() => Singletons.gameManager?.JewelChange -= Refresh;
}
