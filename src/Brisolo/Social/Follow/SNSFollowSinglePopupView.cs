/*
 * Shows a single card for whichever network Offer was last given. Offer has to come before
 * opening: CanOpen refuses while the network is Unknown, and OnOpen turns the card to it and
 * reports the offer as seen.
 */
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo.SNSFollow.UI;

/// <summary>Offers one network, with a present that hops for joy.</summary>
public sealed class SNSFollowSinglePopupView : CallingBackWindow
{
    const float PresentSize = 170;
    const float Hop = 18;

    SNSFollowPopupItemView card = null!;

    public ESNSType LastVisibleSNSType { get; private set; } = ESNSType.Unknown;

    public override bool CanOpen => LastVisibleSNSType != ESNSType.Unknown;

    public override void FillWithSample() => Offer(ESNSType.Instagram);

    internal void Offer(ESNSType snsType) => LastVisibleSNSType = snsType;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.SNS_FWPOPUP_TITLE.Locale(), "RibbonBlue");
        body.AddBox("Present").Sized(PresentSize, PresentSize).Object.AddPicture("Gift", "IconGift", PresentSize)
            .Object.Add<UIJump>(static jump => jump._height = Hop);
        body.AddParagraph("Text", LocaleKey.SNS_FWSGPOPUP_MESSAGE.Locale());
        // Instagram only fills the card until OnOpen shows the offered network.
        card = new SNSFollowPopupItemView(body, ESNSType.Instagram, isForReward: true);
    }

    protected override void OnClose()
    {
        uiManager.Counters.ShowNewestPurse(isOpen: false);
        base.OnClose();
    }

    protected override void OnOpen()
    {
        uiManager.Counters.ShowNewestPurse(isOpen: true);
        card.Show(LastVisibleSNSType);
        // OfferOf parses the network's name as an EOfferId, so a network offered here needs a
        // member of the same name there, or this throws.
        AnalyticsHelper.Offer(SNSFollowManager.OfferOf(LastVisibleSNSType), EInteractionType.Seen);
    }
}
