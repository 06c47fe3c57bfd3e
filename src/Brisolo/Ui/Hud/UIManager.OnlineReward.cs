/*
 * Offers money after enough counted play time. CountOnlineTime gathers the time and opens the
 * window, OnlineRewardUIOpen fixes the sum, and each button ends in GetOnlineReward with its share
 * of it. BuildOnlineReward must run first.
 */
using Rv;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>Now and then there is some money for whoever keeps playing.</summary>
public sealed partial class UIManager
{
    const string Video = "double_mfzs";
    const string TooFewJewels = "钻石不足";
    const long LeastOnlineNum = 150;
    const int ShareForVideo = 3;
    const int ShareForNothing = 30;
    const int FlyingNotes = 10;

    OnlineRewardView onlineRewardUI = null!;
    float onLineTime;
    long onlineNum;

    public void OnlineRewardUIOpen()
    {
        // Kept in a field so that the payout equals what was shown, even if the purse changes
        // meanwhile. With 900 money the offers are 300 and 30; with 60 the minimum of 150 applies,
        // giving 50 and 5.
        onlineNum = Math.Max(Game.Money, LeastOnlineNum);
        onlineRewardUI.Show(onlineNum / ShareForVideo, onlineNum / ShareForNothing);
        // Jewels are offered only when no video is ready, so one of the two buttons shows, never
        // both.
        bool isVideoReady = AD.IsVideoReady(Video);
        (onlineRewardUI.ADButton.Object.Active, onlineRewardUI.JewelButton.Object.Active) = (isVideoReady, !isVideoReady);
        StartRoutine(WaitOpenCloseButton(onlineRewardUI.GetButton.Object, offshow: false));
    }

    void BuildOnlineReward()
    {
        onlineRewardUI = OnlineRewardView.Build(hud);
        onlineRewardUI.ADButton.Clicked += () => AD.OpenVideo(Video, () => GetOnlineReward(onlineNum / ShareForVideo));
        onlineRewardUI.JewelButton.Clicked += OnlineReward_Jewel;
        onlineRewardUI.GetButton.Clicked += () => GetOnlineReward(onlineNum / ShareForNothing);
    }

    void CountOnlineTime()
    {
        GameCtrl publisher = GameCtrl.inst;
        if (publisher.CanOnLineTime_B && publisher.IsCreateTable && !onlineRewardUI.Object.Active)
            onLineTime += Clock.Delta;
        // A limit of 0 or less switches the offer off.
        if (publisher.zdcp_Time <= 0 || onLineTime <= publisher.zdcp_Time)
            return;
        // Starts the next wait from zero.
        onLineTime = 0;
        OnlineRewardUIOpen();
    }

    void OnlineReward_Jewel()
    {
        if (Game.UseJewelSkipAD())
            GetOnlineReward(onlineNum / ShareForVideo);
        else
            SimpleToastMessage.Show(TooFewJewels);
    }

    void GetOnlineReward(long num)
    {
        Game.AddMoneyWithSave(num);
        onlineRewardUI.Object.Active = false;
        ShowEarning(FlyingNotes);
    }
}
