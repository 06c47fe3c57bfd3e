using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// What the player has, in large numbers that follow the purses. Jewels and tokens appear with the first one. Which boxes
/// are shown is in CurrencyCounters.Shown.cs.
/// </summary>
public sealed partial class CurrencyCounters : Component
{
    const float AppearSeconds = 0.2f;

    CurrencyView _currencyView = null!;
    CurrencyBox moneyBox = null!;
    CurrencyBox eventMoneyBox = null!;
    CurrencyBox jewelBox = null!;
    CurrencyBox tokenBox = null!;
    int? otherPurse;

    public CounterFlights Flights { get; private set; } = null!;

    /// <summary>Beside the purse in hand, while a window fills both.</summary>
    internal CurrencyBox BoxOfNewestMoney { get; private set; } = null!;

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
        Wallet wallet = gameManager.Wallet;
        moneyBox.Count(wallet.ToldMoney(ShownPurse));
        eventMoneyBox.Count(wallet.ToldMoney(wallet.CurEventMoneyIndex));
        BoxOfNewestMoney.Count(wallet.ToldMoney(wallet.MaxMoneyIndex));
    }

    /// <summary>Lets the money box follow the purse of any restaurant.</summary>
    public void ShowPurseOf(int stageId) =>
        Follow(gameManager.Wallet.PurseOf(stageId), MoneySprites.OfStage(stageId, Common.EMoneyType.Basic));

    /// <summary>Lets the money box follow another purse; null for that of the stage again.</summary>
    public void ShowPurse(int? moneyIndex) =>
        Follow(moneyIndex, MoneySprites.Get(Common.EMoneyType.Basic, moneyIndex: moneyIndex ?? gameManager.Wallet.MainPurse));

    public void CountJewels() => Count(jewelBox, gameManager.Jewels.ToldJewel);

    public void CountTokens() => Count(tokenBox, gameManager.Token);

    /// <summary>Shows the tokens even if there are none, beside what costs some.</summary>
    public void ShowTokens(bool isNeeded) => tokenBox.Object.Active = isNeeded || gameManager.Token > 0;

    /// <summary>Lets a box appear before anything is counted in it, so that icons have somewhere to fly.</summary>
    public void Reveal(ECurrencyType type) => Reveal(BoxOf(type));

    protected override void OnEnable()
    {
        gameManager.MoneyChange += CountMoney;
        gameManager.MaxMoneyChange += CountMoney;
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
        game.MaxMoneyChange -= CountMoney;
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

    /// <summary>Whether a purse covers something of that part of the screen.</summary>
    public bool LieOver(Rect part) => _currencyView.LiesOver(part);

    void Build(SceneObject layer, CurrencyView column)
    {
        _currencyView = column;
        moneyBox = CurrencyBox.Build(column, ECurrencyUIType.Money, "IconMoney", isShown: true);
        eventMoneyBox = CurrencyBox.Build(column, ECurrencyUIType.EventMoney, "IconEventMoney", isShown: false);
        jewelBox = CurrencyBox.Build(column, ECurrencyUIType.Jewel, "IconJewel", isShown: true);
        BoxOfNewestMoney = CurrencyBox.Build(column, ECurrencyUIType.MaxMoney, "IconMoney", isShown: false);
        tokenBox = CurrencyBox.Build(column, ECurrencyUIType.Token, "IconToken", isShown: true);
        PriceFactorTag.AddTo(moneyBox);
        PriceFactorTag.AddTo(eventMoneyBox);
        jewelBox.Object.Active = tokenBox.Object.Active = false;
        column.Refresh();
        Flights = CounterFlights.Build(layer, this);
    }

    void Follow(int? moneyIndex, Picture? note)
    {
        otherPurse = moneyIndex;
        if (note != moneyBox.Icon.Picture)
            Flights.Bounce(moneyBox.Icon.Rect);
        moneyBox.Icon.Picture = Flights.Money.Icon = note;
        moneyBox.Jump(gameManager.Wallet.ToldMoney(ShownPurse));
    }

    void Refuse(ECurrencyType type) => BoxOf(type).Refuse();
}
