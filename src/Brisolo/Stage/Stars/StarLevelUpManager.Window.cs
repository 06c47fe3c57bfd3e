using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The window that tells of a level. In it the player may double what he got.</summary>
public sealed partial class StarLevelUpManager
{
    const string WatchedForDouble = "level_win_mfzs";

    StarLevelUpView? _view;
    LevelUp? shown;

    /// <summary>The window is open.</summary>
    public bool IsOpenView => shown != null;

    void Show(LevelUp next)
    {
        Game.UnusableJewel = 0;
        if (!_view.Exists())
            _view = StarLevelUpView.Build(Singletons.uiManager.PopupView.Layer);
        bool isFirst = next is { StageId: 0, Level: 1 };
        _view.Open(next, isFirst ? DoubleForFree : null, Rv.AD.IsVideoReady(WatchedForDouble) ? DoubleForVideo : null, DoubleForJewels, () => Close(isDouble: false));
        shown = next;
    }

    void DoubleForFree()
    {
        CurrencyReward(shown!);
        Close(isDouble: true);
    }

    void DoubleForVideo() => AdsHelper.RewardedVideo.Show(EPlacement.starlv_x2, "", isWatched =>
    {
        if (!isWatched || shown == null)
            return;
        DoubleForFree();
        VirtualJoystick.Instance?.JoystickClear();
    });

    void DoubleForJewels()
    {
        if (Game.UseJewelSkipAD())
            DoubleForFree();
    }

    void Close(bool isDouble)
    {
        if (shown is not { } level)
            return;
        shown = null;
        _view!.Close(isDouble);
        Game.TellOfCurrencies();
        foreach (EStarLevelRewardType reward in level.Rewards)
        {
            if (LevelRewards.Give(reward, isLoadReward: false) is { ActiveInHierarchy: true } place)
                Singletons.followCamera.Focus(place);
        }

        Game.StageProgressCheck();
    }
}
