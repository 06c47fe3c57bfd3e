/*
 * Forwards calls for the HUD buttons to whatever owns them: show and boing effects run as routines
 * from HudButtons, while the roulette and delivery buttons are locked and unlocked through
 * FeatureButtons. OnWake assigns both the focus goal button and FeatureButtons, so these methods
 * need it to have run.
 */
using Brisolo.Game.UI;

namespace Brisolo;

/// <summary>The buttons at the edges of the screen.</summary>
public sealed partial class UIManager
{
    /// <summary>
    /// OnWake hides it right after adding it, so it stays off until OpenFocusGoalButton.
    /// </summary>
    Button _focusGoalButton = null!;

    public FeatureButtons FeatureButtons { get; private set; } = null!;

    public void ShowBtn(UiRect button) => StartRoutine(HudButtons.IShowBtn(button));

    public void BoingBtn(UiRect button) => StartRoutine(HudButtons.IBoingBtn(button));

    public void ChangeMap() => Rv.GameCtrl.inst.EndGifts();

    public void OpenFocusGoalButton() => _focusGoalButton.Object.Active = true;

    public void CloseFocusGoalButton() => _focusGoalButton.Object.Active = false;

    public void ActiveRouletteBtn(bool active) => FeatureButtons.Roulette.Unlock(active);

    public void OpenDeliveryButtonUI(bool isAnimation) => FeatureButtons.Delivery.Unlock(isUnlocked: true, isAnimation);

    public void CloseDeliveryButtonUI() => FeatureButtons.Delivery.Unlock(isUnlocked: false);

    public void RefreshDeliveryTimer(TimeSpan remainingTime) => FeatureButtons.Delivery.ShowTimeLeft(remainingTime);

    public void OnClickSettingButton() => Windows.Open<SettingView>();
}
