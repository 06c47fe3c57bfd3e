using static Brisolo.OfferInfoType;

namespace Brisolo;

/// <summary>Takes up the offers that ran when the game was left. Each family is read by itself: a spoilt one costs only its own offer.</summary>
public sealed partial class OfferManager
{
    /// <summary>Only the first call does anything. Before it, no offer opens.</summary>
    public void Init(int elapsedDay)
    {
        if (running != null)
            return;

        (_elapsedDay, running) = (elapsedDay, new RunningOffers(elapsedDay, EndPeriod));
        _currentRollingOrder = Preferences.GetIntWithin(RollingOrderKey, 0, _rollingOffers.Length - 1);

        if (Load(OfferType.ADSFREEPACK) && elapsedDay == 0)
            FollowUp(STARTERPACK_50, StarterPackKey);
        if (Load(OfferType.PREMIUM) && elapsedDay == 1)
            FollowUp(ADSFREEPACK_30, AdsFree30Key);

        SavedOffer.TakeOverTicketOffer();
        Load(OfferType.JEWEL);
        LoadDrawOffer(running);
    }

    /// <summary>Resumes the family's offer if it is today's. True when its time has run out meanwhile.</summary>
    bool Load(OfferType family)
    {
        SavedOffer? today = SavedOffer.Of(family) is { } saved && saved.Day == _elapsedDay ? saved : null;
        bool isOutbid = today?.Member == ADSFREEPACK_0 && Preferences.GetBool(AdsFree15Key);
        if (today is { HasExpired: false } && !isOutbid)
            running!.Resume(today);
        else
            SavedOffer.Delete(family);
        return today is { HasExpired: true };
    }

    void FollowUp(OfferInfoType member, string mark)
    {
        if (Preferences.GetBool(mark))
            return;

        running!.Save(member);
        Preferences.SetBool(mark, true);
    }
}
