using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Vantrel.Util;

/// <summary>Digests, encodings and small changes of texts. Texts and records are in StringExtensions.Records.cs.</summary>
public static partial class StringExtensions
{
    public const string DefaultFormatForDateTime = "yyyy/MM/dd HH:mm:ss";

    /// <summary>As 32 hexadecimal digits.</summary>
    public static string Md5Sum(this string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>In Base64.</summary>
    public static string ToSha256(this string text) => Convert.ToBase64String(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    public static string EncodeToBase64(this string text) => Convert.ToBase64String(Encoding.Unicode.GetBytes(text));

    public static string DecodeFromBase64(this string text) => Encoding.Unicode.GetString(Convert.FromBase64String(text));

    /// <summary>What the platform's own encoding makes of a text.</summary>
    public static string Unicode(this string text) => Encoding.Default.GetString(Encoding.Default.GetBytes(text));

    /// <summary>Printable ASCII only; everything else as "\u" and four digits.</summary>
    public static string UTF8(this string text) =>
        string.Concat(text.Select(letter => letter is >= ' ' and <= '~' ? $"{letter}" : $"\\u{(int)letter:x4}"));

    public static string Short(this string text, int length) => text?.Length > length ? text[..length] + "..." : text!;

    /// <summary>"stage_data" becomes "StageData".</summary>
    public static string ConvertClassString(this string text)
    {
        var name = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            if (i == 0 || text[i] != '_')
                name.Append(i == 0 || text[i - 1] == '_' ? char.ToUpperInvariant(text[i]) : text[i]);
        }

        return name.ToString();
    }

    public static string Join(this string[]? texts, string delimiter) => texts == null ? "" : string.Join(delimiter, texts);

    public static string Join(this List<string> texts, string delimiter) =>
        texts.Count > 0 && !texts.Contains(null!)
            ? string.Join(delimiter, texts)
            : throw new ArgumentException("There must be something to join.", nameof(texts));

    /// <summary>Replaces each letter, from the last to the first, by the callback's answer; null removes it.</summary>
    public static string ReplaceChar(this string text, Func<char, char?>? callback) =>
        callback == null ? text : new string([.. text.Reverse().Select(callback).OfType<char>().Reverse()]);

    /// <summary>The earliest date there is when the text is none in that format.</summary>
    public static DateTime ToDateTime(this string? text, string format, IFormatProvider provider, DateTimeStyles styles) =>
        DateTime.TryParseExact(text, format, provider, styles, out DateTime date) ? date : DateTime.MinValue;

    public static string DateTimeToString(this DateTime date) => date.ToString(DefaultFormatForDateTime, CultureInfo.InvariantCulture);
}
