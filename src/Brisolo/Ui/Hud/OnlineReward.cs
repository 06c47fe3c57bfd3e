using Rv;

namespace Brisolo;

/// <summary>Now and then there is some money for whoever keeps playing: a little for nothing, ten times as much for a video or jewels.</summary>
public sealed class OnlineReward : Component
{
    const string Video = AD.AdNames.double_mfzs;
    const long LeastOnlineNum = 150;
    const int ShareForVideo = 3;
    const int ShareForNothing = 30;
    const int FlyingNotes = 10;

    OnlineRewardView? onlineRewardUI;
    float onLineTime;
    long onlineNum;

    public bool IsOffered => onlineRewardUI is { Object.Active: true };

    public void Offer()
    {
        onlineNum = Math.Max(gameManager.Money, LeastOnlineNum);
        onlineRewardUI ??= BuildView();
        onlineRewardUI.Write(onlineNum / ShareForVideo, onlineNum / ShareForNothing, AD.IsVideoReady(Video));

        // A card that still waits only gets the new amounts: its buttons must not go from under the player's finger.
        if (IsOffered)
            return;
        onlineRewardUI.Show();
        StartRoutine(HudButtons.WaitOpenCloseButton(onlineRewardUI.Free.Object, offshow: false));
    }

    protected override void OnFrame()
    {
        GameCtrl publisher = GameCtrl.inst;
        if (publisher.CanOnLineTime_B && publisher.IsCreateTable)
            onLineTime += Clock.Delta;
        if (publisher.zdcp_Time <= 0 || onLineTime <= publisher.zdcp_Time)
            return;
        Log.Trace($"在线奖励=》{publisher.zdcp_Time}");
        onLineTime = 0;
        Offer();
    }

    OnlineRewardView BuildView()
    {
        var view = new OnlineRewardView(uiManager.Places.Cards);
        view.ForVideo.Button.Clicked += OnlineReward_AD;
        view.ForJewels.Button.Clicked += OnlineReward_Jewel;
        view.Free.Clicked += OnlineReward_Close;
        return view;
    }

    void OnlineReward_AD() => AD.OpenVideo(Video, () => GetOnlineReward(onlineNum / ShareForVideo));

    void OnlineReward_Close() => GetOnlineReward(onlineNum / ShareForNothing);

    void OnlineReward_Jewel()
    {
        if (gameManager.UseJewelSkipAD())
            GetOnlineReward(onlineNum / ShareForVideo);
        else
            CurrencyButtonView.TellOfTooFewJewels();
    }

    void GetOnlineReward(long num)
    {
        // A video may end after the reward was taken in another way.
        if (!IsOffered)
            return;
        onlineRewardUI!.Object.Active = false;
        gameManager.AddMoneyWithSave(num);
        uiManager.ShowEarning(FlyingNotes);
    }
}
