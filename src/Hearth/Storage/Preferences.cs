using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Hearth;

/// <summary>
/// Small things worth remembering, by key: options, marks, counters. Set them as often as you like: the file is
/// written once at the end of a frame, and at most once a second.
/// </summary>
public static class Preferences
{
    const string FileName = "Preferences";
    const double SecondsBetweenSaves = 1;

    static readonly JsonSerializerOptions Layout = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static Dictionary<string, string>? values;
    static bool hasChanged;
    static double nextSave;

    static Dictionary<string, string> Values => values ??= Storage.Read(FileName, Parse) ?? [];

    public static int GetInt(string key, int fallback = 0) =>
        Values.TryGetValue(key, out string? text) && int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public static void SetInt(string key, int value) => SetText(key, value.ToString(CultureInfo.InvariantCulture));

    public static float GetFloat(string key, float fallback = 0) =>
        Values.TryGetValue(key, out string? text) && float.TryParse(text, CultureInfo.InvariantCulture, out float value) ? value : fallback;

    public static void SetFloat(string key, float value) => SetText(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Kept as 1 or 0, so that a switch may also be read as a number.</summary>
    public static bool GetBool(string key, bool fallback = false) => GetInt(key, fallback ? 1 : 0) != 0;

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static string GetText(string key, string fallback = "") => Values.GetValueOrDefault(key, fallback);

    public static void SetText(string key, string value)
    {
        if (Values.TryGetValue(key, out string? before) && before == value)
            return;
        Values[key] = value;
        hasChanged = true;
    }

    public static bool Has(string key) => Values.ContainsKey(key);

    public static void Delete(string key) => hasChanged |= Values.Remove(key);

    /// <summary>Saves at once what has changed, for moments that must not be lost.</summary>
    public static void Save()
    {
        if (!hasChanged)
            return;
        hasChanged = false;
        nextSave = Clock.RealNow + SecondsBetweenSaves;
        Storage.Write(
            FileName,
            JsonSerializer.Serialize(Values, Layout),
            failure => Log.Error($"The preferences can't be written now: {failure.Message}"));
    }

    internal static void SaveWhenDue()
    {
        if (hasChanged && Clock.RealNow >= nextSave)
            Save();
    }

    internal static void Forget()
    {
        values = null;
        hasChanged = false;
        nextSave = 0;
    }

    static Dictionary<string, string> Parse(string text) =>
        JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? throw new FormatException("There is nothing in it.");
}
