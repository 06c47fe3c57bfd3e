using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Hearth;

/// <summary>
/// Small things worth remembering, by key: options, marks, counters. Set them as often as you like: they are part
/// of every save, and a change brings one about at the end of its frame, at most once a second.
/// </summary>
public static class Preferences
{
    internal const string FileName = "Preferences";
    const double SecondsBetweenSaves = 1;

    static readonly JsonSerializerOptions Layout = new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static Dictionary<string, string>? values;
    static bool hasChanged;
    static double nextSave;

    internal static bool IsDue => hasChanged && Clock.RealNow >= nextSave;

    static Dictionary<string, string> Values => values ??= Load();

    public static int GetInt(string key, int fallback = 0) =>
        Values.TryGetValue(key, out string? text) && int.TryParse(text, CultureInfo.InvariantCulture, out int value) ? value : fallback;

    /// <summary>For levels, counts and indexes: a stored number outside the range is brought into it, for good.</summary>
    public static int GetIntWithin(string key, int least, int most)
    {
        int stored = GetInt(key, Math.Clamp(0, least, most));
        int value = Repairs.Clamp(stored, least, most, key);
        if (value != stored)
            SetInt(key, value);
        return value;
    }

    public static void SetInt(string key, int value) => SetText(key, value.ToString(CultureInfo.InvariantCulture));

    public static float GetFloat(string key, float fallback = 0) =>
        Values.TryGetValue(key, out string? text) && float.TryParse(text, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value)
            ? value
            : fallback;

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

    public static IEnumerable<string> KeysStartingWith(string start) => Values.Keys.Where(key => key.StartsWith(start, StringComparison.Ordinal));

    public static void Delete(string key) => hasChanged |= Values.Remove(key);

    /// <summary>Saves at the end of this frame, for moments that must not be lost.</summary>
    public static void Save() => Storage.Save();

    internal static void Write()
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

    internal static void Forget()
    {
        values = null;
        hasChanged = false;
        nextSave = 0;
    }

    /// <summary>What can't be used goes from the file with the next save.</summary>
    static Dictionary<string, string> Load()
    {
        int faults = 0;
        Dictionary<string, string>? read = Storage.Read(FileName, text =>
        {
            Dictionary<string, string> parsed = Parse(text);
            faults = Repairs.Count;
            return parsed;
        });
        hasChanged |= faults > 0;
        return read ?? [];
    }

    static Dictionary<string, string> Parse(string text)
    {
        using var stored = JsonDocument.Parse(text);
        Dictionary<string, string> read = [];
        foreach (JsonProperty entry in stored.RootElement.EnumerateObject())
        {
            if (entry.Value.ValueKind is JsonValueKind.String or JsonValueKind.Number)
                read[entry.Name] = entry.Value.ToString();
            else
                Repairs.Odd("it is no text, and is left out", entry.Name);
        }

        if (read.Count == 0)
            Repairs.Odd("there is nothing in it", FileName);
        return read;
    }
}
