/*
 * Keeps a separate list of recommended games for each place, beside the project's own settings.
 * The field names are the JSON keys, so renaming one stops it from being read. A list that the
 * JSON lacks stays empty.
 */
namespace Zt;

/// <summary>Which games the publisher recommends in which place.</summary>
public sealed class PushConfig : JsonRecord
{
    /// <summary>
    /// Stays null when the JSON lacks it, so check before use.
    /// </summary>
    public GameConfig? gameConfig;
    public List<PushListItem> splashList = [];
    public List<PushListItem> moregameList = [];
    public List<PushListItem> plaquetimesList = [];
    public List<PushListItem> fungameList = [];
    public List<PushListItem> moregroupList = [];
    public List<PushListItem> hotgameList = [];
    public string projectStatus = "";
    public string plaqueRate = "";
    public List<PushListItem> bannerList = [];
    public List<PushListItem> plaqueList = [];
    public List<PushListItem> iconList = [];
    public List<PushListItem> topList = [];
    public List<PushListItem> grouppageList = [];
    public List<PushListItem> bottomList = [];
    public List<PushListItem> videoList = [];
    public string projectVer = "";
}
