using Vantrel.Util;
using CultureInfo = System.Globalization.CultureInfo;

namespace Brisolo.Save;

/// <summary>A date in the preferences: to the second, in one pattern whatever the player's country.</summary>
static class StoredDate
{
    internal const int LastYear = 3000;     // leaves room to add any span of time

    internal static string Text(DateTime date) => date.DateTimeToString();

    /// <summary>Null for what is missing or no date.</summary>
    internal static DateTime? Parse(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) && date.Year <= LastYear ? date : null;

    internal static DateTime? Read(string key) => Parse(Preferences.GetText(key));

    /// <summary>For the first time that something happened: without a date that can be read, that is now.</summary>
    internal static DateTime ReadOrBegin(string key)
    {
        if (Read(key) is { } date)
            return date;
        Write(key, Calendar.Now);
        return Calendar.Now;
    }

    internal static void Write(string key, DateTime date) => Preferences.SetText(key, Text(date));
}
