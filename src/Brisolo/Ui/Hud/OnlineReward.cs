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
    long much, little;

    public bool IsOffered => onlineRewardUI is { Object.Active: true };

    public void Offer()
    {
        long onlineNum = Math.Max(gameManager.Money, LeastOnlineNum);
        much = gameManager.Wallet.WhatFits(gameManager.CurMoneyIndex, onlineNum / ShareForVideo);
        little = gameManager.Wallet.WhatFits(gameManager.CurMoneyIndex, onlineNum / ShareForNothing);
        onlineRewardUI ??= BuildView();
        if (much == 0)
        {
            onlineRewardUI.Object.Active = false;
            return;
        }

        onlineRewardUI.Write(much, little, AD.IsVideoReady(Video));

        // A card that still waits only gets the new amounts: its buttons must not go from under the player's finger.
        if (IsOffered)
            return;
        onlineRewardUI.Show();
        StartRoutine(HudButtons.WaitOpenCloseButton(onlineRewardUI.Free.Object, offshow: false));
    }

    protected override void OnWake() => gameManager.ChangeStageEvent += FollowStage;

    protected override void OnDestroy() => gameManager?.ChangeStageEvent -= FollowStage;

    protected override void OnFrame()
    {
        GameCtrl publisher = GameCtrl.inst;
        if (publisher.CanOnLineTime_B && publisher.IsCreateTable)
            onLineTime += Clock.Delta;

        // The purse fills up while the card waits.
        if (IsOffered && !gameManager.Wallet.HasRoom(gameManager.CurMoneyIndex, much))
            Offer();
        if (publisher.zdcp_Time <= 0 || onLineTime <= publisher.zdcp_Time)
            return;
        Log.Trace($"在线奖励=》{publisher.zdcp_Time}");
        onLineTime = 0;
        Offer();
    }

    /// <summary>A card that waits offers what suits the purse that it will fill: money of one restaurant is a fortune in another.</summary>
    void FollowStage()
    {
        if (IsOffered)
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

    void OnlineReward_AD()
    {
        long promised = much;
        AD.OpenVideo(Video, () => GetOnlineReward(promised));
    }

    void OnlineReward_Close() => GetOnlineReward(little);

    void OnlineReward_Jewel()
    {
        if (gameManager.UseJewelSkipAD())
            GetOnlineReward(much);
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
