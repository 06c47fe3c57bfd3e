using Vantrel.Liftdeck.Analytics;

namespace Brisolo;

/// <summary>The offer of the gift on which the cook stands. However it closes, the gift's time runs on and the wait for the next begins.</summary>
public abstract class GiftView : OfferSheet
{
    static readonly (EPopupView Popup, EOfferId Offer)[] ByKind =
    [
        (EPopupView.MONEY, EOfferId.Money_Floor),
        (EPopupView.MOVESPEED, EOfferId.Speed_Floor),
        (EPopupView.CAPACITY, EOfferId.Capacity_Floor),
    ];

    BoostArea? selectedBoostArea;

    public override bool CanOpen => selectedBoostArea is { IsShown: true, CanArrive: true };

    public static void Open(BoostArea gift) => uiManager.Windows.Open(KindOf(gift.Kind), window => ((GiftView)window).selectedBoostArea = gift);

    /// <summary>Gives the gift on which the cook stands, if it is of that kind.</summary>
    public static void Give(ADObject kind)
    {
        if (uiManager.Windows.Get(KindOf(kind)) is GiftView { selectedBoostArea: { IsShown: true } gift })
            Give(gift);
    }

    /// <summary>Closes the offer of this gift, and no other's.</summary>
    public static void Close(BoostArea gift)
    {
        WindowKind kind = KindOf(gift.Kind);
        if (uiManager.Windows.IsOpen(kind) && uiManager.Windows.Get(kind) is GiftView view && view.selectedBoostArea == gift)
            view.Close();
    }

    /// <summary>Without a gift, as in the gallery, it shows the plainest of its kind.</summary>
    protected abstract void Fill(BoostArea? gift);

    protected sealed override OfferButton AddTakeButton(SceneObject body) => OfferButton.ForVideo(body, "GiftADButton");

    protected sealed override void Build()
    {
        base.Build();
        Follow(static () => gameManager.Multipliers.OfMoney, () => Fill(selectedBoostArea));
    }

    protected sealed override void OnOpen()
    {
        Fill(selectedBoostArea);
        if (selectedBoostArea is { } gift)
            AnalyticsHelper.Offer(ByKind[(int)gift.Kind].Offer, EInteractionType.Seen);
    }

    protected sealed override void OnClose()
    {
        if (selectedBoostArea is not { } gift)
            return;
        selectedBoostArea = null;
        gift.PlayTween();
        gameManager.Gifts.Restart(gift.Kind);
    }

    // The gift is remembered here: the sheet may be closed before the video is over.
    protected sealed override void Take()
    {
        if (selectedBoostArea is { } gift)
            BoostVideo.Show(gift.Placement, () => Give(gift));
    }

    static void Give(BoostArea gift)
    {
        gift.Grant();
        AnalyticsHelper.Offer(ByKind[(int)gift.Kind].Offer, EInteractionType.Click);
        gift.Object.Active = false;
    }

    static WindowKind KindOf(ADObject kind) => WindowTable.Find(ByKind[(int)kind].Popup)!;
}
