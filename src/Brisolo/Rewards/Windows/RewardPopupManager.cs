using Vantrel.Core;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Tells the player what he was given, one window at a time. The giving is done before: these windows only show it.
/// An entry stays in line until its window appears, so none is lost when everything is closed for a change of stage.
/// </summary>
public static class RewardPopupManager
{
    static readonly List<PopupData> popupWait = [];
    static readonly Wait UntilOneMayOpen = Wait.Until(static () => NextInTurn() >= 0);

    static Routine? _rewardPopupOpenWait;

    public static GetRewardPopup? GetRewardPopup => Windows?.Get<GetRewardPopup>();

    public static SkinUnlockPopup? SkinUnlockPopup => Windows?.Get<SkinUnlockPopup>();

    static WindowStack? Windows => uiManager?.Windows;

    /// <summary>With <paramref name="isForceOpen"/> it opens over whatever is on the screen, as after a purchase.</summary>
    public static void GetRewardOpen(
        ERewardType[] rewardType, int[] rewardValue, bool isForceOpen = false, bool isMaxMoney = false, float delay = 0, bool ignoreTimeScale = false) =>
        Enqueue(new PopupData(ERewardPopupType.Reward, [.. rewardType], [.. rewardValue], isForceOpen, isMaxMoney), delay, ignoreTimeScale);

    public static void SkinUnlockOpen(int id, bool isForceOpen = false, bool isMaxMoney = false, float delay = 0, bool ignoreTimeScale = false) =>
        Enqueue(new PopupData(ERewardPopupType.SkinUnlock, [ERewardType.Unknown], [id], isForceOpen, isMaxMoney), delay, ignoreTimeScale);

    internal static void Reset()
    {
        popupWait.Clear();
        _rewardPopupOpenWait = null;
    }

    static void Enqueue(PopupData entry, float delay, bool ignoreTimeScale)
    {
        if (delay > 0)
        {
            Tweens.Sequence().Wait(delay).Call(() => Enqueue(entry, 0, ignoreTimeScale)).RealTime(ignoreTimeScale).Id(Kit.TweenId);
            return;
        }

        popupWait.Add(entry);
        App.SwapCoroutine(ref _rewardPopupOpenWait, ShowInTurn());
    }

    static async Steps ShowInTurn()
    {
        while (popupWait.Count > 0)
        {
            await UntilOneMayOpen;
            int place = NextInTurn();
            PopupData entry = popupWait[place];
            popupWait.RemoveAt(place);
            if (entry.popupType == ERewardPopupType.SkinUnlock)
                Windows!.Open<SkinUnlockPopup>(window => window.Fill(entry.rewardValue[0]));
            else
                Windows!.Open<GetRewardPopup>(window => window.Fill(entry));
            Taptic.Light();
        }
    }

    /// <summary>The place in line of the entry that may open now, or -1. A forced one need not wait behind one that waits for a free screen.</summary>
    static int NextInTurn()
    {
        if (Windows is not { } windows || gameManager.isLoading || ShowsReward(windows))
            return -1;
        return WindowStack.IsScreenFree ? 0 : popupWait.FindIndex(static entry => entry.isForceOpen);
    }

    static bool ShowsReward(WindowStack windows)
    {
        for (int i = 0; i < windows.Shown.Count; i++)
        {
            if (windows.Shown[i] is Brisolo.GetRewardPopup or Brisolo.SkinUnlockPopup)
                return true;
        }

        return false;
    }
}
