using System.Text.Json;
using Vantrel.Util;

namespace Brisolo.Game.Util;

/// <summary>
/// Texts in files whose names and contents are written in Base64, so that a player who looks into the folder does
/// not change a number by chance.
/// </summary>
public static class EncodedFiles
{
    public static void Write(string fileName, string text, bool encodeName, bool encodeText, Action<Exception> refused) =>
        Storage.Write(StoredName(fileName, encodeName), encodeText ? text.EncodeToBase64() : text, refused);

    /// <summary>
    /// What <paramref name="parse"/> makes of the file, or null without one. A file it can't make anything of is put
    /// aside, and its copy takes its place.
    /// </summary>
    public static T? Read<T>(string fileName, Func<string, T> parse, bool encodeName, bool encodeText, string logLabel, string? nameBefore = null) =>
        Storage.Read(
            StoredName(fileName, encodeName),
            stored => parse(encodeText ? stored.DecodeFromBase64() : stored),
            $"{logLabel}{fileName}, ",
            nameBefore == null ? null : StoredName(nameBefore, encodeName));

    public static string StoredName(string fileName, bool encode) => encode ? fileName.EncodeToBase64() : fileName;

    /// <summary>Returns the text itself; throws when it begins like a JSON object or list but is cut or broken.</summary>
    public static string Whole(string text)
    {
        if (text.StartsWith('{') || text.StartsWith('['))
        {
            using var whole = JsonDocument.Parse(text);
        }

        return text;
    }
}
