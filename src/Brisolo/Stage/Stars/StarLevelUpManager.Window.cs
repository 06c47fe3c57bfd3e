/*
 * Tells of one LevelUp at a time. WaitFocus calls Show, which keeps the level in shown and hands
 * the view its callbacks. The level's own money and jewels went into the purses before that, so
 * Double pays only a second share. Answer settles the save record, while Close brings the counters
 * up to date and opens the rewards.
 */
using Game.Tutorial;
using Vantrel.Liftdeck.Ads;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The window that tells of a level. In it the player may double what he got.</summary>
public sealed partial class StarLevelUpManager
{
    StarLevelUpView? _view;
    LevelUp? shown;
    bool isDouble;

    /// <summary>The window is open.</summary>
    public bool IsOpenView => shown != null;

    /// <summary>
    /// When no view comes back, shown is null and the level stays untold in the record, so
    /// RecallUntold can bring it up again.
    /// </summary>
    void Show(LevelUp next)
    {
        _view = uiManager.Windows.Open<StarLevelUpView>(view =>
        {
            view.Init(Double, CurrencyRewardWithAd, Answer, Close);
            view.Refresh(next, AdsHelper.RewardedVideo.IsReady(EPlacement.starlv_x2));
        });
        (shown, isDouble) = (_view == null ? null : next, false);
        uiManager.Counters.Reveal(ECurrencyType.Jewel);
    }

    void Double()
    {
        CurrencyReward(shown!);
        // Set before the view closes, because Close reads it to choose the sum that it tells.
        isDouble = true;
        Answer();
        _view!.Close();
    }

    /// <summary>The player has chosen. A window that closes without this comes again.</summary>
    void Answer()
    {
        InstanceSaveData record = gameManager.CurInstanceData!;
        // One window may tell of several levels: with 3 untold and 2 rows here, 1 remains.
        record.untoldStarLevels -= shown!.Rows.Count;
        record.untoldStarMoney = Amount.Fit(record.untoldStarMoney - shown.Money);
        gameManager.SaveInstanceData();
    }

    void CurrencyRewardWithAd(bool isAd)
    {
        if (isAd)
        {
            DoubleForVideo(shown!);
        }
        else if (gameManager.UseJewelSkipAD())
        {
            AnalyticsHelper.Transaction(TransactionName, spentAmount: GameManager.AD_JEWEL_USE_VALUE);
            Double();
        }
        else
        {
            CurrencyButtonView.TellOfTooFewJewels();
        }
    }

    void DoubleForVideo(LevelUp level) => AdsHelper.RewardedVideo.Show(EPlacement.starlv_x2, "", isWatched =>
    {
        // The video may end after the window has closed or moved on to another level; then nothing
        // is paid.
        if (!isWatched || shown != level)
            return;
        Double();
        VirtualJoystick.Instance?.JoystickClear();
    });

    void Close()
    {
        if (shown is not { } level)
            return;
        // Cleared first, so that a second call returns at the guard above.
        shown = null;
        _view!.ShowEffect(isDouble);
        int times = isDouble ? 2 : 1;
        // The purse already holds this money, only the telling was held back: 500 doubled is told
        // as 1000.
        gameManager.Wallet.Tell(gameManager.Wallet.PurseOf(level.StageId), times * level.Money);
        gameManager.Jewels.Tell(times * level.Jewels);
        gameManager.TellOfCurrencies();

        foreach (EStarLevelRewardType reward in level.Rewards)
        {
            if (LevelRewards.Give(reward, isLoadReward: false) is { ActiveInHierarchy: true } place)
                followCamera.Focus(place);
        }

        gameManager.StageProgressCheck();
        BattlePathManager.Instance.RefreshRedDot();
        TutorialManager.StartWhenFree(ETutorialType.BattlePath);
    }
}
