using Brisolo.InviteFriend;
using Brisolo.InviteFriend.UI;
using Brisolo.Roulette;
using Brisolo.SMSFollow.UI;
using Brisolo.SNSFollow;
using Game.Tutorial;

namespace Brisolo;

/// <summary>The buttons of the features that run by the calendar. Each waits for its feature, see <see cref="FeatureButton.Opens"/>.</summary>
public sealed class FeatureButtons
{
    readonly SceneObject column;

    // Made when first shown: a desktop can neither share nor follow, and never has them.
    InviteFriendsButton? invite;
    SNSFollowButton? share;

    internal FeatureButtons(SceneObject column)
    {
        this.column = column;
        Roulette = new FeatureButton(column, "RouletteButton", "IconWheel", ETutorialType.Roulette);
        Delivery = new FeatureButton(column, "DeliveryButton", "IconScooter", ETutorialType.Delivery);
    }

    public FeatureButton Roulette { get; }

    public FeatureButton Delivery { get; }

    public void ShowInvite(bool isUnlocked)
    {
        if (isUnlocked && InviteFriendsHelper.ShareSheet != null)
            (invite ??= new InviteFriendsButton(column)).Open();
        else
            invite?.Close();
    }

    public void ShowShare()
    {
        if (SNSFollowManager.Links.Count > 0)
            (share ??= new SNSFollowButton(column)).Open();
    }

    /// <summary>The usual wheel can always be spun; the special one pays double, and costs a video.</summary>
    public void RefreshRouletteIcon(ERouletteType curType, bool canSpinRv) =>
        (Roulette.RedDot.Active, Roulette.Caption.Text) = curType == ERouletteType.Special ? (canSpinRv, "x2") : (true, "");
}
