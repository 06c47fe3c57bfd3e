using Game.Tutorial;
using Vantrel.Liftdeck.Ads;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Game.Delivery;

/// <summary>The window of the courier's round.</summary>
public sealed class DeliveryView : PrizeWindow
{
    const float Width = 680;

    DeliveryMap map = null!;
    OfferButton forVideo = null!;
    Label done = null!;
    Label timeLeft = null!;
    int shownMinutes;

    public override bool CanOpen => Delivery.DeliveryActive;

    static DeliveryManager Delivery => DeliveryManager.Instance;

    public override void FillWithSample() => Delivery.StartTimer();

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.DELIVERY_TITLE.Locale(), "RibbonBlue", width: Width);
        SceneObject head = body.AddRow("Head", gap: Layouts.Gap / 2);
        head.AddLabel("Hint", LocaleKey.DELIVERY_DESC.Locale(), TextSizes.Small).Soft();
        head.AddSpace();
        head.AddPicture("Clock", "IconClock", 36);
        timeLeft = head.AddLabel("TimeLeft", "", TextSizes.Small);
        map = new DeliveryMap(body);

        SceneObject foot = body.AddRow("Foot");
        forVideo = OfferButton.ForVideo(foot, "DeliveryVideoButton");
        forVideo.Button.OnClick(() => AdsHelper.RewardedVideo.Show(EPlacement.video_bonus, "", _ => Deliver()));
        done = foot.AddPanel("Done", "Well").Rect.Sized(0, Buttons.UsualHeight).Object.Wide().AddText("Text", "");
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Delivery.MarkSeen();
        TutorialManager.Play(ETutorialType.Delivery, 1);
    }

    protected override void OnFrame()
    {
        if (!IsOpen || IsShowRunning || shownMinutes == Delivery.MinutesLeft)
            return;
        if (Delivery.IsOperating)
            Refresh();
        else
            Close();
    }

    protected override void Refresh()
    {
        timeLeft.WriteDays(shownMinutes = Delivery.MinutesLeft);
        map.Show(Delivery.Stops, Delivery.StopsDone);
        bool isOffered = Delivery.HasStopLeft && Delivery.PrizeAt(Delivery.StopsDone).CanArrive;
        forVideo.Show(LocaleKey.DELIVERY_NEXT.Locale(Delivery.StopsDone + 1, Delivery.Stops.Count), isOffered);
        (forVideo.Button.Interactable, done.Object.Parent!.Active) = (true, !isOffered);
        done.Text = (Delivery.HasStopLeft ? LocaleKey.PURSE_FULL : LocaleKey.DELIVERY_DONE).Locale();
    }

    void Deliver()
    {
        gameManager.CompleteRewardAd();
        if (Delivery.Deliver() is not { } prize)
            return;
        AnalyticsHelper.VideoBonus(Delivery.StopsDone, isReceivedThroughIAP: false);
        forVideo.Button.Interactable = false;
        Present(prize, map.RideTo(Delivery.StopsDone));
    }
}
