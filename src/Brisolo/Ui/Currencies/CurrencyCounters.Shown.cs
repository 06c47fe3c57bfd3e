namespace Brisolo;

/// <summary>Which of the boxes are shown: it depends on the restaurant and on the window that is open.</summary>
public sealed partial class CurrencyCounters
{
    static readonly ECurrencyUIType[] AtMainStage = [ECurrencyUIType.Money, ECurrencyUIType.Jewel, ECurrencyUIType.Token];
    static readonly ECurrencyUIType[] AtEvent = [ECurrencyUIType.EventMoney, ECurrencyUIType.Jewel, ECurrencyUIType.Token];
    static readonly ECurrencyUIType[] Changing = [.. AtMainStage, ECurrencyUIType.EventMoney, ECurrencyUIType.MaxMoney];

    /// <summary>Shows the money of a kind of restaurant. Only <paramref name="isRefresh"/> closes the gaps.</summary>
    public void ShowFor(bool isEventStage, bool isRefresh) => Arrange(isEventStage ? AtEvent : AtMainStage, isRefresh);

    /// <summary>Shows the boxes that a window needs while it is open, and those of the restaurant again afterwards.</summary>
    public void ShowForWindow(bool isOpen, bool isRefresh, ECurrencyUIType[]? shown = null)
    {
        if (isOpen)
            Arrange(shown ?? AtMainStage, isRefresh);
        else
            ShowFor(gameManager.IsEventStage(), isRefresh);
    }

    /// <summary>For a window that gives or takes money of the newest restaurant: shows that purse.</summary>
    public void ShowNewestPurse(bool isOpen)
    {
        ShowForWindow(isOpen, isRefresh: true);
        if (isOpen)
            ShowPurseOf(gameManager.Wallet.NewestStage);
        else
            ShowPurse(null);
    }

    /// <summary>
    /// For the store, which fills the purse in hand and that of the newest restaurant: shows both, if they are two. It has no
    /// use for tokens, and a fourth box would lie over the way out.
    /// </summary>
    public void ShowBothPurses(bool isOpen)
    {
        ECurrencyUIType[] here = gameManager.IsEventStage() ? AtEvent : AtMainStage;
        bool areTwo = gameManager.MaxMoneyIndex != gameManager.CurMoneyIndex;
        BoxOfNewestMoney.Icon.Picture = Flights.NewestMoney.Icon = Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Basic);
        BoxOfNewestMoney.Jump(gameManager.Wallet.ToldMoney(gameManager.MaxMoneyIndex));
        Arrange(isOpen && areTwo ? [here[0], ECurrencyUIType.Jewel, ECurrencyUIType.MaxMoney] : here, isRefresh: true);
    }

    void Arrange(ECurrencyUIType[] shown, bool isRefresh)
    {
        foreach (CurrencyView column in (ReadOnlySpan<CurrencyView>)[_currencyView, Flights.Column])
        {
            foreach (ECurrencyUIType type in Changing)
            {
                if (shown.Contains(type))
                    column.ActiveCurrency(type);
                else
                    column.InActiveCurrency(type);
            }

            if (isRefresh)
                column.Refresh();
        }
    }
}
