using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>Pads that ask for a video instead of money, when the remote switch allows it.</summary>
public abstract partial class PaidArea
{
    const float ChargeSeconds = 2;
    const float EmptySeconds = 0.2f;

    /// <summary>What is shown instead of the price.</summary>
    public SceneObject? adObject;
    public SceneObject? adSlide;

    public bool IsADArea { get; set; }

    public virtual bool IsPaidByVideo => IsADArea && adObject.Exists() && gameManager.ABCreateAD == 1;

    protected virtual EPlacement Placement => EPlacement.open_table;

    /// <summary>Completes the purchase without money: for a cheat, a video or jewels, or because it is free.</summary>
    public virtual void CreateForCheat()
    {
        SetPaid();
        StarLevelManager.AddExp(Rules.Stars);
        Settle();
        OnFilled();
    }

    protected async Steps FillForFree(float seconds)
    {
        try
        {
            HideGuide(isWanted: true);
            await slide.TweenScaleY(FullSlide, seconds).Ease(Ease.Linear).UntilDone;
            CreateForCheat();
        }
        finally
        {
            HidesGuide = false;
        }
    }

    /// <summary>The gauge is full. However the video ends, it is empty again afterwards.</summary>
    protected virtual void OnCharged() => AdsHelper.RewardedVideo.Show(Placement, "", _ => CreateForVideo(), EmptyVideoGauge);

    protected void ShowKindOfPayment()
    {
        if (adSlide.Exists())
        {
            Tweens.Kill(adSlide);
            adSlide.LocalScale = adSlide.LocalScale with { Y = 0 };
        }

        costObject.Active = !IsPaidByVideo;
        adObject?.Active = IsPaidByVideo;
        adSlide?.Active = IsPaidByVideo;
    }

    async Steps CreateAD()
    {
        await adSlide!.TweenScaleY(FullSlide, ChargeSeconds).Ease(Ease.Linear).UntilDone;
        OnCharged();
    }

    void CreateForVideo()
    {
        CreateForCheat();
        gameManager.CompleteRewardAd();
        AnalyticsForStageData.SetShowRewardAdCount(Placement);
        VirtualJoystick.Instance?.JoystickClear();
    }

    void EmptyVideoGauge()
    {
        if (!IsPaidByVideo)
            return;
        Tweens.Kill(adSlide!);
        adSlide!.TweenScaleY(0, EmptySeconds);
    }
}
