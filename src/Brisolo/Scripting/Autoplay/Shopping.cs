namespace Brisolo.Scripting;

/// <summary>
/// The chores that spend money: always on the cheapest thing, on the floor or in a panel. He watches a video
/// only for what money will never buy.
/// </summary>
public static class Shopping
{
    public static IEnumerable<Errand> Buy(Habits habits) =>
        ForSale(habits).TakeWhile(static thing => thing.Price <= gameManager.Money).Select(static thing => thing.Errand);

    /// <summary>Money may lie about until it is enough for something.</summary>
    public static IEnumerable<Errand> CollectWhatIsMissing(Habits habits)
    {
        long lying = Places.Nearest<MoneyArea>().Sum(static pile => (long)pile.MoneyCountForData * pile.moneyValueOffset);
        long inAll = gameManager.Money + (lying * gameManager.MoneyUnit);
        (long Price, Errand)[] wanted = [.. ForSale(habits).Where(static thing => thing.Price > gameManager.Money).Take(1)];
        return wanted is [var next] && next.Price <= inAll ? Serving.CollectMoney(habits) : [];
    }

    static IEnumerable<(long Price, Errand Errand)> ForSale(Habits habits) => PaidArea.OnOffer()
        .Where(static pad => !IsPassingOffer(pad))
        .Select(static pad => (Price: pad.MoneyOwed, Pay(pad)))
        .Concat(habits.Offers.SelectMany(static offers => offers()).Select(static offer => (offer.Price, Order(offer))))
        .OrderBy(static thing => thing.Price);

    static Errand Pay(PaidArea pad)
    {
        int paid = pad.TimesPaid;
        return new Errand("pay", pad.Object)
        {
            IsDone = () => pad.TimesPaid > paid || !pad.IsLive || IsPassingOffer(pad) || pad.MoneyOwed > gameManager.Money,
            IsForVideo = pad.IsPaidByVideo,
        };
    }

    /// <summary>In a few seconds it takes money again.</summary>
    static bool IsPassingOffer(PaidArea pad) => pad is GradeArea { IsPaidByVideo: true };

    static Errand Order(Offer offer) =>
        new($"buy {offer.Name}", offer.Entrance) { Buttons = offer.Buttons, Buys = offer, IsForVideo = offer.IsGivenForVideo != null };
}
