namespace Vantrel.Core;

/// <summary>
/// What the framework remembers about the player: whether adverts are gone, which launch this is, and counters that
/// other games of the kit use. The record itself is in User.UserData.cs.
/// </summary>
public static partial class User
{
    const string FILENAME_BIGCOIN = "UserData_BigCoin";

    static UserData? _data;
    static BigInteger _bigCoin;
    static bool _dirty;

    /// <summary>The player bought adverts away, or that time is over.</summary>
    public static event Action? RefreshNoAds;

    public static bool IsInitialize => _data != null;

    public static int Stage
    {
        get => Data.stage;
        set => Change(ref Data.stage, value);
    }

    public static bool NoAds
    {
        get => Data.no_ads;
        set
        {
            if (Data.no_ads == value)
                return;
            Change(ref Data.no_ads, value);
            RefreshNoAds?.Invoke();
        }
    }

    /// <summary>Whether a rewarded advert has ever paid out.</summary>
    public static bool IsRewardShown
    {
        get => Data.is_reward_shown;
        set => Change(ref Data.is_reward_shown, value);
    }

    static UserData Data => _data ??= UserData.LoadFromLocal();

    /// <summary>Reads the record, again if need be.</summary>
    public static void Init(bool dataClear)
    {
        if (dataClear || _data == null)
            _data = UserData.LoadFromLocal();
        _bigCoin = FileSaveUtil.Load(FILENAME_BIGCOIN, BigInteger.Parse);
        _dirty = false;
        Storage.AddKeeper(UserData.FILE_NAME, Save);
    }

    /// <summary>Saves what has changed.</summary>
    public static void Save()
    {
        if (!_dirty)
            return;
        Data.SaveToLocal();
        FileSaveUtil.Save(FILENAME_BIGCOIN, _bigCoin.ToString());
        _dirty = false;
    }

    internal static void Reset()
    {
        (_data, _bigCoin, _dirty, LastLoseCoin) = (null, 0, false, 0);
        (RefreshNoAds, OnChangedCoinEvent, OnChangeBigCoinEvent) = (null, null, null);
    }

    static void Change<T>(ref T member, T value)
    {
        member = value;
        _dirty = true;
    }
}
