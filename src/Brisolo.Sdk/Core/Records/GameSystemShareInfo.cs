/*
 * Field names are the JSON keys, matched with their case; a missing key leaves its text empty.
 */
namespace Zt;

/// <summary>What a player shares with friends.</summary>
public sealed class GameSystemShareInfo : JsonRecord
{
    public string sharePos = "";
    public string shareLoginId = "";
    public string imageUrl = "";
    public string title = "";
    public string imageUrlId = "";
    public string shareGiftInfo = "";
}
