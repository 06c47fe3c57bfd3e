using Zt;

namespace Rv;

/// <summary>For shops that want a login, and the player's consent to their terms, before the game begins. A desktop wants neither.</summary>
public sealed class MyLoginScene : Component
{
    const string ConsentKey = "duigou";
    const float TipSeconds = 1.5f;

    /// <summary>The tick in the box.</summary>
    public SceneObject duigouImg = null!;
    public SceneObject tip = null!;
    public Label msgTipTxt = null!;
    public SceneObject loginBtns = null!;
    public SceneObject Bg = null!;
    public SceneObject enterGameTxt = null!;

    /// <summary>Without it the scene passes straight on to the game.</summary>
    public bool IsFirstLogin;

    bool duigouStatus;

    /// <summary>The player has agreed and wants to log in. Whoever does that answers with <see cref="LoginCallBack"/>.</summary>
    public bool ckickLogin { get; private set; }

    /// <summary>Consent is stored only with a login that succeeds.</summary>
    public void ClickDuiGou()
    {
        duigouImg.Active = duigouStatus = !duigouStatus;
        Log.Info("duigouStatus=>" + duigouStatus);
    }

    public void ClickYSZC()
    {
        Log.Info("隐私政策");
        Platform.OpenPrivacyPolicy();
    }

    public void ClickYHYX()
    {
        Log.Info("用户协议");
        Platform.OpenUserAgreementByWeb();
    }

    public void LoginBtnClick(bool isWx)
    {
        if (duigouStatus)
            ckickLogin = true;
        else if (!tip.Active)
            StartRoutine(ShowTip("请先勾选用户协议与隐私政策"));
    }

    public void LoginCallBack(bool success, string response)
    {
        StopAllRoutines();
        if (!success)
        {
            ckickLogin = false;
            StartRoutine(ShowTip(WebRequest.IsInternetReachable ? "登录失败" : "登录失败，请检查网络"));
            return;
        }

        tip.Active = loginBtns.Active = Bg.Active = false;
        enterGameTxt.Active = true;
        Preferences.SetInt("firstLogin", 1);
        Preferences.SetInt(ConsentKey, 1);
        Scenes.Load(GameScenes.Boot);
    }

    protected override void OnWake()
    {
        GameCtrl.inst.InitShowStore();
        duigouStatus = Preferences.GetInt(ConsentKey) == 1;
        MyGameTj.LoadingShow();
        if (!IsFirstLogin)
            Scenes.Load(GameScenes.Boot);
    }

    protected override void OnStart()
    {
        tip.Active = enterGameTxt.Active = false;
        duigouImg.Active = duigouStatus;
        loginBtns.Active = Bg.Active = IsFirstLogin;
    }

    async Steps ShowTip(string text)
    {
        (msgTipTxt.Text, tip.Active) = (text, true);
        await Wait.Seconds(TipSeconds);
        tip.Active = false;
    }
}
