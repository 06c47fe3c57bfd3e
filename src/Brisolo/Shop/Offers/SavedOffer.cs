using Brisolo.Save;

namespace Brisolo;

/// <summary>The offer of a family that is in the preferences, with the day of play and the moment at which it began.</summary>
sealed record SavedOffer(OfferInfoType Member, int Day, DateTime Start)
{
    const string StartSuffix = "_StartTime";
    const string DaySuffix = "_StartTime_Day";

    /// <summary>Jewel offers sold tickets once.</summary>
    const string OldJewelKey = "CurrentOffer_TICKET";

    internal float SecondsLeft => (float)(Start.AddSeconds(OfferInfo.All[Member].durationTime) - Calendar.UtcNow).TotalSeconds;

    internal bool HasExpired => OfferInfo.All[Member].durationTime > 0 && SecondsLeft <= 0;

    internal static bool Has(OfferType family) => Preferences.Has(KeyOf(family));

    /// <summary>Null when there is none, or none that makes sense.</summary>
    internal static SavedOffer? Of(OfferType family)
    {
        string key = KeyOf(family);
        bool isKnown = Enum.TryParse(Preferences.GetText(key), out OfferInfoType member) && OfferInfo.All.GetValueOrDefault(member)?.offerType == family;
        if (!isKnown || StoredDate.Read(key + StartSuffix) is not { } start)
            return null;

        // A clock that was set back must not make the offer last longer than it does.
        if (start > Calendar.UtcNow)
            StoredDate.Write(key + StartSuffix, start = Calendar.UtcNow);
        return new(member, Preferences.GetInt(key + DaySuffix), start);
    }

    internal static void Delete(OfferType family)
    {
        Preferences.Delete(KeyOf(family));
        Preferences.Delete(KeyOf(family) + DaySuffix);
        StoredDate.Delete(KeyOf(family) + StartSuffix);
    }

    internal static void TakeOverTicketOffer()
    {
        if (!Preferences.Has(OldJewelKey))
            return;

        // Left where it was, it would take the place of a later offer at every start.
        foreach (string suffix in (string[])["", StartSuffix, DaySuffix])
        {
            string stored = Preferences.GetText(OldJewelKey + suffix);
            Preferences.SetText(KeyOf(OfferType.JEWEL) + suffix, stored.Replace("TICKET", "JEWEL", StringComparison.Ordinal));
            Preferences.Delete(OldJewelKey + suffix);
        }
    }

    internal void Write()
    {
        string key = KeyOf(OfferInfo.All[Member].offerType);
        Preferences.SetText(key, Member.ToString());
        Preferences.SetInt(key + DaySuffix, Day);
        StoredDate.Write(key + StartSuffix, Start);
    }

    static string KeyOf(OfferType family) => $"CurrentOffer_{family}";
}
