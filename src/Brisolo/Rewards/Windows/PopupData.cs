using Vantrel.Statics;

namespace Brisolo;

/// <summary>A window that waits for its turn: rewards with their amounts, or the id of a skin as the only amount.</summary>
public readonly record struct PopupData(ERewardPopupType popupType, ERewardType[] rewardType, int[] rewardValue, bool isForceOpen, bool isMaxMoney);
