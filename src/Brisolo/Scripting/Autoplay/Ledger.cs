namespace Brisolo.Scripting;

/// <summary>Notes what the plain player buys, whether he went for it by himself or followed an arrow.</summary>
sealed class Ledger
{
    /// <summary>Pads that he has set out for, as they were then: a paid one already asks for its next price.</summary>
    readonly List<(PaidArea Pad, int TimesPaid, long Price, bool IsForVideo)> visited = [];

    (Offer Offer, long MoneyBefore)? ordered;

    internal List<Purchase> Bought { get; } = [];

    /// <summary>He is about to go to a place, which may be a pad.</summary>
    internal void Watch(SceneObject? place)
    {
        if (place?.GetInChildren<PaidArea>() is { IsOnOffer: true } pad && !visited.Exists(visit => visit.Pad == pad))
            visited.Add((pad, pad.TimesPaid, pad.WholeMoneyPrice, pad.IsPaidByVideo));
    }

    /// <summary>He is about to press the button that buys. It counts only if it costs him something.</summary>
    internal void Watch(Offer offer) => ordered = (offer, gameManager.Money);

    internal void Update()
    {
        UpdateOrder();
        foreach ((PaidArea pad, int _, long price, bool isForVideo) in visited.Where(IsSold))
            Note(pad.Object.Name, price, isForVideo);
        visited.RemoveAll(static visit => IsSold(visit) || !visit.Pad.Exists());
    }

    void UpdateOrder()
    {
        // A video takes its time.
        if (ordered is not (var offer, var before) || offer.IsGivenForVideo?.Invoke() == false)
            return;
        bool isForVideo = offer.IsGivenForVideo != null;
        if (isForVideo || gameManager.Money < before || offer.Price == 0)
            Note(offer.Name, offer.Price, isForVideo);
        ordered = null;
    }

    static bool IsSold((PaidArea Pad, int TimesPaid, long Price, bool IsForVideo) visit) => visit.Pad.TimesPaid > visit.TimesPaid;

    void Note(string name, long price, bool isForVideo) =>
        Bought.Add(new Purchase(Clock.Now, gameManager.StageId, name, isForVideo ? 0 : price, isForVideo));
}
