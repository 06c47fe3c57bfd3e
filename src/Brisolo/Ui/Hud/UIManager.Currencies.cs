namespace Brisolo;

/// <summary>
/// Which boxes of the column show, in the restaurant and beside each window. A second column lies over the first: what
/// the player earns flies into its places, so only what is shown there is ever seen flying.
/// </summary>
public sealed partial class UIManager
{
    static readonly ECurrencyUIType[] AtMainStage = [ECurrencyUIType.Money, ECurrencyUIType.Jewel];
    static readonly ECurrencyUIType[] AtEvent = [ECurrencyUIType.EventMoney, ECurrencyUIType.Jewel];
    static readonly ECurrencyUIType[] AtDraw = [ECurrencyUIType.Jewel];
    static readonly ECurrencyUIType[] Changing = [ECurrencyUIType.Money, ECurrencyUIType.EventMoney, ECurrencyUIType.Jewel];

    CurrencyView _currencyView = null!;
    CurrencyView _currencyEffectView = null!;

    static ECurrencyUIType[] Here => Game.IsEventStage() ? AtEvent : AtMainStage;

    /// <summary>Shows the money of this kind of restaurant. Only <paramref name="isRefresh"/> closes the gaps.</summary>
    public void ActiveCurrency(bool isEventStage, bool isRefresh) => Arrange(isEventStage ? AtEvent : AtMainStage, isRefresh);

    public void ActiveCurrencyAtPopup(bool isOpen) => Arrange(isOpen ? AtMainStage : Here, isRefresh: isOpen);

    public void ActiveCurrencyAtStore(bool isOpen) => Arrange(isOpen ? AtMainStage : Here, isRefresh: isOpen);

    public void ActiveCurrencyAtEventPopup(bool isOpen) => Arrange(isOpen ? AtMainStage : Here, isRefresh: isOpen);

    public void ActiveCurrencyAtRollingOffer(bool isOpen) => Arrange(isOpen ? AtMainStage : Here, isRefresh: true);

    public void ActiveCurrencyAtDrawStore(bool isOpen) => Arrange(isOpen ? AtDraw : Here, isRefresh: true);

    public void ActiveCurrencyAtStaffEquipWait(bool isOpen) => Arrange(isOpen ? [] : Here, isRefresh: isOpen);

    void Arrange(ECurrencyUIType[] shown, bool isRefresh)
    {
        foreach (CurrencyView column in (ReadOnlySpan<CurrencyView>)[_currencyView, _currencyEffectView])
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
