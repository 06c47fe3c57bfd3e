using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The player's money: a purse for each money index. Restaurants may share one. Amounts are whole numbers up to
/// 2,147,483,647, but are handed round as <c>long</c>, so that a sum on its way into a purse can't wrap around.
/// </summary>
public sealed partial class GameManager
{
    const int MostNotesToShow = 15;

    readonly Purses purses = new();

    int _maxMoneyIndex = -1;

    /// <summary>Raised when the money shown must be read again, also when there was not enough of it.</summary>
    public event Action? MoneyChange;

    /// <summary>The same for the purse of the newest restaurant, where it is not the one in hand.</summary>
    public event Action? MaxMoneyChange;

    /// <summary>Somebody wanted to pay and had too little of it.</summary>
    public event Action<ECurrencyType>? SpendRefused;

    public int CurMoneyIndex => CurStageData?.money_index ?? 0;

    public int GetMainMoneyIndex => IsEventStage() ? _stageManager.GetEventStartID : CurMoneyIndex;

    public int CurEventMoneyIndex => IsEventStage() ? CurMoneyIndex : CurrentEventStageId;

    /// <summary>The purse of the newest restaurant that is open.</summary>
    public int MaxMoneyIndex => _maxMoneyIndex >= 0 ? _maxMoneyIndex : _maxMoneyIndex = Common.Helper.GetMaxMoneyIndex();

    /// <summary>Money in this restaurant's purse. Setting it is not kept at once: the next save does that.</summary>
    public long Money
    {
        get => purses[CurMoneyIndex];
        set
        {
            SetMoney(value);
            MoneyChange?.Invoke();
        }
    }

    /// <summary>The same in notes of this restaurant, a started one included.</summary>
    public int MoneyCount => _stageManager.GetMoneyCount(Money);

    /// <summary>On an event, money in the purse of the restaurant that the player came from.</summary>
    public long MainMoney
    {
        get => purses[MainPurse];
        set
        {
            purses[MainPurse] = value;
            MoneyChange?.Invoke();
        }
    }

    public long MaxMainMoney
    {
        get => purses[MaxMoneyIndex];
        set
        {
            purses[MaxMoneyIndex] = value;
            ChangeOfMaxMoney?.Invoke();
        }
    }

    public long EventMoney
    {
        get => purses[CurEventMoneyIndex];
        set
        {
            purses[CurEventMoneyIndex] = value;
            MoneyChange?.Invoke();
        }
    }

    Action? ChangeOfMaxMoney => MaxMoneyIndex == GetMainMoneyIndex ? MoneyChange : MaxMoneyChange;

    int MainPurse => IsEventStage() ? GetStageData(PrevMainStageId)?.money_index ?? GetMainMoneyIndex : GetMainMoneyIndex;

    /// <summary>Tells nobody, for whoever tells about several changes at once.</summary>
    public void SetMoney(long value) => purses[CurMoneyIndex] = value;

    /// <summary>Earns money. With <paramref name="showEffect"/> one sees it fly from the cook into the purse.</summary>
    public void AddMoneyWithSave(long amount, bool showEffect = false)
    {
        Money += amount;
        SaveMoneyFile();
        if (showEffect)
            Singletons.uiManager.ShowEarning((int)Math.Min(amount, MostNotesToShow));
    }

    public void AddMainMoneyWithSave(long amount)
    {
        MainMoney += amount;
        SaveMoneyFile();
    }

    public void AddMaxMainMoneyWithSave(long amount)
    {
        MaxMainMoney += amount;
        SaveMoneyFile();
    }

    public void AddEventMoneyWithSave(long amount)
    {
        EventMoney += amount;
        SaveMoneyFile();
    }

    public long GetMoney(int moneyIndex) => purses[moneyIndex];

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

    /// <summary>An event begins anew: what was earned and learned there is gone.</summary>
    public void DeleteEventData(int stageId)
    {
        if (purses.Has(stageId))
            purses[stageId] = 0;
        foreach (TotalLevel level in (ReadOnlySpan<TotalLevel>)[totalMaxCount, totalMoveSpeed, totalPriceUp])
            level.Forget(stageId);
        MoneyChange?.Invoke();
    }

    bool Pay(int moneyIndex, long amount)
    {
        if (purses[moneyIndex] < amount)
            return Refuse(moneyIndex >= _stageManager.GetEventStartID ? ECurrencyType.Money_Event : ECurrencyType.Money);
        purses[moneyIndex] -= amount;
        SaveMoneyFile();
        return true;
    }

    bool Refuse(ECurrencyType type)
    {
        SpendRefused?.Invoke(type);
        return false;
    }
}
