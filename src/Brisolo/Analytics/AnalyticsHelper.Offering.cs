/*
 * Keeps the offers on show as a set of names, where a name's presence means that the flag is up.
 * Each property hands its own name to IsOffered or SetOffered through the compiler, so setting
 * IsVIPOffering to true adds "IsVIPOffering". EndOffering takes the same names as plain strings,
 * so renaming a property also changes the string that lowers it.
 */
using System.Runtime.CompilerServices;

namespace Vantrel.Liftdeck.Analytics;

/// <summary>Which offers are on show, so that a purchase can be put down to the offer it came from.</summary>
public static partial class AnalyticsHelper
{
    /// <summary>
    /// Held in memory only, and emptied by Reset.
    /// </summary>
    static readonly HashSet<string> Offering = [];

    public static bool IsAdsOffering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsAds15Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsAds30Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsVIPOffering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsTimeDealOffering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsPremiumProOffering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsPremiumPro10Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsPremiumPro20Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsJewelOffering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsJewel20Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsJewel30Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsJewel40Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsJewel50Offering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsJuniorPackOffering { get => IsOffered(); set => SetOffered(value); }
    public static bool IsSeniorPackOffering { get => IsOffered(); set => SetOffered(value); }

    /// <summary>Lowers the flag of that name. True if it was up.</summary>
    internal static bool EndOffering(string flag) => Offering.Remove(flag);

    /// <summary>
    /// Leave the argument out: the compiler fills in the name of the calling property.
    /// </summary>
    static bool IsOffered([CallerMemberName] string offer = "") => Offering.Contains(offer);

    /// <summary>
    /// Raising a flag twice or lowering one that is down changes nothing, so the result is dropped.
    /// </summary>
    static void SetOffered(bool isShown, [CallerMemberName] string offer = "") => _ = isShown ? Offering.Add(offer) : Offering.Remove(offer);
}
