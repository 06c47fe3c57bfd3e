namespace Rv;

/// <summary>The testers' panel: money, jewels, and a switch for all adverts that takes effect when the panel closes.</summary>
public sealed class ToolsPopUp : Component
{
    public Button _btnAd = null!;
    public Label _textAd = null!;
    public Button _btnGold = null!;
    public Button _btnDiamond = null!;

    bool changedAdsToggle;
    bool isOpenAD = true;

    public void OnClickAd()
    {
        (isOpenAD, changedAdsToggle) = (!isOpenAD, true);
        ShowAdState();
    }

    public void OnClickGold() => Singletons.gameManager.PlayMoneyCheat();

    public void OnClickDiamond() => Singletons.gameManager.TicketCheat();

    protected override void OnWake()
    {
        _btnAd.Clicked += OnClickAd;
        _btnGold.Clicked += OnClickGold;
        _btnDiamond.Clicked += OnClickDiamond;
    }

    protected override void OnEnable()
    {
        changedAdsToggle = false;
        ShowAdState();
    }

    protected override void OnDisable()
    {
        if (changedAdsToggle)
            GameTest.isSkipVideoAd = GameTest.isSkipPlaqueAd = GameTest.skipLoadmsg = AD.noAd = !isOpenAD;
    }

    void ShowAdState() => _textAd.Text = "当前的广告状态为" + (isOpenAD ? "开" : "关");
}
