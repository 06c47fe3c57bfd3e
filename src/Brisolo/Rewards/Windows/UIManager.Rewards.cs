namespace Brisolo;

/// <summary>The windows of rewards, as they were last filled. To tell of something new, see <see cref="RewardPopupManager"/>.</summary>
public sealed partial class UIManager
{
    public void OpenGetRewardPopup(bool isForceOpen) => PopupView.Open(EPopupView.GET_REWARD, isStack: isForceOpen);

    public void CloseGetRewardPopup() => PopupView.Close(EPopupView.GET_REWARD);

    public void OpenSkinUnlockPopup(bool isForceOpen) => PopupView.Open(EPopupView.SKIN_UNLOCK, isStack: isForceOpen);

    public void CloseSkinUnlockPopup() => PopupView.Close(EPopupView.SKIN_UNLOCK);
}
