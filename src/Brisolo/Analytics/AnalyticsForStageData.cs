using Brisolo.Save;
using Vantrel.Liftdeck.Ads;
using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo;

/// <summary>Counts how the game is played, in the preferences and in the stages' records. Nothing of it leaves the computer.</summary>
public static partial class AnalyticsForStageData
{
    const string InterstitialKey = "interstitialCount";
    const string FirstUserKey = "FirstUser_Using_AnalyticsForStageData";
    const int FirstEventStage = StageManager.EVENT_STAGE_START_ID;

    static double playTime;     // after six days a float no longer notices a frame

    /// <summary>This player has been counted from his very first step.</summary>
    public static bool IsEnableUser { get; private set; }

    /// <summary>Seconds that such a player has played. Nothing stores them, so each run counts anew.</summary>
    public static float PlayTime => (float)playTime;

    static IEnumerable<InstanceSaveData> Records => gameManager.InstanceData.Concat(gameManager.EventInstanceData);

    public static void Init()
    {
        playTime = Preferences.GetFloat("playTime");
        if (!Preferences.Has(FirstUserKey) && gameManager.InstanceData is [{ stageProgress: 0 }, ..])
            Preferences.SetBool(FirstUserKey, true);
        IsEnableUser = Preferences.GetBool(FirstUserKey);
    }

    public static void Update() => playTime += IsEnableUser ? Clock.SmoothDelta : 0;

    /// <summary>Counts a video that was watched to the end.</summary>
    public static void SetShowRewardAdCount(EPlacement placement) => CountUp(VideoKey(placement, gameManager.IsEventStage()));

    public static int GetShowRewardAdCount(EPlacement placement, bool isEvent) => Preferences.GetInt(VideoKey(placement, isEvent));

    /// <summary>Only those in the first restaurant and the first event are of interest.</summary>
    public static void SetInterstitialAdCount()
    {
        if (gameManager.StageId is 0 or FirstEventStage)
            CountUp(InterstitialKey);
    }

    public static int GetInterstitialCount() => Preferences.GetInt(InterstitialKey);

    public static void SetBuyIAPList(EProductName productName) => CountUp($"{productName}_IAP");

    public static int GetBuyIAPList(EProductName productName) => Preferences.GetInt($"{productName}_IAP");

    /// <summary>Counts what was sold in the restaurant that the player is in.</summary>
    public static void AddSellFoodCount(ItemType type, int amount) => AddSold(gameManager.CurInstanceData, type, amount);

    public static void AddSellFoodCount(int stageId, ItemType type, int amount) => AddSold(RecordOf(stageId), type, amount);

    public static IReadOnlyDictionary<ItemType, int> GetSellFoodCount() => gameManager.CurInstanceData?.sellFoodCount ?? [];

    public static int GetSellFoodCount(ItemType type) => GetSellFoodCount().GetValueOrDefault(type);

    public static long GetSellFoodAllCount() => Records.SelectMany(static record => record.sellFoodCount.Values).Sum(static count => (long)count);

    public static void AddSellPackageCount(int amount) => AddPackages(gameManager.CurInstanceData, amount);

    public static void AddSellPackageCount(int stageId, int amount) => AddPackages(RecordOf(stageId), amount);

    public static int GetSellPackageCount() => gameManager.CurInstanceData?.sellPackageCount ?? 0;

    internal static void CountUp(string key) => Preferences.SetInt(key, Preferences.GetInt(key) + 1);

    internal static void Reset() => (IsEnableUser, playTime) = (false, 0);

    // Not GetInstanceData, which takes a stage that it does not know for the first.
    static InstanceSaveData? RecordOf(int stageId) => Records.FirstOrDefault(record => record.stageId == stageId);

    static void AddSold(InstanceSaveData? record, ItemType type, int amount) =>
        record?.sellFoodCount[type] = StoredRange.Amount.Add(record.sellFoodCount.GetValueOrDefault(type), amount);

    static void AddPackages(InstanceSaveData? record, int amount) => record?.sellPackageCount = StoredRange.Amount.Add(record.sellPackageCount, amount);

    static string VideoKey(EPlacement placement, bool isEvent) => $"{(isEvent ? "Event_" : "")}{placement}_Count";
}
