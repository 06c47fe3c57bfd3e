/*
 * Forwards everything about currencies to Counters, which holds the boxes, and to its Flights,
 * which hold the effectors and the places flights begin at. OnWake builds Counters, and nothing
 * here works before that. The ActiveCurrency methods differ only in which Counters method they
 * pick and in the refresh flag and list of currencies they hand to it.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The boxes with money, jewels and tokens, and what flies into them.</summary>
public sealed partial class UIManager
{
    public CurrencyCounters Counters { get; private set; } = null!;

    public CustomeCurrencyEffector MoneyEffector => Counters.Flights.Money;

    public CustomeCurrencyEffector EventMoneyEffector => Counters.Flights.EventMoney;

    public CustomeCurrencyEffector MaxMoneyEffector => Counters.Flights.MaxMoney;

    public CustomeCurrencyEffector JewelEffector => Counters.Flights.Jewel;

    public CustomeCurrencyEffector TokenEffector => Counters.Flights.Token;

    public SceneObject PlaceOfPlayer => Counters.Flights.PlaceOfPlayer;

    public SceneObject PlaceOnScreen(Vector3 worldPosition) => Counters.Flights.PlaceOnScreen(worldPosition);

    public void ShowEarning(int notes) => Counters.Flights.ShowEarning(notes);

    public void BounceImg(UiRect? icon) => Counters.Flights.Bounce(icon);

    /// <summary>
    /// An arriving particle has the same effect as a direct call for a hop.
    /// </summary>
    public void OnAbsorbSpriteParticle(UiRect? icon) => BounceImg(icon);

    public CurrencyBox BoxOf(ECurrencyType type) => Counters.BoxOf(type);

    public void MoneyCount() => Counters.CountMoney();

    /// <summary>
    /// Does the same as MoneyCount: which purse is counted is left to Counters.
    /// </summary>
    public void MaxMoneyCount() => Counters.CountMoney();

    public void JewelCount() => Counters.CountJewels();

    public void TokenCount() => Counters.CountTokens();

    /// <summary>Lets the money box follow another purse, with its notes, until <see cref="SetMainMoneyCount"/>.</summary>
    public void SetMoneyCount(int moneyIndex) => Counters.ShowPurse(moneyIndex < 0 ? null : moneyIndex);

    /// <summary>
    /// Picks the purse by stage, not by index as SetMoneyCount does.
    /// </summary>
    public void SetMaxMoneyCount() => Counters.ShowPurseOf(gameManager.Wallet.NewestStage);

    /// <summary>
    /// Null stands for no chosen purse; a negative index in SetMoneyCount ends up as the same null.
    /// </summary>
    public void SetMainMoneyCount() => Counters.ShowPurse(null);

    public void ActiveCurrency(bool isEventStage, bool isRefresh) => Counters.ShowFor(isEventStage, isRefresh);

    /// <summary>
    /// Asks for a refresh on opening only, since the flag follows isOpen.
    /// </summary>
    public void ActiveCurrencyAtPopup(bool isOpen) => Counters.ShowForWindow(isOpen, isRefresh: isOpen);

    public void ActiveCurrencyAtStore(bool isOpen) => Counters.ShowBothPurses(isOpen);

    public void ActiveCurrencyAtEventPopup(bool isOpen) => Counters.ShowNewestPurse(isOpen);

    public void ActiveCurrencyAtRollingOffer(bool isOpen) => Counters.ShowNewestPurse(isOpen);

    /// <summary>
    /// Unlike the other windows, this one asks for a refresh on closing as well, and it names
    /// jewels and tokens as its currencies.
    /// </summary>
    public void ActiveCurrencyAtDrawStore(bool isOpen) => Counters.ShowForWindow(isOpen, isRefresh: true, [ECurrencyUIType.Jewel, ECurrencyUIType.Token]);

    public void ActiveCurrencyAtStaffEquipWait(bool isOpen) => Counters.ShowForWindow(isOpen, isRefresh: isOpen, [ECurrencyUIType.Token]);
}
