/*
 * Shows the rolling offer as a path of cards and takes its front card by claim, purchase or video.
 * Take chooses the way; Buy and WatchVideo come back through ClaimPaid, while Claim asks
 * RollingOfferManager to book the card and then starts GetReward, which plays the opening and
 * moves the path on. The manager holds the real state; period and shownMinutes only remember what
 * the window last showed, so that OnFrame can notice a change. isBusy is shared by these steps:
 * while it is set, taps are ignored and OnFrame neither closes the window nor refreshes the timer.
 */
using Brisolo.Shop;
using Game.Tutorial;
using Rv;
using Vantrel.Statics;
using Vantrel.Util.STM;
using Card = Vantrel.Statics.RollingOfferData.RollingOffer;

namespace Game.RollingOffer;

/// <summary>The window of the rolling offer. A card is paid out the moment it is taken; all that follows is show.</summary>
public sealed class RollingOfferView : Window
{
    const float Width = 680;

    OfferPath path = null!;
    Label _txtTimer = null!;
    Label round = null!;
    Label hint = null!;
    DateTime period;
    int shownMinutes;
    bool isBusy;        // a card is being paid for or opened, and no other can be taken

    /// <summary>The card whose turn it is.</summary>
    public RollingOfferForm? CurOffer => path.First;

    public override bool CanOpen => RollingOfferManager.IsOpen;

    protected override bool IsAtRest => !isBusy;

    public override void FillWithSample() => RollingOfferManager.TimeCheck();

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.ROLLING_OFFER_TITLE.Locale(), "RibbonRed", width: Width);
        SceneObject head = body.AddRow("Head", gap: Layouts.Gap / 2);
        round = head.AddLabel("Round", "", TextSizes.Body);
        hint = head.AddLabel("Hint", "", TextSizes.Small).Soft();
        head.AddSpace();
        head.AddPicture("Clock", "IconClock", 36);
        _txtTimer = head.AddLabel("TimeLeft", "", TextSizes.Small);
        path = new OfferPath(body, Take);
        // The handler redraws the cards already in the path and the hint; it doesn't load a new
        // list, which is the work of SetList.
        Follow(static () => (RollingOfferManager.CurGroup, RollingOfferManager.CurOrder, Prize.Conditions), ShowWhatArrives);
    }

    protected override void OnOpen()
    {
        (period, isBusy) = (RollingOfferManager.OpenedDate, false);
        uiManager.ActiveCurrencyAtRollingOffer(true);
        SetList(init: true);
        RefreshTimer();

        // The hand never makes anybody watch a video.
        if (RollingOfferManager.IsNextFree)
            TutorialManager.Play(ETutorialType.RollingOffer, 1);
    }

    /// <summary>
    /// Stopping the routines can end GetReward before it clears isBusy, which is why OnOpen sets
    /// the flag to false again.
    /// </summary>
    protected override void OnClose()
    {
        StopAllRoutines();
        gameManager.TellOfCurrencies();
        uiManager.ActiveCurrencyAtRollingOffer(false);
    }

    // A screen that opens over it cuts the show off.
    protected override void OnEnable()
    {
        // The card was booked before its show began, so nothing has to be paid here. But the rest
        // of GetReward won't run, and with isBusy left set Take would refuse each tap; the list is
        // therefore built anew from the manager.
        if (IsOpen && isBusy)
        {
            isBusy = false;
            gameManager.TellOfCurrencies();
            SetList(init: true);
        }
    }

    protected override void OnFrame()
    {
        if (isBusy || !IsOpen)
            return;

        // Reached only when not busy, so a period that ends during a show closes the window after
        // the show.
        if (period != RollingOfferManager.OpenedDate)
            Close();
        else if (shownMinutes != RollingOfferManager.MinutesLeft)
            RefreshTimer();
    }

    void RefreshTimer() => _txtTimer.WriteDays(shownMinutes = Math.Max(RollingOfferManager.MinutesLeft, 0));

    void SetList(bool init)
    {
        round.Text = LocaleKey.ROLLING_OFFER_ROUND.Locale(RollingOfferManager.CurGroup, RollingOfferDataHelper.GetGroupCount());
        path.SetList(RollingOfferManager.Cards, init);
        ShowHint();
    }

    void ShowWhatArrives()
    {
        path.Refresh();
        ShowHint();
    }

    void ShowHint()
    {
        // With no card left there is nothing that could fail to arrive, so the ordinary hint is
        // shown.
        bool canArrive = CurOffer == null || RollingOfferManager.CanArrive(CurOffer.OfferData);
        hint.Text = (canArrive ? LocaleKey.ROLLING_OFFER_TITLE2 : LocaleKey.PURSE_FULL).Locale();
    }

    void Take(RollingOfferForm form)
    {
        if (isBusy)
            return;

        // The order matters: a card out of turn is turned away first, and a full purse is reported
        // before the store is asked for money.
        if (form != CurOffer)
            SimpleToastMessage.Show(LocaleKey.ROLLING_OFFER_LOCK.Locale());
        else if (form.IsForSale && !RollingOfferManager.CanArrive(form.OfferData))
            SimpleToastMessage.Show(LocaleKey.PURSE_FULL.Locale());
        else if (RollingOfferManager.IsForVideo(form.OfferData))
            WatchVideo(form, form.OfferData);
        else if (form.IsForSale)
            Buy(form, form.OfferData);
        else
            Claim(form, form.OfferData);
    }

    void Buy(RollingOfferForm form, Card card)
    {
        isBusy = true;
        StoreSide.Current.Buy(form.productName, isBought =>
        {
            // Cleared before ClaimPaid, because the show started there sets the flag again;
            // clearing it afterwards would allow taps in the middle of the show.
            isBusy = false;
            if (isBought)
                ClaimPaid(form, card);
        });
    }

    void WatchVideo(RollingOfferForm form, Card card) => AD.OpenVideo(AD.AdNames.box_mfzs, () =>
    {
        gameManager.CompleteRewardAd();
        ClaimPaid(form, card);
    });

    /// <summary>The period may have ended while the video played or the shop was asked: what is paid for is given all the same.</summary>
    void ClaimPaid(RollingOfferForm form, Card card)
    {
        if (Claim(form, card))
            return;
        // Claim has refused, so no show will follow, and the currencies have to be told of here.
        RollingOfferManager.Give(card);
        gameManager.TellOfCurrencies();
    }

    /// <summary>
    /// The result says whether the manager booked the card, not whether the show is over. When the
    /// window isn't live no routine is started, and the currencies are told of at once.
    /// </summary>
    bool Claim(RollingOfferForm form, Card card)
    {
        if (!RollingOfferManager.Claim(card))
            return false;

        if (IsLive)
        {
            Taptic.Light();
            TutorialManager.Play(ETutorialType.RollingOffer, 2);
            StartRoutine(GetReward(form));
        }
        else
        {
            gameManager.TellOfCurrencies();
        }

        return true;
    }

    async Steps GetReward(RollingOfferForm form)
    {
        isBusy = true;
        await form.GetReward();
        await path.RemoveFirst();
        // An empty path in the same period means that the manager's current cards can be loaded as
        // the next list. If the period has changed, the path stays empty and OnFrame closes the
        // window once isBusy is cleared.
        if (CurOffer == null && period == RollingOfferManager.OpenedDate)
            SetList(init: false);
        isBusy = false;
    }
}
