using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the player has, in large numbers that follow the purses. Jewels and tokens appear with the first one.</summary>
public sealed class CurrencyCounters : Component
{
    const float AppearSeconds = 0.2f;

    static readonly ECurrencyUIType[] AtMainStage = [ECurrencyUIType.Money, ECurrencyUIType.Jewel];
    static readonly ECurrencyUIType[] AtEvent = [ECurrencyUIType.EventMoney, ECurrencyUIType.Jewel];
    static readonly ECurrencyUIType[] Changing = [ECurrencyUIType.Money, ECurrencyUIType.EventMoney, ECurrencyUIType.Jewel];

    CurrencyView _currencyView = null!;
    CurrencyBox moneyBox = null!;
    CurrencyBox eventMoneyBox = null!;
    CurrencyBox jewelBox = null!;
    CurrencyBox tokenBox = null!;
    int? otherPurse;

    public CounterFlights Flights { get; private set; } = null!;

    int ShownPurse => otherPurse ?? gameManager.Wallet.MainPurse;

    public static CurrencyCounters Build(SceneObject layer)
    {
        CurrencyView column = CurrencyView.Build(layer, "Currencies");
        return column.Object.Add<CurrencyCounters>(counters => counters.Build(layer, column));
    }

    /// <summary>Where a currency is counted.</summary>
    public CurrencyBox BoxOf(ECurrencyType type) => type switch
    {
        ECurrencyType.Jewel => jewelBox,
        ECurrencyType.Token => tokenBox,
        ECurrencyType.Money_Event => eventMoneyBox,
        _ => moneyBox,
    };

    public void CountMoney()
    {
        moneyBox.Count(gameManager.GetMoney(ShownPurse));
        eventMoneyBox.Count(gameManager.EventMoney);
    }

    public void CountMaxMoney()
    {
        if (ShownPurse == gameManager.MaxMoneyIndex)
            CountMoney();
    }

    /// <summary>Lets the money box follow another purse; null for that of the stage again.</summary>
    public void ShowPurse(int? moneyIndex)
    {
        otherPurse = moneyIndex;
        Picture? note = MoneySprites.Get(Common.EMoneyType.Basic, moneyIndex: ShownPurse);
        if (note != moneyBox.Icon.Picture)
            Flights.Bounce(moneyBox.Icon.Rect);
        moneyBox.Icon.Picture = Flights.Money.Icon = note;
        Flights.MaxMoney.Icon = Common.Helper.GetMaxMoneySprite(Common.EMoneyType.Basic);
        moneyBox.Jump(gameManager.GetMoney(ShownPurse));
    }

    public void CountJewels() => Count(jewelBox, gameManager.Jewel);

    public void CountTokens() => Count(tokenBox, gameManager.Token);

    /// <summary>Lets a box appear before anything is counted in it, so that icons have somewhere to fly.</summary>
    public void Reveal(ECurrencyType type) => Reveal(BoxOf(type));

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

    protected override void OnEnable()
    {
        gameManager.MoneyChange += CountMoney;
        gameManager.MaxMoneyChange += CountMaxMoney;
        gameManager.JewelChange += CountJewels;
        gameManager.TokenChange += CountTokens;
        gameManager.SpendRefused += Refuse;
    }

    protected override void OnStart()
    {
        ShowPurse(null);
        CountMoney();
        CountJewels();
        CountTokens();
    }

    protected override void OnDisable()
    {
        if (gameManager is not { } game)
            return;
        game.MoneyChange -= CountMoney;
        game.MaxMoneyChange -= CountMaxMoney;
        game.JewelChange -= CountJewels;
        game.TokenChange -= CountTokens;
        game.SpendRefused -= Refuse;
    }

    static void Count(CurrencyBox box, long amount)
    {
        if (amount > 0)
            Reveal(box);
        box.Count(amount);
    }

    static void Reveal(CurrencyBox box)
    {
        if (box.Object.Active)
            return;
        box.Object.Active = true;
        box.Object.PopUp(AppearSeconds).Id(Kit.TweenId);
    }

    void Build(SceneObject layer, CurrencyView column)
    {
        _currencyView = column;
        moneyBox = CurrencyBox.Build(column, ECurrencyUIType.Money, "IconMoney", isShown: true);
        eventMoneyBox = CurrencyBox.Build(column, ECurrencyUIType.EventMoney, "IconEventMoney", isShown: false);
        jewelBox = CurrencyBox.Build(column, ECurrencyUIType.Jewel, "IconJewel", isShown: true);
        tokenBox = CurrencyBox.Build(column, ECurrencyUIType.Token, "IconToken", isShown: true);
        PriceFactorTag.AddTo(moneyBox);
        PriceFactorTag.AddTo(eventMoneyBox);
        jewelBox.Object.Active = tokenBox.Object.Active = false;
        column.Refresh();
        Flights = CounterFlights.Build(layer, this);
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

    void Refuse(ECurrencyType type) => BoxOf(type).Refuse();
}
