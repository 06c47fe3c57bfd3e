/*
 * Turns the set of followed networks into JSON text and back, with FileIOUtil doing the reading
 * and writing. Load gives an empty set when nothing comes back, and Save writes the whole set
 * anew.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Brisolo.Game.Util;
using Vantrel.Util;

namespace Brisolo.SNSFollow;

/// <summary>Which networks are followed, as it lies in its file: [{"st":"0","ifw":"1"}, …].</summary>
static class FollowFile
{
    internal const string SAVE_FILE_PATH = "kx_sf_sfm";
    const string JNN_SNSTYPE = "st";
    const string JNN_IS_FOLLOWING = "ifw";

    internal static HashSet<ESNSType> Load() => FileIOUtil.Load(SAVE_FILE_PATH, Parse) ?? [];

    /// <summary>
    /// Networks that are not followed are written too, with "0", and so is Unknown.
    /// </summary>
    internal static void Save(HashSet<ESNSType> followed) => FileIOUtil.Save(SAVE_FILE_PATH, new JsonArray(
    [
        .. SNSFollowManager.Networks.Append(ESNSType.Unknown).Select(type => new JsonObject
        {
            [JNN_SNSTYPE] = ((int)type).ToString(CultureInfo.InvariantCulture),
            [JNN_IS_FOLLOWING] = followed.Contains(type) ? "1" : "0",
        }),
    ]).ToJsonString());

    static HashSet<ESNSType> Parse(string text)
    {
        HashSet<ESNSType> followed = [];
        foreach (JsonObject entry in (text.Length > 0 ? JsonNode.Parse(text) as JsonArray : null)?.OfType<JsonObject>() ?? [])
        {
            var type = (ESNSType)NumberOf(entry[JNN_SNSTYPE]);
            // The last entry for a network wins: "1" followed by "0" for the same number leaves it
            // out.
            if (Enum.IsDefined(type) && NumberOf(entry[JNN_IS_FOLLOWING]) == 1)
                followed.Add(type);
            else
                followed.Remove(type);
        }

        return followed;
    }

    /// <summary>
    /// Going through text lets "1" and 1 count alike. The fallback can't be -1, because that is the
    /// defined value Unknown.
    /// </summary>
    static int NumberOf(JsonNode? value) => $"{value}".IntValue(int.MinValue);
}
