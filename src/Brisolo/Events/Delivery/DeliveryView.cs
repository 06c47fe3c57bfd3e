/*
 * Shows the round and lets the player send the courier to the next stop, free or for a video. A
 * button leads to SetOff, which checks that its offer still holds; Deliver then asks the manager
 * for the prize and presents it along with the scooter's ride. Refresh reads the whole state from
 * the manager again, so the window keeps no progress of its own.
 */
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
    OfferButton free = null!;
    Label hint = null!;
    Label done = null!;
    Label timeLeft = null!;

    public override bool CanOpen => Delivery.DeliveryActive;

    static DeliveryManager Delivery => DeliveryManager.Instance;

    public override void FillWithSample() => Delivery.StartTimer();

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.DELIVERY_TITLE.Locale(), "RibbonBlue", width: Width);
        SceneObject head = body.AddRow("Head", gap: Layouts.Gap / 2);
        hint = head.AddLabel("Hint", "", TextSizes.Small).Soft();
        head.AddSpace();
        head.AddPicture("Clock", "IconClock", 36);
        timeLeft = head.AddLabel("TimeLeft", "", TextSizes.Small);
        map = new DeliveryMap(body);

        SceneObject foot = body.AddRow("Foot");
        forVideo = OfferButton.ForVideo(foot, "DeliveryVideoButton");
        forVideo.Button.OnClick(() => SetOff(isFree: false));
        free = OfferButton.Free(foot, "DeliveryFreeButton");
        free.Button.OnClick(() => SetOff(isFree: true));
        // Time and prize conditions are both followed, since the time left and the amounts on the
        // houses depend on them.
        Follow(static () => (Delivery.MinutesLeft, Prize.Conditions), Refresh);
        // The field holds the text inside the panel, which is why Refresh switches the text's
        // parent on and off.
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
        // A round that ends during a prize show leaves the window open until the show is over.
        if (IsOpen && !IsShowRunning && !Delivery.IsOperating)
            Close();
    }

    protected override void Refresh()
    {
        timeLeft.WriteDays(Delivery.MinutesLeft);
        map.Show(Delivery.Stops, Delivery.StopsDone);
        // The stop to come is counted from 1: with 2 of 5 done, the text gets 3 and 5.
        string next = LocaleKey.DELIVERY_NEXT.Locale(Delivery.StopsDone + 1, Delivery.Stops.Count);
        forVideo.Show(next, Delivery.HasStopLeft && !Delivery.IsNextFree);
        free.Show(next, Delivery.IsNextFree);
        // Undoes the lock that Deliver puts on both buttons.
        forVideo.Button.Interactable = free.Button.Interactable = true;
        hint.Text = (Delivery.IsNextFree ? LocaleKey.PURSE_FULL : LocaleKey.DELIVERY_DESC).Locale();
        (done.Text, done.Object.Parent!.Active) = (LocaleKey.DELIVERY_DONE.Locale(), !Delivery.HasStopLeft);
    }

    /// <summary>
    /// An offer that no longer matches only refreshes the window; the player must press again, so
    /// no video starts for a stop that has become free.
    /// </summary>
    void SetOff(bool isFree)
    {
        // The purse may have changed since the button was shown.
        if (isFree != Delivery.IsNextFree)
            Refresh();
        else if (isFree)
            Deliver();
        else
            AdsHelper.RewardedVideo.Show(EPlacement.video_bonus, "", _ => DeliverForVideo());
    }

    void DeliverForVideo()
    {
        gameManager.CompleteRewardAd();
        // The video is counted only if a stop was really served, and with the number of stops done
        // after it.
        if (Deliver())
            AnalyticsHelper.VideoBonus(Delivery.StopsDone, isReceivedThroughIAP: false);
    }

    bool Deliver()
    {
        // Without a prize there is no ride, and the buttons stay usable.
        if (Delivery.Deliver() is not { } prize)
            return false;
        // Locked before the show begins, so a second press can't deliver another stop during the
        // ride.
        forVideo.Button.Interactable = free.Button.Interactable = false;
        // The count is read after the delivery and relies on it being raised by then: going from 2
        // to 3 done, the scooter rides from stop 2 to stop 3.
        Present(prize, map.RideTo(Delivery.StopsDone));
        return true;
    }
}
