using CultureInfo = System.Globalization.CultureInfo;

namespace Brisolo.Shop;

/// <summary>How the shop keeps its dates: to the second, in one pattern whatever the player's country.</summary>
static class StoredDate
{
    const string Pattern = "yyyy/MM/dd HH:mm:ss";
    const int LastYear = 3000;      // leaves room to add any span of time

    internal static string Text(DateTime date) => date.ToString(Pattern, CultureInfo.InvariantCulture);

    /// <summary>Null for what is missing or no date.</summary>
    internal static DateTime? Parse(string? text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) && date.Year <= LastYear ? date : null;

    internal static DateTime? Read(string key) => Parse(Preferences.GetText(key));

    internal static void Write(string key, DateTime date) => Preferences.SetText(key, Text(date));
}
