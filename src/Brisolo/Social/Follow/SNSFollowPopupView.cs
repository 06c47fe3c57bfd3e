/*
 * Lists the networks of SNSFollowManager in their order there. The cards are made in Build and
 * only refreshed in OnOpen; the purse counter shown on opening is taken back on closing.
 */
using Vantrel.Statics;

namespace Brisolo.SNSFollow.UI;

/// <summary>All networks, a card for each.</summary>
public sealed class SNSFollowPopupView : CallingBackWindow
{
    SNSFollowPopupItemView[] _itemViews = [];

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.SNS_FWPOPUP_TITLE.Locale(), "RibbonBlue");
        body.AddParagraph("Text", LocaleKey.SNS_FWPOPUP_FOLLOWUS.Locale());
        _itemViews = [.. SNSFollowManager.Networks.Select(type => new SNSFollowPopupItemView(body, type))];
    }

    protected override void OnOpen()
    {
        uiManager.Counters.ShowNewestPurse(isOpen: true);
        // A network may have been followed from the single offer since, and the reward depends on
        // the last opened stage, so what the cards showed before can be out of date.
        Array.ForEach(_itemViews, static item => item.Refresh());
    }

    protected override void OnClose()
    {
        uiManager.Counters.ShowNewestPurse(isOpen: false);
        base.OnClose();
    }
}
