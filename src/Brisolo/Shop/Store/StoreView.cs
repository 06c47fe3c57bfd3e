/*
 * Builds the store as one scrolling list: gifts and treasures in two halves, then the packs. Build
 * decides which products get a card by asking StoreSide.Current, so a later change there does not
 * alter cards already built. OnOpen refreshes what varies between visits, and OnOpen and OnClose
 * switch the currency display before they raise OpenIAPStoreEvent.
 */
using Brisolo.Shop;
using Brisolo.Shop.UI;
using Game.Staff;
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.Statics;
using static Vantrel.Liftdeck.IAP_v2.EProductName;

namespace Brisolo;

/// <summary>The store: one list of all that the player can get. What nobody sells has no card in it.</summary>
public sealed class StoreView : Window
{
    /// <summary>
    /// The order in these arrays is the order of the cards, since filtering keeps it.
    /// </summary>
    static readonly EProductName[] Packs = [s7allinoneweek, s7premiumpro, s7growthoffer, s7adsfreepack, starterpack, stagepack1, stagepack2];
    static readonly EProductName[] DrawPacks = [s9charpackj, s9charpacks];
    static readonly EProductName[] JewelPacks = [s7gem25, s7gem55, s7gem90, s7gem150, s7gem250, s7gem750];

    SceneObject list = null!;
    SceneObject outfits = null!;

    /// <summary>True when the store has opened, false when it has closed.</summary>
    public event Action<bool>? OpenIAPStoreEvent;

    protected override void Build()
    {
        list = AddFrame(LocaleKey.SHOP_TITLE.Locale(), "RibbonRed").AddList("Store");
        list.Get<RowLayout>()!.Spacing = 2 * Layouts.Gap;
        SceneObject first = Halves.AddTo(list, "Gifts"), second = Halves.AddTo(list, "Treasures");
        TimeRewardProductView.Build(AddSection(first, LocaleKey.SHOP_TR_TITLE, "IconGift", LocaleKey.SHOP_TR_LABEL));
        AddVideoItems(AddSection(first, LocaleKey.SHOP_GIFT_TITLE, "IconBolt", LocaleKey.SHOP_GIFT_LABEL), VideoItem.Gifts);

        SceneObject jewels = AddSection(second, LocaleKey.SHOP_GEM_TITLE, "IconJewel", LocaleKey.SHOP_GEM_LABEL);
        AddVideoItems(jewels, VideoItem.JewelPacks);
        // Rows are as wide as the video row above them. Filtering comes before chunking, so an
        // unsold pack leaves no gap: with three video items and five packs sold, the rows hold
        // three and two. Chunk throws on a size of 0, so VideoItem.JewelPacks must not be empty.
        foreach (EProductName[] line in JewelPacks.Where(StoreSide.Current.Sells).Chunk(VideoItem.JewelPacks.Count))
        {
            SceneObject row = jewels.AddRow("ForSale", gap: Layouts.Gap / 2);
            Array.ForEach(line, product => IapProductItemView.Build(row, product));
        }

        outfits = AddSection(second, LocaleKey.SHOP_SKIN_TITLE, "IconSkin", LocaleKey.SHOP_SKIN_LABEL);
        OutfitsCard.Build(outfits);

        // Without a single pack to sell, the whole section is left out, heading included. The draw
        // packs join only while StaffManager.IsOn.
        if (Packs.Concat(StaffManager.IsOn ? DrawPacks : []).Where(StoreSide.Current.Sells).ToArray() is { Length: > 0 } packs)
            SuperManagementProductView.Build(AddSection(list, LocaleKey.SHOP_SUPER_MANAGEMENT, "IconCrown", LocaleKey.Premium_Package_Desc), packs);
    }

    protected override void OnOpen()
    {
        Rv.AD.CloseHutui();
        // Checked at each opening, because the wardrobe's button may have appeared or gone since
        // the last one.
        outfits.Active = GameFeatures.Get<SkinDoor>().HasButton;
        // Puts the list back to its start, wherever it was scrolled to before.
        list.Get<UiRect>()!.AnchoredPosition = Vector2.Zero;
        uiManager.ActiveCurrencyAtStore(true);
        OpenIAPStoreEvent?.Invoke(true);
    }

    protected override void OnClose()
    {
        uiManager.ActiveCurrencyAtStore(false);
        OpenIAPStoreEvent?.Invoke(false);
    }

    static void AddVideoItems(SceneObject section, IEnumerable<VideoItem> items)
    {
        SceneObject row = section.AddRow("ForVideos", gap: Layouts.Gap / 2);
        foreach (VideoItem item in items)
            MyIapProductItemView.Build(row, item);
    }

    /// <summary>
    /// The title key serves twice: as the name of the column and, translated, as its heading.
    /// </summary>
    static SceneObject AddSection(SceneObject parent, string titleKey, string icon, string hintKey)
    {
        SceneObject section = parent.AddColumn(titleKey, gap: Layouts.Gap / 2);
        SceneObject head = section.AddRow("Head", gap: Layouts.Gap / 2);
        head.AddPicture("Icon", icon, 48);
        head.AddLabel("Title", titleKey.Locale(), TextSizes.Heading);
        head.AddSpace();
        head.AddLabel("Hint", hintKey.Locale(), TextSizes.Small).Soft();
        return section;
    }
}
