/*
 * Shows three outfits as a teaser, chosen again whenever the card is enabled, and a button that
 * leaves the store for the skin screen.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.Shop.UI;

/// <summary>The store's way to the wardrobe, with a few of the outfits that the player doesn't own yet.</summary>
sealed class OutfitsCard : Component
{
    const int Shown = 3;
    const float PictureSize = 142;

    ViewList<Image> pictures = null!;

    internal static void Build(SceneObject section) => section.AddCard("Outfits").Add<OutfitsCard>(static card =>
    {
        card.pictures = new ViewList<Image>(card.Object.AddRow("Pictures", gap: 0), static row => row.AddPicture("Outfit", "IconSkin", PictureSize));
        card.Object.AddButton("WardrobeButton", ButtonColor.White, LocaleKey.SHOP_SKIN_GO.Locale(), "IconSkin", height: 76).OnClick(GoToWardrobe);
    });

    /// <summary>
    /// False sorts before true, so skins not owned come first, and among them those with a negative
    /// cost_stage. Ties keep the table's order. If fewer than three are lacking, owned ones fill
    /// the row.
    /// </summary>
    protected override void OnEnable() => pictures.Show(
        Skin.Data.OrderBy(static skin => (skinManager.HasSkin(skin.id), skin.cost_stage >= 0)).Take(Shown),
        static (picture, skin) => picture.Picture = Outfits.CloseUpOf(skin.Index));

    static void GoToWardrobe()
    {
        StoreDoor.IAPStoreClose();
        uiManager.SkinShopOpenNoTransition(isForceOpen: true);
    }
}
