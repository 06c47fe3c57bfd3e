using System.Globalization;
using Vantrel.Statics;

namespace Vantrel.Util;

/// <summary>Dates in tables, and the time that is left of something.</summary>
public static class TimeUtil
{
    public const string DEFAULT_DATE_FORMAT = "yyyy/MM/dd/HH/mm";

    static readonly LogClassPrinter Printer = new(nameof(TimeUtil), "#FF0000");

    /// <summary>The earliest date there is for a text that can't be read.</summary>
    public static DateTime ParseDateTime(string dateTimeText, string dateFormat = DEFAULT_DATE_FORMAT)
    {
        if (!DateTime.TryParseExact(dateTimeText, dateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime date))
            Printer.Error(nameof(ParseDateTime), $"{dateTimeText}를 파싱할 수 없습니다.");
        return date;
    }

    /// <summary>The two largest units: "1d 5h", "3h 7m", "59:02".</summary>
    public static string GetRemainTimeText(TimeSpan span) => span switch
    {
        { Days: >= 1 } => $"{span.Days}d {span.Hours}h",
        { Hours: >= 1 } => $"{span.Hours}h {span.Minutes}m",
        _ => GetRemainTimeText_mmss(span),
    };

    public static string GetRemainTimeText_mmss(TimeSpan span) =>
        span <= TimeSpan.Zero ? GetEndedText() : $"{(long)span.TotalMinutes:00}:{span.Seconds:00}";

    public static string GetEndedText() => LocaleKey.ENDED.Locale() is var text and not LocaleKey.ENDED ? text : "Ended";
}
