using Brisolo.InviteFriend.UI;
using Vantrel.Liftdeck.Analytics;

namespace Brisolo.InviteFriend;

/// <summary>Pays a few jewels, once, to whoever tells a friend of the game.</summary>
public static class InviteFriendsHelper
{
    public const int REWARD_JEWEL = 3;

    const string KEY_IS_ALREADY_SHARED = "kx_ifh_ias";
    const string Subject = "Brisolo!";

    /// <summary>Shares a subject with the game's link, and tells whether the player went through with it. Set by a platform that can.</summary>
    public static Action<string, Action<bool>>? ShareSheet { get; set; }

    public static bool IsAlreadyShared => Preferences.Has(KEY_IS_ALREADY_SHARED);

    /// <summary>The share sheet has not answered yet.</summary>
    internal static bool IsSharing { get; private set; }

    public static void ShowPopup(Action? onHideCallback)
    {
        if (CallingBackWindow.Show<InviteFrieldsPopupView>(onHideCallback))
            AnalyticsHelper.Offer(EOfferId.Invite, EInteractionType.Seen);
    }

    public static void HidePopup() => uiManager.Windows.Close<InviteFrieldsPopupView>();

    /// <param name="doneCallback">Told whether the jewels were paid. Not called while another share is under way.</param>
    public static void TryShare(Action<bool> doneCallback)
    {
        if (IsSharing)
            return;
        IsSharing = !IsAlreadyShared && ShareSheet != null;
        if (IsSharing)
            ShareSheet!(Subject, isShared => doneCallback(OnCallbackShare(isShared)));
        else
            doneCallback(false);
    }

    internal static void Reset() => (ShareSheet, IsSharing) = (null, false);

    static bool OnCallbackShare(bool isShared)
    {
        IsSharing = false;
        if (!isShared || IsAlreadyShared)
            return false;
        Preferences.SetInt(KEY_IS_ALREADY_SHARED, 1);
        gameManager.Jewel += REWARD_JEWEL;
        return true;
    }
}
