using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>For some seconds the next grade is had for a few jewels, or without them for a video. No switch decides that.</summary>
public abstract partial class GradeArea
{
    const float adUpgradeAreaRemainTimer = 15;      // seconds

    Routine? offer;

    /// <summary>Runs out with the offer.</summary>
    public ObjectGauge adTimerGauge = null!;

    public sealed override bool IsPaidByVideo => IsADArea;

    /// <summary>It shows, nobody stands on it, and nothing is paid yet that an offer would waste.</summary>
    public bool IsUntouched => IsOnOffer && !enterPlayer && slide.LocalScale.Y == 0;

    protected sealed override EPlacement Placement => EPlacement.best_upgrade;

    /// <summary>Makes the offer as soon as nobody stands here. It does not end under the player's feet either.</summary>
    public void ChangeADArea()
    {
        EndOffer();
        offer = StartRoutine(Offer());
    }

    /// <summary>Adds a sound and particles: here no notes fly, and the station changes only when its new look is chosen.</summary>
    public sealed override void CreateForCheat()
    {
        soundManager.PlayFXWithTaptic(SoundId.BuildComplete);
        Common.Helper.ParticlePlay(ParticleType.BuildEffect, Object.Position);
        base.CreateForCheat();
    }

    protected sealed override void OnCharged()
    {
        if (!gameManager.UseJewelSkipAD())
        {
            base.OnCharged();
            return;
        }

        CreateForCheat();
        OnPaidWithJewels();
    }

    protected virtual void OnPaidWithJewels()
    {
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        IsADArea = false;
    }

    async Steps Offer()
    {
        while (enterPlayer)
            await Wait.NextFrame;
        SwitchPayment(isForVideo: true);
        adTimerGauge.GaugeChange(adUpgradeAreaRemainTimer, startRate: 0, fill: false);
        await Yielders.WaitForSeconds(adUpgradeAreaRemainTimer);
        while (enterPlayer)
            await Wait.NextFrame;
        SwitchPayment(isForVideo: false);
    }

    void EndOffer()
    {
        offer?.Stop();
        SwitchPayment(isForVideo: false);
    }

    void SwitchPayment(bool isForVideo)
    {
        IsADArea = isForVideo;
        ShowKindOfPayment();
    }
}
