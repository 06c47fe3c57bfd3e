using Vantrel.Statics;

namespace Brisolo;

/// <summary>The ways to get one skin: its price, videos, jewels in place of the videos that are left, or the store.</summary>
sealed class SkinButtons
{
    internal const float Height = 76;

    readonly SkinScreen screen;
    readonly Button _btnShop;
    readonly CurrencyButtonView _btnCost;
    readonly Button _btnRv;
    readonly CurrencyButtonView _btnJewel;
    Skin skin = null!;

    internal SkinButtons(SceneObject parent, SkinScreen screen, float width)
    {
        this.screen = screen;
        _btnShop = parent.AddButton("Store", ButtonColor.White, LocaleKey.SKIN_TAKE_IT.Locale(), "IconShop", width, Height).OnClick(SkinScreen.OnShop);
        _btnCost = parent.AddPriceButton("Price", width, Height);
        _btnCost.Paying += () => screen.BeforeCost(skin);
        _btnRv = parent.AddButton("Video", ButtonColor.Blue, "", "IconAd", width, Height).OnClick(() => screen.OnRv(skin));
        _btnJewel = parent.AddPriceButton("Jewel", width, Height);
    }

    /// <summary>Whether jewels may stand in for the videos of a skin that is sold for tokens.</summary>
    internal bool TakesJewelsForTokenSkins { get; init; }

    internal void Show(Skin shown, bool isOffered)
    {
        skin = shown;
        bool isSold = isOffered && !SkinManager.IsForSubscribers(shown);
        bool hasPrice = isSold && shown.cost_type != 0, hasVideos = isSold && shown.cost_rv > 0;
        bool takesJewels = shown.CostType == ECurrencyType.Money || (shown.CostType == ECurrencyType.Token && TakesJewelsForTokenSkins);
        Offer(_btnShop, "Store", isOffered && !isSold);
        Offer(_btnCost, "Price", hasPrice);
        Offer(_btnRv, "Video", hasVideos);
        Offer(_btnJewel, "Jewel", hasVideos && takesJewels);

        // The last video is always still to be watched, also when a save counts more than the skin takes now.
        int watched = Math.Clamp(gameManager.SkinRvCount.GetValueOrDefault(shown.id), 0, Math.Max(0, shown.cost_rv - 1));
        _btnRv.Object.GetInChildren<Label>(includeHidden: true)!.Text = $"{watched}/{shown.cost_rv}";
        _btnJewel.Set(ECurrencyType.Jewel, (shown.cost_rv - watched) * GameManager.AD_JEWEL_USE_VALUE, () => screen.OnJewel(shown));
        _btnCost.SetMoneyIndex(shown.MoneyIndex);
        _btnCost.Set(shown.CostType, shown.cost_value, () => screen.OnCost(shown));
    }

    void Offer(Component button, string way, bool isOffered) => (button.Object.Name, button.Object.Active) = ($"Skin{skin.id}{way}Button", isOffered);
}
