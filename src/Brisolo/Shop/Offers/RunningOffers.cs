using Brisolo.Shop;

namespace Brisolo;

/// <summary>The offers that run: it opens them at a quiet moment, saves them and counts them down. Which comes when is not its business.</summary>
/// <param name="ended">Hears of an offer whose time is over.</param>
sealed class RunningOffers(int elapsedDay, Action<OfferInfoType> ended)
{
    const float SecondsAfterPurchase = 0.5f;
    const float SettlingSeconds = 0.1f;
    const float SecondsBetweenDraws = 2;

    readonly Dictionary<OfferInfoType, Routine> countdowns = [];
    int waiting;

    internal IReadOnlyCollection<OfferInfoType> Members => countdowns.Keys;

    /// <summary>An offer has been asked for and has not had its moment yet.</summary>
    internal bool IsAnyWaiting => waiting > 0;

    internal OfferInfoType? Draw => Members.Where(IsDraw).Cast<OfferInfoType?>().FirstOrDefault();

    internal static bool IsDraw(OfferInfoType member) => OfferInfo.All[member].offerType == OfferType.DRAW;

    internal void OpenPopup(OfferInfoType member) => gameManager.StartRoutine(OpenPopupWait(member));

    /// <summary>Starts an offer now, without its window.</summary>
    internal void Save(OfferInfoType member)
    {
        int seconds = OfferInfo.All[member].durationTime;
        if (seconds != 0)
            new SavedOffer(member, elapsedDay, Calendar.UtcNow).Write();
        FlowTime(member, seconds);
    }

    internal void Resume(SavedOffer offer)
    {
        uiManager.OpenOfferButton(OfferInfo.All[offer.Member].productName);
        FlowTime(offer.Member, offer.SecondsLeft);
    }

    internal void Exit(OfferInfoType member)
    {
        if (!countdowns.Remove(member, out Routine countdown))
            return;

        OfferInfo offer = OfferInfo.All[member];
        OfferPopups.Close(member);
        uiManager.CloseOfferButton(offer.productName);

        // A later offer of the family may have taken its place in the preferences.
        if (SavedOffer.Of(offer.offerType)?.Member == member)
            SavedOffer.Delete(offer.offerType);

        if (IsDraw(member))
            Common.Helper.CheckPlayTime(SecondsBetweenDraws, () => ended(member));
        else
            ended(member);
        countdown.Stop();
    }

    async Steps OpenPopupWait(OfferInfoType member)
    {
        waiting++;
        await Wait.Until(static () => Clock.Scale == 1);
        if (StoreSide.Current.IsBuying)
        {
            await Wait.While(static () => StoreSide.Current.IsBuying);
            await Yielders.WaitForSeconds(SecondsAfterPurchase);
        }

        await WindowStack.UntilScreenIsFree;
        await Yielders.WaitForSeconds(SettlingSeconds);
        waiting--;
        if (Draw != null)
            return;

        Save(member);
        if (member == OfferInfoType.VIPSUBSCRIPTIONPACK_0)
            uiManager.OpenVIPSubscriptionPopupOffer();
    }

    void FlowTime(OfferInfoType member, float seconds)
    {
        countdowns.GetValueOrDefault(member).Stop();
        countdowns[member] = seconds > 0 ? gameManager.StartRoutine(CountDown(member, seconds)) : default;
    }

    async Steps CountDown(OfferInfoType member, float seconds)
    {
        await Yielders.WaitForSeconds(seconds);
        Exit(member);
    }
}
