/*
 * Hands the press on its button to InviteFriendsHelper.TryShare, which does the sharing and the
 * paying, and shows the outcome. The close button is locked while the share sheet is out.
 */
using Vantrel.Statics;

namespace Brisolo.InviteFriend.UI;

/// <summary>Asks the player to tell his friends. It closes when the share sheet has answered, whatever that says.</summary>
public sealed class InviteFrieldsPopupView : CallingBackWindow
{
    const float PictureSize = 150;

    Button share = null!;

    public override bool CanOpen => !InviteFriendsHelper.IsAlreadyShared;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.INVITE_FRIENDS_POPUP_TITLE.Locale(), "RibbonBlue", width: 560);
        SceneObject friends = body.AddRow("Friends");
        friends.AddPicture("Cook", "IconCook", PictureSize);
        friends.AddPicture("Heart", "IconHeart", PictureSize / 2).Object.Add<UIScale>(static beat => beat._scaleValue = 1.25f);
        friends.AddPicture("Friend", "IconStaff", PictureSize);
        body.AddParagraph("Text", LocaleKey.INVITE_FRIENDS_POPUP_MSG.Locale());
        string offer = $"{LocaleKey.INVITE_FRIENDS_POPUP_SHARE.Locale()}  <sprite=Picture/IconJewel> +{InviteFriendsHelper.REWARD_JEWEL}";
        share = body.AddButton("ShareButton", ButtonColor.Green, offer).OnClick(Share);
    }

    /// <summary>
    /// Share may have left the button locked when the window last closed.
    /// </summary>
    protected override void OnOpen() => CloseButton.Interactable = true;

    void Share()
    {
        InviteFriendsHelper.TryShare(isPaid =>
        {
            // The jewels are already in the player's account by now; this only concerns what is
            // seen.
            if (isPaid)
                RewardFlights.Jewels(InviteFriendsHelper.REWARD_JEWEL, share.Object);
            Close();
        });
        // Read after TryShare, which sets IsSharing. Without a share sheet the answer comes at
        // once, the flag is false and the button stays usable. A second press during a share gets
        // no answer and leaves it locked.
        CloseButton.Interactable = !InviteFriendsHelper.IsSharing;
    }
}
