/*
 * Describes one recommended game in text alone; a JSON number in any field makes JsonRecord.Read
 * discard the whole text and return defaults, even for an enclosing PushConfig.
 */
namespace Zt;

/// <summary>Another game that the publisher recommends.</summary>
public sealed class PushListItem : JsonRecord
{
    public string gameIntroduce = "";
    public string pushAppID = "";
    public string extraData = "";
    public string openPath = "";
    public string icon = "";
    public string gameStar = "";
    public string plist = "";
    public string gameName = "";
    public string param = "";
    public string pushImage = "";
    public string extra = "";
    public string id = "";
    public string open = "";
    public string placement = "";
}
