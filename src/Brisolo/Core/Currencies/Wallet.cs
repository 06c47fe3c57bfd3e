using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The player's money: a purse for each money index. Restaurants may share one. Amounts are whole numbers up to
/// 2,147,483,647, but are handed round as <c>long</c>, so that a sum on its way into a purse can't wrap around.
/// Which purse is meant is in Wallet.Indexes.cs.
/// </summary>
public sealed partial class Wallet : IFeature, ITellsState
{
    const int MostNotesToShow = 15;

    // What the screen does not count yet, by purse: of star levels, and of prizes.
    readonly Dictionary<int, long> untold = [];
    readonly Dictionary<int, long> unseen = [];

    /// <summary>Raised when the money shown must be read again, also when there was not enough of it.</summary>
    public event Action? MoneyChange;

    /// <summary>The same for the purse of the newest restaurant, when that is not the current purse.</summary>
    public event Action? MaxMoneyChange;

    /// <summary>Somebody wanted to pay and had too little of it.</summary>
    public event Action<ECurrencyType>? SpendRefused;

    public Purses Purses { get; } = new();

    /// <summary>Money in this restaurant's purse. Setting it is not kept at once: the next save does that.</summary>
    public long Money
    {
        get => Purses[CurMoneyIndex];
        set
        {
            SetMoney(value);
            MoneyChange?.Invoke();
        }
    }

    /// <summary>The same in notes of this restaurant, a started one included.</summary>
    public int MoneyCount => gameManager.StageManager.GetMoneyCount(Money);

    /// <summary>On an event, money in the purse of the restaurant that the player came from.</summary>
    public long MainMoney
    {
        get => Purses[MainPurse];
        set
        {
            Purses[MainPurse] = value;
            MoneyChange?.Invoke();
        }
    }

    public long MaxMainMoney
    {
        get => Purses[MaxMoneyIndex];
        set
        {
            Purses[MaxMoneyIndex] = value;
            ChangeOfMaxMoney?.Invoke();
        }
    }

    public long EventMoney
    {
        get => Purses[CurEventMoneyIndex];
        set
        {
            Purses[CurEventMoneyIndex] = value;
            MoneyChange?.Invoke();
        }
    }

    Action? ChangeOfMaxMoney => MaxMoneyIndex == GetMainMoneyIndex ? MoneyChange : MaxMoneyChange;

    /// <summary>Raises no event: for a caller that changes several things and raises it once.</summary>
    public void SetMoney(long value) => Purses[CurMoneyIndex] = value;

    /// <summary>Earns money. With <paramref name="showEffect"/> one sees it fly from the cook into the purse.</summary>
    public void AddMoneyWithSave(long amount, bool showEffect = false)
    {
        AddTo(CurMoneyIndex, amount);
        if (showEffect)
            uiManager.ShowEarning((int)Math.Min(amount, MostNotesToShow));
    }

    public void AddMainMoneyWithSave(long amount) => AddTo(MainPurse, amount);

    public void AddMaxMainMoneyWithSave(long amount)
    {
        MaxMainMoney += amount;
        gameManager.SaveMoneyFile();
    }

    public void AddEventMoneyWithSave(long amount) => AddTo(CurEventMoneyIndex, amount);

    /// <summary>Earns money in any purse.</summary>
    public void AddTo(int moneyIndex, long amount)
    {
        Purses[moneyIndex] += amount;
        gameManager.SaveMoneyFile();
        MoneyChange?.Invoke();
    }

    public long GetMoney(int moneyIndex) => Purses[moneyIndex];

    /// <summary>
    /// Gives money that a window will tell of: it can be spent, but the screen counts it only after <see cref="Tell"/>,
    /// whatever else is earned or paid until then.
    /// </summary>
    public void AddUntold(int moneyIndex, long amount) => AddHidden(untold, moneyIndex, amount);

    /// <summary>The window that tells of it comes once more: until then the screen does not count it.</summary>
    public void Untell(int moneyIndex, long amount) => untold[moneyIndex] = untold.GetValueOrDefault(moneyIndex) + amount;

    /// <summary>The window has told of <paramref name="amount"/>: the screen may count it.</summary>
    public void Tell(int moneyIndex, long amount) => untold[moneyIndex] = Math.Max(untold.GetValueOrDefault(moneyIndex) - amount, 0);

    /// <summary>Gives a prize whose show begins now: it can be spent, but the screen counts it only with the next <see cref="TellOfPrizes"/>.</summary>
    public void AddUnseen(int moneyIndex, long amount) => AddHidden(unseen, moneyIndex, amount);

    /// <summary>The show is over.</summary>
    public void TellOfPrizes()
    {
        unseen.Clear();
        TellOfChange();
    }

    /// <summary>What the screen shows of a purse.</summary>
    public long ToldMoney(int moneyIndex) =>
        Math.Max(Purses[moneyIndex] - untold.GetValueOrDefault(moneyIndex) - unseen.GetValueOrDefault(moneyIndex), 0);

    /// <summary>Pays from a purse; false, and nothing paid, when there is too little in it.</summary>
    public bool UseMoney(int moneyIndex, long amount)
    {
        bool isPaid = Pay(moneyIndex, amount);
        MoneyChange?.Invoke();
        return isPaid;
    }

    public bool UseMainMoney(long amount) => UseMoney(MainPurse, amount);

    public bool UseEventMoney(long amount) => UseMoney(CurEventMoneyIndex, amount);

    public bool UseMaxMoney(long amount)
    {
        bool isPaid = Pay(MaxMoneyIndex, amount);
        (isPaid ? ChangeOfMaxMoney : MaxMoneyChange)?.Invoke();
        return isPaid;
    }

    /// <summary>Resets an event stage: its purse and the player's levels there.</summary>
    public void DeleteEventData(int stageId)
    {
        if (Purses.Has(stageId))
            Purses[stageId] = 0;
        gameManager.Levels.ForgetEvent(stageId);
        MoneyChange?.Invoke();
    }

    /// <summary>Lets everybody read the money again.</summary>
    public void TellOfChange() => MoneyChange?.Invoke();

    /// <summary>False when some of it would be lost. Nobody is asked for a video or jewels then; what is free can be taken all the same.</summary>
    public bool HasRoom(int moneyIndex, long amount) => amount <= Purses.RoomIn(moneyIndex);

    /// <summary>As much of it as a purse can take.</summary>
    public int WhatFits(int moneyIndex, long amount) => (int)Math.Min(amount, Purses.RoomIn(moneyIndex));

    /// <summary>Tells that there was too little of a currency. Always false, for the payment to return.</summary>
    internal bool Refuse(ECurrencyType type)
    {
        SpendRefused?.Invoke(type);
        return false;
    }

    void ITellsState.TellState(JsonObject state) => state["money"] = Money;

    void AddHidden(Dictionary<int, long> hidden, int moneyIndex, long amount)
    {
        amount = WhatFits(moneyIndex, amount);
        Purses[moneyIndex] += amount;
        hidden[moneyIndex] = hidden.GetValueOrDefault(moneyIndex) + amount;
        gameManager.SaveMoneyFile();
    }

    bool Pay(int moneyIndex, long amount)
    {
        if (Purses[moneyIndex] < amount)
            return Refuse(moneyIndex >= StageManager.EVENT_STAGE_START_ID ? ECurrencyType.Money_Event : ECurrencyType.Money);
        Purses[moneyIndex] -= amount;
        gameManager.SaveMoneyFile();
        return true;
    }
}
