using Game.Staff;
using Vantrel.Core;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// What a new star level brings. Money and jewels are the player's at once. A window tells him as soon as the screen is
/// free, see StarLevelUpManager.Window.cs; when he closes it, everything else opens before his eyes.
/// </summary>
public sealed partial class StarLevelUpManager
{
    const string TransactionName = "Star_LevelUp_Reward";

    readonly List<LevelUp> gained = [];
    readonly Queue<LevelUp> _waitFocus = new();

    /// <summary>How many windows wait for their turn.</summary>
    public int GetReservedViewCount() => _waitFocus.Count;

    /// <summary>A level is reached: whatever can be counted is the player's, whether he ever hears of it or not.</summary>
    public void Reward(InstanceSaveData record)
    {
        if (StarLevelHelper.RowOf(record.stageId, record.stageStarLevel) is not { } row)
        {
            Log.Error($"[StarLevelRewardManager.Reward] Failed to open view. id : {StarLevelHelper.GetStarLevelId(record.stageId, record.stageStarLevel)}");
            return;
        }

        // No window tells of another restaurant's level: what that opens is there on arrival.
        var level = LevelUp.Now(record.stageId, row);
        if (record.stageId == gameManager.StageId)
        {
            gained.Add(level);
            record.untoldStarLevels++;
            record.untoldStarMoney = Amount.Fit(record.untoldStarMoney + level.Money);
        }

        record.isRewardNewStage |= row.Rewards.Contains(EStarLevelRewardType.NewStage);
        CurrencyReward(level);
        LevelDraws.TakeItemReward(record.stageId, row);
    }

    /// <summary>Tells of all levels that were reached since the last time, in one window. False when there are none.</summary>
    public bool Open(int stageId)
    {
        if (gained.Count == 0)
            return false;
        _waitFocus.Enqueue(LevelUp.Together(stageId, gained));
        gained.Clear();
        if (_waitFocus.Count == 1)
            App.Coroutine(WaitFocus());
        return true;
    }

    /// <summary>The player is back: he hears of the levels whose window he has not answered.</summary>
    public void RecallUntold(InstanceSaveData record)
    {
        StarLevelInfo[] rows = [.. Enumerable
            .Range(record.stageStarLevel - record.untoldStarLevels + 1, record.untoldStarLevels)
            .Select(level => StarLevelHelper.RowOf(record.stageId, level))
            .OfType<StarLevelInfo>()];
        if (rows.Length == 0)
            return;

        // Earlier versions did not write down the money. To a full purse none may have come.
        if (record.untoldStarMoney == 0)
            record.untoldStarMoney = Amount.Fit(rows.Sum(row => LevelUp.Now(record.stageId, row).Money));
        var levels = new LevelUp(record.stageId, rows, record.untoldStarMoney);
        gained.Add(levels);
        gameManager.Wallet.Untell(gameManager.Wallet.PurseOf(record.stageId), levels.Money);
        gameManager.Jewels.Untell(levels.Jewels);
    }

    /// <summary>The restaurant is left: its windows wait in its record, and must not show up in the next one.</summary>
    public void ForgetUntold()
    {
        gained.Clear();
        _waitFocus.Clear();
    }

    /// <summary>Opens again what a level had opened before the restaurant was left.</summary>
    public static void LoadReward(int stageId, int level)
    {
        if (StarLevelHelper.RowOf(stageId, level) is not { } row)
            return;
        foreach (EStarLevelRewardType reward in LevelRewards.In(row))
            LevelRewards.Give(reward, isLoadReward: true);
    }

    async Steps WaitFocus()
    {
        while (_waitFocus.Count > 0)
        {
            await WindowStack.UntilScreenIsFree;
            if (_waitFocus.TryDequeue(out LevelUp? next))
                Show(next);
        }
    }

    /// <summary>Puts it into the purses without a word: it is counted on the screen when the window closes.</summary>
    static void CurrencyReward(LevelUp level)
    {
        // No window tells of another restaurant's level.
        bool isTold = level.StageId == gameManager.StageId;
        Action<int, long> give = isTold ? gameManager.Wallet.AddUntold : gameManager.Wallet.AddTo;
        foreach ((ECurrencyType currency, long value) in level.Gains)
        {
            switch (currency)
            {
                case ECurrencyType.Money or ECurrencyType.Money_Event:
                    give(gameManager.Wallet.PurseOf(level.StageId), value);
                    AnalyticsHelper.Transaction(TransactionName, moneyGainAmount: value);
                    break;
                case ECurrencyType.Jewel:
                    if (isTold)
                        gameManager.Jewels.AddUntold(value);
                    else
                        gameManager.Jewel += value;
                    AnalyticsHelper.Transaction(TransactionName, gemGainAmount: value);
                    break;
                case ECurrencyType.Token:
                    gameManager.SetToken(gameManager.Token + value);
                    break;
            }
        }
    }
}
