using System.Globalization;
using Vantrel.Util;
using Calendar = Hearth.Calendar;

namespace Brisolo.Save;

/// <summary>The single values of a save file.</summary>
public static class TextForms
{
    internal const string DateAndTime = "M/d/yyyy h:mm:ss tt";

    /// <summary>Any whole number: never for one that counts something.</summary>
    public static readonly TextForm<int> Int = Whole(new StoredRange(int.MinValue, int.MaxValue));

    public static readonly TextForm<int> Count = Whole(StoredRange.Count);

    public static readonly TextForm<int> Amount = Whole(StoredRange.Amount);

    /// <summary>From 0 to 100. Up to 1 it is a share, as older games stored it.</summary>
    public static readonly TextForm<float> Percent = new(
        value => value.ToString(CultureInfo.InvariantCulture),
        text => ReadPercent(text) is var value && value <= 1 ? MathF.Ceiling(value * 100) : value);

    public static readonly TextForm<bool> Bool = new(
        value => value ? bool.TrueString : bool.FalseString,
        text => bool.TryParse(text, out bool value) ? value : text.Length > 0);

    /// <summary>
    /// Written in local time. Whoever stored nothing readable was here just now: nobody is paid for a time that is unknown.
    /// </summary>
    public static readonly TextForm<DateTime> Date = new(
        value => Calendar.ToLocal(value).ToString(DateAndTime, CultureInfo.InvariantCulture),
        text => DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime value) ? Plausible(Calendar.ToUtc(value)) : Calendar.UtcNow);

    public static readonly TextForm<string> Text = new(value => value, text => text);

    public static TextForm<int> Whole(StoredRange range) => new(range.Write, range.Read);

    internal static DateTime Plausible(DateTime date, string? name = null)
    {
        if (date.Year <= StoredDate.LastYear)
            return date;
        Repairs.Odd($"the year {date.Year} is out of range, the present time is used", name);
        return Calendar.UtcNow;
    }

    static float ReadPercent(string text)
    {
        float value = text.FloatValue(float.NaN);
        if (!float.IsNaN(value))
            return Repairs.Clamp(value, 0, 100);
        if (text.Length > 0)
            Repairs.Unreadable(text);
        return 0;
    }
}
