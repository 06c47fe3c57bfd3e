using Vantrel.Util;
using CultureInfo = System.Globalization.CultureInfo;

namespace Brisolo.Save;

/// <summary>
/// A moment in the preferences, to the second. The game counts it in UTC. Its text is local time, as in every version, and
/// beside it stands by how many minutes that was ahead of UTC: so it stays the same moment wherever it is read.
/// </summary>
static class StoredDate
{
    internal const int LastYear = 3000;     // leaves room to add any span of time
    internal const string OffsetSuffix = "_Offset";

    /// <summary>From the westernmost time zone to the easternmost, in minutes.</summary>
    internal static readonly StoredRange Offsets = new(-12 * 60, 14 * 60);

    internal static string Text(DateTime date) => date.DateTimeToString();

    /// <summary>Null for what is missing or no date.</summary>
    internal static DateTime? Parse(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) && date.Year <= LastYear ? date : null;

    internal static DateTime? Read(string key)
    {
        if (Parse(Preferences.GetText(key)) is not { } local)
            return null;

        // Older versions wrote none: their dates count as written here, and from now on wherever they are read.
        if (!Preferences.Has(key + OffsetSuffix))
            Preferences.SetInt(key + OffsetSuffix, OffsetAt(Calendar.ToUtc(local)));
        return ToUtc(local, Preferences.GetIntWithin(key + OffsetSuffix, Offsets.Least, Offsets.Most));
    }

    /// <summary>For the first time that something happened: without a date that can be read, that is now.</summary>
    internal static DateTime ReadOrBegin(string key)
    {
        if (Read(key) is { } date)
            return date;
        Write(key, Calendar.UtcNow);
        return Calendar.UtcNow;
    }

    internal static void Write(string key, DateTime date, string pattern = StringExtensions.DefaultFormatForDateTime)
    {
        Preferences.SetText(key, Calendar.ToLocal(date).ToString(pattern, CultureInfo.InvariantCulture));
        Preferences.SetInt(key + OffsetSuffix, OffsetAt(date));
    }

    internal static void Delete(string key)
    {
        Preferences.Delete(key);
        Preferences.Delete(key + OffsetSuffix);
    }

    internal static int OffsetAt(DateTime date) => (int)(Calendar.ToLocal(date) - date).TotalMinutes;

    internal static DateTime ToUtc(DateTime local, int offset) => local.Year == 1 ? local : DateTime.SpecifyKind(local.AddMinutes(-offset), DateTimeKind.Utc);
}
