using System.Text.Json.Nodes;
using Brisolo.Save;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// What each restaurant has earned while nobody played in it. A record's <c>lastConnectTime</c> says up to when its
/// income is counted; while the player is there, every save moves that on, so only his absence pays. A restaurant earns
/// from its first sale on.
/// </summary>
public sealed class OfflineEarnings : IFeature, ITellsState
{
    readonly Dictionary<int, int> _stageOfflineReward = [];
    bool isPlayerThere;

    public int OfflineMinMinutes => 5;              // a shorter look at another window earns nothing

    public int OfflineMaxMinutes => OfflineIncome.MostMinutes;

    /// <summary>How long the player was away from the current stage.</summary>
    public int OfflineSeconds { get; private set; }

    /// <summary>What waits in the current stage. Events earn nothing by themselves.</summary>
    public int CurStageOfflineReward => StoredIn(gameManager.StageId);

    /// <summary>What waits in a stage, before any multiplier. Older versions let stages earn that nobody had ever entered.</summary>
    public int StoredIn(int stageId) =>
        gameManager.GetInstanceData(stageId) is { HasSold: true } ? _stageOfflineReward.GetValueOrDefault(stageId) : 0;

    /// <summary>The same as the player is told: with all that multiplies it when it is paid.</summary>
    public long ShownFor(int stageId) => StoredIn(stageId) * TimesPaid(rate: 1);

    /// <summary>As much of that as the restaurant's purse can take.</summary>
    public long CollectableIn(int stageId) => Collectable(stageId, TimesPaid(rate: 1)) * TimesPaid(rate: 1);

    /// <summary>Whether the purse can take twice of what waits.</summary>
    public bool CanBeDoubled(int stageId) => StoredIn(stageId) > 0 && Collectable(stageId, TimesPaid(rate: 2)) == StoredIn(stageId);

    public bool IsFull(int stageId) => StoredIn(stageId) >= OfflineIncome.GetMaxReward(stageId);

    public bool IsBeingPlayed(int stageId) => isPlayerThere && stageId == gameManager.StageId;

    /// <summary>A stage that has just opened begins to earn.</summary>
    public void StartEarning(int stageId)
    {
        if (gameManager.GetInstanceData(stageId) is { } record && record.lastConnectTime == default)
            CountUpTo(record, Calendar.UtcNow);
    }

    /// <summary>Counts what all other stages have earned. A full one has nothing to count until it is collected.</summary>
    public void StageOfflineRewardInit()
    {
        for (int stageId = 0; stageId < gameManager.StageCount; stageId++)
        {
            if (stageId != gameManager.StageId && Earns(gameManager.InstanceData[stageId]) && !IsFull(stageId))
                StageOfflineRewardRefresh(stageId);
        }
    }

    /// <summary>Stores the whole units that have passed; the one that has begun goes on counting. Gives what waits now.</summary>
    public int StageOfflineRewardRefresh(int stageId)
    {
        if (IsBeingPlayed(stageId) || gameManager.GetInstanceData(stageId) is not { } record || !Earns(record))
            return StoredIn(stageId);

        long units = OfflineIncome.UnitsSince(record.lastConnectTime);
        if (record.lastConnectTime > Calendar.UtcNow)
            CountUpTo(record, Calendar.UtcNow);
        if (units == 0 || gameManager.IsEventStage(stageId))
            return StoredIn(stageId);

        CountUpTo(record, record.lastConnectTime.AddSeconds(units * OfflineIncome.OFFLINE_REWARD_UNIT));
        Store(stageId, OfflineIncome.After(StoredIn(stageId), units, OfflineIncome.GetOfflineRewardPlus(stageId)));
        return StoredIn(stageId);
    }

    /// <summary>
    /// Pays what waits in a stage into that stage's purse, <paramref name="rate"/> times over. What doesn't fit goes on waiting.
    /// </summary>
    public void GetStageOfflineReward(int stageId, int rate) => Collect(stageId, TimesPaid(rate));

    /// <summary>The same <paramref name="timesPaid"/>, as it was promised: a doubling may end while he watches the video for it.</summary>
    public void Collect(int stageId, long timesPaid)
    {
        StageOfflineRewardRefresh(stageId);
        long collected = Collectable(stageId, timesPaid);
        if (collected == 0)
            return;
        Store(stageId, (int)(StoredIn(stageId) - collected));
        gameManager.Wallet.AddTo(gameManager.Wallet.PurseOf(stageId), collected * timesPaid);
    }

    /// <summary>How many times what is stored is paid out now.</summary>
    public static long TimesPaid(int rate) => (long)rate * gameManager.OfflineRewardDouble * gameManager.Multipliers.OfMoney;

    public void GetStageOfflineRewardAll(int rate)
    {
        for (int stageId = 0; stageId < gameManager.StageCount; stageId++)
            GetStageOfflineReward(stageId, rate);
    }

    /// <summary>What waits in a stage is gone, unpaid.</summary>
    internal void Forget(int stageId) => Store(stageId, 0);

    /// <summary>From now on saves leave the time alone: a game that is ended in the background has earned all the same.</summary>
    internal void PlayerLeaves() => isPlayerThere = false;

    /// <summary>Stores the income of his absence at once, before a save can move the time on.</summary>
    internal void PlayerReturns(int leastSeconds)
    {
        if (!isPlayerThere && gameManager.CurInstanceData is { } record && Earns(record))
        {
            OfflineSeconds = Amount.Fit(OfflineIncome.UnitsSince(record.lastConnectTime) * OfflineIncome.OFFLINE_REWARD_UNIT);
            if (OfflineSeconds >= leastSeconds)
                StageOfflineRewardRefresh(gameManager.StageId);
        }

        isPlayerThere = true;
    }

    void IFeature.Load()
    {
        for (int stageId = 0; stageId < gameManager.StageCount; stageId++)
            _stageOfflineReward[stageId] = Preferences.GetIntWithin(KeyOf(stageId), 0, int.MaxValue);
    }

    void IFeature.EnterStage() => PlayerReturns(leastSeconds: 0);

    Steps IFeature.Run() => CheckOfflineReward();

    void IFeature.LeaveStage()
    {
        if (gameManager.CurInstanceData is { } record)
            CountUpTo(record, Calendar.UtcNow);
        PlayerLeaves();
    }

    void ITellsState.TellState(JsonObject state) => state["offline"] = new JsonArray([.. _stageOfflineReward.Values]);

    static bool Earns(InstanceSaveData record) => record.HasSold && record.lastConnectTime != default;

    static string KeyOf(int stageId) => $"Stage_{stageId}_offlineReward";

    static void CountUpTo(InstanceSaveData record, DateTime time)
    {
        record.lastConnectTime = time;
        StoredDate.Write($"Stage_{record.stageId}_lastConnectTime", time, TextForms.DateAndTime);
        if (record.stageId != gameManager.StageId)
            record.SaveLastConnectTime();
    }

    /// <summary>How much of what is stored the purse can take: only whole parts are paid, and the rest goes on waiting.</summary>
    long Collectable(int stageId, long timesPaid) =>
        gameManager.Wallet.WhatFits(gameManager.Wallet.PurseOf(stageId), StoredIn(stageId) * timesPaid) / timesPaid;

    void Store(int stageId, int amount) => Preferences.SetInt(KeyOf(stageId), _stageOfflineReward[stageId] = amount);

    async Steps CheckOfflineReward()
    {
        while (true)
        {
            StageOfflineRewardInit();
            await Yielders.WaitForSeconds(OfflineIncome.OFFLINE_REWARD_UNIT);
        }
    }
}
