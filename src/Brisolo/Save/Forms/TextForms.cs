using System.Globalization;
using Vantrel.Util;
using Calendar = Hearth.Calendar;

namespace Brisolo.Save;

/// <summary>The single values of a save file.</summary>
public static class TextForms
{
    const string DateAndTime = "M/d/yyyy h:mm:ss tt";

    public static readonly TextForm<int> Int = new(
        value => value.ToString(CultureInfo.InvariantCulture),
        text => text.IntValue((int)text.FloatValue(0)));

    /// <summary>From 0 to 100. Up to 1 it is a share, as older games stored it.</summary>
    public static readonly TextForm<float> Percent = new(
        value => value.ToString(CultureInfo.InvariantCulture),
        text => text.FloatValue(0) is var value && value <= 1 ? MathF.Ceiling(value * 100) : Math.Min(value, 100));

    public static readonly TextForm<bool> Bool = new(
        value => value ? bool.TrueString : bool.FalseString,
        text => bool.TryParse(text, out bool value) ? value : text.Length > 0);

    /// <summary>Whoever stored nothing readable was here just now: nobody is paid for a time that is unknown.</summary>
    public static readonly TextForm<DateTime> Date = new(
        value => value.ToString(DateAndTime, CultureInfo.InvariantCulture),
        text => DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime value) ? value : Calendar.Now);

    public static readonly TextForm<string> Text = new(value => value, text => text);
}
