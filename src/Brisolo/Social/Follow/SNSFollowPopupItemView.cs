/*
 * Builds one network's card once and fills it afterwards, so the same card can be turned to
 * another network. Show sets the network's name, colours and sign and ends in Refresh, which asks
 * SNSFollowManager for the reward and the followed state and lets one of two buttons be seen. A
 * press on either goes to SNSFollowManager.FollowOrVisit, which gets Refresh as its callback, so
 * that a card which has just paid turns to its followed look.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo.SNSFollow.UI;

/// <summary>The card of one network: what following it pays, or that it is followed.</summary>
public sealed class SNSFollowPopupItemView
{
    const float PlateSize = 92;
    const float ButtonWidth = 210;
    const float ButtonHeight = 76;

    readonly bool isForReward;
    readonly Image plate;
    readonly Image sign;
    readonly Label name;
    readonly Label reward;
    readonly Button following;

    /// <param name="isForReward">The reward is all that it offers: without one, the network counts as followed.</param>
    public SNSFollowPopupItemView(SceneObject column, ESNSType snsType, bool isForReward = false)
    {
        this.isForReward = isForReward;
        SceneObject card = column.AddRowCard("Network");
        plate = card.AddPanel("Plate", "Plate");
        plate.Rect.Sized(PlateSize, PlateSize);
        sign = plate.Object.AddPicture("Sign", "IconPlay", 0.7f * PlateSize);
        SceneObject facts = card.AddColumn("Facts", Anchor.Left, gap: 2);
        name = facts.AddLabel("Name", "", TextSizes.Heading);
        reward = facts.AddLabel("Reward", "");
        FollowButton = AddButton(ButtonColor.Green, LocaleKey.SNS_FWPOPUP_ITEM_FOLLOW);
        following = AddButton(ButtonColor.White, LocaleKey.SNS_FWPOPUP_ITEM_FOLLOWING);
        Show(snsType);

        // Both buttons share this handler; FollowOrVisit decides between paying and only visiting.
        // The network is read at the press, not captured here, so a card that Show has turned to
        // another network follows that one.
        Button AddButton(ButtonColor color, string textKey) => card.AddButton("Button", color, textKey.Locale(), width: ButtonWidth, height: ButtonHeight)
            .OnClick(() => SNSFollowManager.FollowOrVisit(SNSTypeEnum, FollowButton!.Object, Refresh));
    }

    public ESNSType SNSTypeEnum { get; private set; }

    public Button FollowButton { get; }

    public void Show(ESNSType snsType)
    {
        (SNSTypeEnum, name.Text) = (snsType, snsType.ToString());
        (FollowButton.Object.Name, following.Object.Name) = ($"Follow{snsType}Button", $"Following{snsType}Button");
        (plate.Color, sign.Picture) = snsType switch
        {
            ESNSType.Youtube => (Inks.Coral, Pictures.Get("IconPlay")),
            ESNSType.Tiktok => (Inks.Blue, Pictures.Get("IconMusic")),
            _ => (Inks.Purple, Pictures.Get("IconHeart")),
        };
        // Comes last, because it looks up the state of the network set above.
        Refresh();
    }

    public void Refresh()
    {
        int money = SNSFollowManager.GetFollowCoinReward();
        // With a reward of 0, an unfollowed network counts as followed on a card made for the
        // reward, but keeps its follow button on a card of the list.
        bool isFollowing = SNSFollowManager.GetIsFollowing(SNSTypeEnum) || (isForReward && money == 0);
        (FollowButton.Object.Active, following.Object.Active) = (!isFollowing, isFollowing);
        reward.Text = isFollowing
            ? LocaleKey.SNS_FWSGPOPUP_FOLLOWING.Locale()
            : Amounts.OfStage(gameManager.Wallet.NewestStage, gameManager.Wallet.WhatFits(gameManager.MaxMoneyIndex, money));
    }
}
