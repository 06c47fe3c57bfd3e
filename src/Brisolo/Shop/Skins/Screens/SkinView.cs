/*
 * Lays out the skins as a sliding row of cards and dresses the cook in whichever stands in the
 * middle. SetList fills the row and previews its first card; after that the scroller's Reached
 * event drives Preview. Pressing a card goes through OnSelect, while payments arrive at OnCost or
 * OnJewel, which unlock the skin and report the jewels.
 */
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The skin shop: all skins in one row, each with its own buttons. The cook tries on the one in the middle.</summary>
public sealed class SkinView : SkinScreen
{
    const float PanelHeight = 660;
    const float HintPictureSize = 130;

    ViewList<SkinForm> cards = null!;
    SkinScrollRect _scrSkin = null!;

    public override void UpdateAll()
    {
        foreach (SkinForm card in cards.Shown)
            card.UpdateInfo(card.Data == Previewed);
    }

    internal override void OnCost(Skin skin)
    {
        Unlock(skin);
        if (skin.CostType == ECurrencyType.Jewel)
            AnalyticsHelper.Transaction(nameof(Skin), skin.cost_value);
    }

    internal override void OnJewel(Skin skin)
    {
        Unlock(skin);
        AnalyticsHelper.SendWhereToUseTutorialJewel(EWhereToUse.Skin, $"_{skin.id}");
    }

    protected override void Build()
    {
        SceneObject body = AddStageAndFrame(static () => uiManager.SkinShopClose(), turnsByVerticalDrags: false, PanelHeight);
        _scrSkin = SkinScrollRect.AddTo(body, "SkinList", SkinForm.Size);
        _scrSkin.Reached += Preview;
        cards = new ViewList<SkinForm>(_scrSkin.Cards, row => SkinForm.Build(row, this, OnSelect));
        SceneObject hint = _scrSkin.Lead.AddColumn("Hint", Anchor.Center);
        hint.GetOrAdd<UiRect>().Stretch(left: Layouts.Gap, right: Layouts.Gap);
        hint.AddPicture("Outfits", "IconSkin", HintPictureSize);
        hint.AddParagraph("Text", LocaleKey.SKIN_SHOP_HINT.Locale()).Soft();
        hint.AddPicture("Arrow", "IconArrowRight", HintPictureSize / 2);
    }

    protected override void SetList()
    {
        cards.Show(SkinOrder.InShop(Skins.HasSkin), static (card, skin) => card.SetInfo(skin));
        // JumpTo sets Place itself, so Reached stays silent for card 0 and Preview has to be
        // called by hand.
        _scrSkin.JumpTo(0);
        Preview(0);
    }

    /// <summary>
    /// The number of cards before the skin is its place: with two before it, the row rolls to place
    /// 2.
    /// </summary>
    protected override void ScrollTo(Skin skin) => _scrSkin.RollTo(cards.Shown.TakeWhile(card => card.Data != skin).Count());

    void OnSelect(SkinForm card)
    {
        // A locked card is only rolled to the middle, where it gets tried on; an owned one is worn
        // at once.
        if (card.IsLock)
            ScrollTo(card.Data);
        else
            OnEquip(card.Data);
    }

    void Preview(int place)
    {
        // OnPrivew must come first, because UpdateAll marks the card whose skin equals Previewed.
        OnPrivew(cards.Shown.ElementAt(place).Data);
        UpdateAll();
    }
}
