/*
 * Collects the tester's choice about adverts in isOpenAD and writes it to the four advert flags
 * only in OnClose, while the money and jewel buttons act at once through gameManager.
 */
namespace Rv;

/// <summary>The publisher's window for its testers: money, jewels, and a switch for all adverts that takes effect when it closes.</summary>
public sealed class ToolsPopUp : Window
{
    const float ButtonWidth = 440;

    Label _textAd = null!;
    bool changedAdsToggle;
    /// <summary>
    /// Begins as true without asking the flags, and keeps the last choice from one opening to the
    /// next.
    /// </summary>
    bool isOpenAD = true;

    public void OnClickAd()
    {
        (isOpenAD, changedAdsToggle) = (!isOpenAD, true);
        ShowAdState();
    }

    public void OnClickGold() => gameManager.PlayMoneyCheat();

    public void OnClickDiamond() => gameManager.TicketCheat();

    protected override void Build()
    {
        SceneObject body = AddFrame("Tools", "RibbonRed", width: 540);
        _textAd = body.AddButton("ToolsAdvertsButton", ButtonColor.Blue, ButtonWidth, Buttons.UsualHeight)
            .OnClick(OnClickAd).Write("", TextSizes.Body, "IconAd");
        body.AddButton("ToolsMoneyButton", ButtonColor.White, "Money", "IconMoneyBag", ButtonWidth).OnClick(OnClickGold);
        body.AddButton("ToolsJewelsButton", ButtonColor.White, "Jewels", "IconJewels", ButtonWidth).OnClick(OnClickDiamond);
    }

    protected override void OnOpen()
    {
        changedAdsToggle = false;
        ShowAdState();
    }

    protected override void OnClose()
    {
        // Without a tap the flags stay as they are. One tap makes isOpenAD false and all four
        // flags true; two taps bring it back to true and set all four to false.
        if (changedAdsToggle)
            GameTest.isSkipVideoAd = GameTest.isSkipPlaqueAd = GameTest.skipLoadmsg = AD.noAd = !isOpenAD;
    }

    void ShowAdState() => _textAd.Text = "当前的广告状态为" + (isOpenAD ? "开" : "关");
}
