/*
 * Hands calls about money, jewels and offline earnings on to Wallet, JewelWallet and
 * OfflineEarnings, so that callers need only the GameManager. Each of the three is asked of
 * GameFeatures at its first use and then kept in its property. Values, events and results pass
 * straight through, and no amount is stored here. A few members go elsewhere: the money unit comes
 * from StageManager, saving money runs SaveInstanceData, and the welcome-back check belongs to
 * WelcomeBack.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Forwards: money, jewels, and what is earned while nobody plays.</summary>
public sealed partial class GameManager
{
    /// <summary>
    /// Taken from JewelWallet at compile time, so the number is changed there and reading it needs
    /// no wallet instance.
    /// </summary>
    public const int AD_JEWEL_USE_VALUE = JewelWallet.AD_JEWEL_USE_VALUE;
    public const int JEWEL_GUIDE_COUNT = JewelWallet.JEWEL_GUIDE_COUNT;

    /// <summary>
    /// The first read looks the wallet up and the backing field keeps it; while the lookup gives
    /// null, the next read tries again. Once kept, a wallet registered later is not noticed here.
    /// </summary>
    public Wallet Wallet => field ??= GameFeatures.Get<Wallet>();
    public JewelWallet Jewels => field ??= GameFeatures.Get<JewelWallet>();
    public OfflineEarnings Offline => field ??= GameFeatures.Get<OfflineEarnings>();

    /// <summary>
    /// Handlers are attached to Wallet's own event, so this class holds no list of them and can't
    /// raise it. To unsubscribe, pass an equal delegate; a freshly written lambda would not match.
    /// </summary>
    public event Action? MoneyChange { add => Wallet.MoneyChange += value; remove => Wallet.MoneyChange -= value; }
    public event Action? MaxMoneyChange { add => Wallet.MaxMoneyChange += value; remove => Wallet.MaxMoneyChange -= value; }
    public event Action<ECurrencyType>? SpendRefused { add => Wallet.SpendRefused += value; remove => Wallet.SpendRefused -= value; }
    public int CurMoneyIndex => Wallet.CurMoneyIndex;
    public int GetMainMoneyIndex => Wallet.GetMainMoneyIndex;
    public int CurEventMoneyIndex => Wallet.CurEventMoneyIndex;
    public int MaxMoneyIndex => Wallet.MaxMoneyIndex;
    public int MoneyCount => Wallet.MoneyCount;
    /// <summary>
    /// A compound write runs both accessors: with 100 in it, Money += 50 reads 100 from Wallet and
    /// then sets 150 there.
    /// </summary>
    public long Money { get => Wallet.Money; set => Wallet.Money = value; }
    public long MainMoney { get => Wallet.MainMoney; set => Wallet.MainMoney = value; }
    public long MaxMainMoney { get => Wallet.MaxMainMoney; set => Wallet.MaxMainMoney = value; }
    public long EventMoney { get => Wallet.EventMoney; set => Wallet.EventMoney = value; }
    public long GetMoney(int moneyIndex) => Wallet.GetMoney(moneyIndex);
    public void SetMoney(long value) => Wallet.SetMoney(value);
    /// <summary>
    /// The default for showEffect that counts for callers of this method is the false written here,
    /// since the value is always passed on explicitly.
    /// </summary>
    public void AddMoneyWithSave(long amount, bool showEffect = false) => Wallet.AddMoneyWithSave(amount, showEffect);
    public void AddMainMoneyWithSave(long amount) => Wallet.AddMainMoneyWithSave(amount);
    public void AddMaxMainMoneyWithSave(long amount) => Wallet.AddMaxMainMoneyWithSave(amount);
    public void AddEventMoneyWithSave(long amount) => Wallet.AddEventMoneyWithSave(amount);
    public bool UseMoney(int moneyIndex, long amount) => Wallet.UseMoney(moneyIndex, amount);
    public bool UseMainMoney(long amount) => Wallet.UseMainMoney(amount);
    public bool UseEventMoney(long amount) => Wallet.UseEventMoney(amount);
    public bool UseMaxMoney(long amount) => Wallet.UseMaxMoney(amount);
    public void DeleteEventData(int stageId) => Wallet.DeleteEventData(stageId);
    public int MoneyUnit => StageManager.MoneyUnit;
    /// <summary>
    /// Saves through SaveInstanceData of this class, not through a method of Wallet.
    /// </summary>
    public void SaveMoneyFile() => SaveInstanceData();

    public event Action? JewelChange { add => Jewels.JewelChange += value; remove => Jewels.JewelChange -= value; }
    public event Action? TokenChange { add => Jewels.TokenChange += value; remove => Jewels.TokenChange -= value; }
    public long Jewel { get => Jewels.Jewel; set => Jewels.Jewel = value; }
    public long UnusableJewel { get => Jewels.UnusableJewel; set => Jewels.UnusableJewel = value; }
    public long Token { get => Jewels.Token; set => Jewels.Token = value; }
    public int Ticket { get => Jewels.Ticket; set => Jewels.Ticket = value; }
    public long TicketExchangeCount => Jewels.TicketExchangeCount;
    public void SetJewel(long value) => Jewels.SetJewel(value);
    public void SetToken(long value) => Jewels.SetToken(value);
    public bool UseJewel(long amount) => Jewels.UseJewel(amount);
    public bool UseJewelSkipAD() => Jewels.UseJewelSkipAD();
    public bool UseToken(long amount) => Jewels.UseToken(amount);
    /// <summary>
    /// Takes an int although Jewel is a long, so a single call can add 2,147,483,647 at most and a
    /// long amount needs a cast.
    /// </summary>
    public void AddJewelNoChangeUI(int addValue) => Jewels.AddJewelNoChangeUI(addValue);
    public bool SaveJewelTokenFile() => Jewels.SaveJewelTokenFile();
    public void TellOfCurrencies() => CurrencyFiles.TellOfCurrencies();

    public int OfflineMinMinutes => Offline.OfflineMinMinutes;
    public int OfflineMaxMinutes => Offline.OfflineMaxMinutes;
    public int OfflineSeconds => Offline.OfflineSeconds;
    public int CurStageOfflineReward => Offline.CurStageOfflineReward;
    public void StageOfflineRewardInit() => Offline.StageOfflineRewardInit();
    public void OfflineRewardCheck() => WelcomeBack.OfflineRewardCheck();
    public void GetStageOfflineReward(int stageId, int rate) => Offline.GetStageOfflineReward(stageId, rate);
    /// <summary>
    /// Fills in the restaurant the player is in at the moment of the call; StageId is read anew
    /// each time.
    /// </summary>
    public void GetCurStageOfflineReward(int rate) => GetStageOfflineReward(StageId, rate);
    /// <summary>
    /// Fixes the rate at 2 and leaves the rest to GetStageOfflineReward, as the method above does
    /// with the current restaurant.
    /// </summary>
    public void GetStageOfflineRewardDouble(int stageId) => GetStageOfflineReward(stageId, 2);
}
