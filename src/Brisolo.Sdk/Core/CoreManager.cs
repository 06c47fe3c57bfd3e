/*
 * Turns the platform interface's raw answers into values the game can use: 1 into true, JSON into
 * records, launch text and XML into settings. Each question goes through mInterface, which init
 * supplies as a CoreAndroid. Apart from that, OnFrame counts down the frame time and gives
 * TimerTask its beat about once a second.
 */
using System.Xml;
using System.Xml.Linq;

namespace Zt;

/// <summary>
/// The publisher's core services. Plain calls are in <see cref="CoreCalls"/>; here are those that read an answer or
/// wait for one. Where one callback waits, a newer request takes the older one's place.
/// </summary>
public sealed partial class CoreManager : MonoSingleton<CoreManager, CoreBase>, CoreBase
{
    const string Tag = "CoreManager";
    const float SecondsPerTick = 1;
    /// <summary>
    /// Text of up to four characters, such as "{}" or "null", counts as no options.
    /// </summary>
    const int LongestEmptyLaunchOption = 4;

    float timer = SecondsPerTick;

    public string GetGameConfigValue(string key) => mInterface.GetConfigValue(key);

    public string GetRedPacketSwitch() => mInterface.GetCustomSwitch("redpacket");

    public string GetTasksActivities() => mInterface.getTasksActivities();

    public string GetBuyChannel() => mInterface.getBuyChannel();

    public string GetBuyUserId() => mInterface.getBuyUserId();

    public string GetDnid() => mInterface.getDnid();

    public int GetAuthSwith() => mInterface.GetAuthState();

    public bool openDeepLink(string openUrl) => mInterface.openDeepLink(openUrl) == 1;

    public bool openZfbDp() => mInterface.openZfbDp() == 1;

    public bool IsOverSea()
    {
        string channel = mInterface.GetChannel().ToLowerInvariant();
        // On "appleoversea" the country decides, and any answer but "CN" means overseas. On other
        // channels it is enough that the lower-cased name contains "google".
        return channel == "appleoversea" ? mInterface.GetCountry() != "CN" : channel.Contains("google", StringComparison.Ordinal);
    }

    /// <summary>
    /// An unreadable answer leaves all four edges at zero, and SafeAreaCheck then refuses any
    /// rectangle that has a size.
    /// </summary>
    public SafeArea GetScreenSafeRect() => JsonRecord.Read<SafeArea>(mInterface.GetScreenSafeRect());

    /// <summary>Whether a rectangle of this size, centred on its pivot, lies clear of camera holes and rounded corners.</summary>
    public bool SafeAreaCheck(UiRect rect)
    {
        SafeArea safe = GetScreenSafeRect();
        // Size and position are scaled to pixels to match SafeArea, and Y is negated because its
        // edges count downwards. At scale 2, a width of 100 at X 80 spans 60 to 260. Touching an
        // edge still counts as clear.
        System.Numerics.Vector2 half = rect.ScreenRect.Size * Screen.Scale / 2;
        (float x, float y) = (rect.Object.Position.X * Screen.Scale, -rect.Object.Position.Y * Screen.Scale);
        return safe.left <= x - half.X && x + half.X <= safe.right && safe.top <= y - half.Y && y + half.Y <= safe.bottom;
    }

    public UpdateInfo GetUpdateInfo()
    {
        string json = mInterface.getUpdateInfo();
        Write("ApkUpdate coremanager info = " + json);
        // Blank or broken JSON gives a record of empty fields, so callers do not get null.
        UpdateInfo update = JsonRecord.Read<UpdateInfo>(json);
        Write("ApkUpdate UpdateInfo info = " + update.server);
        return update;
    }

    /// <summary>What the program was started with.</summary>
    public Dictionary<string, string> GetLaunchOption()
    {
        string option = mInterface.GetLaunchOption();
        Write("GetLaunchOption option 1: " + option);
        Dictionary<string, string> found = [];
        // Quotes are removed first, then the pattern drops the first and last characters, which
        // are the braces. {"a":"b","c":"d:e"} becomes a:b,c:d:e.
        if (option.Length <= LongestEmptyLaunchOption || option.Replace("\"", "", StringComparison.Ordinal) is not [_, .. string members, _])
            return found;
        foreach (string member in members.Split(','))
        {
            // Only the first colon divides, so "c:d:e" gives c the value "d:e". A member without a
            // colon is skipped, and a repeated key keeps its last value.
            if (member.Split(':', 2) is [string key, string value])
                found[key] = value;
        }

        return found;
    }

    /// <summary>A setting of this channel from the file that ships with the publisher's code.</summary>
    public string getGameConfigXmlByKey(string key)
    {
        string xml = mInterface.getAssetsFileData("GameConfig.xml");
        string channel = mInterface.GetChannel();
        try
        {
            // Follows the path root, channel, key and takes the first match. An empty file or a
            // missing step gives an empty string, as does broken XML, which is also logged.
            return xml.Length == 0 ? "" : XDocument.Parse(xml).Elements("root").Elements()
                .Where(entry => entry.Name.LocalName == channel).Elements()
                .FirstOrDefault(setting => setting.Name.LocalName == key)?.Value ?? "";
        }
        catch (XmlException failure)
        {
            Log.Error("GameConfig.xml: " + failure.Message);
            return "";
        }
    }

    public void GetSceneNameCallBack(string _)
    {
        // The message is a request whose text is ignored: the current scene's name goes back, or
        // an empty string when there is no scene.
        string name = Scenes.Current?.Name ?? "";
        mInterface.setSceneName(name);
        Write("scene name = " + name);
    }

    protected override CoreBase init() => new CoreAndroid();

    protected override void OnFrame()
    {
        timer -= Clock.Delta;
        if (timer > 0)
            return;
        // Starts a full second afresh, so one frame of three seconds still gives a single tick.
        timer = SecondsPerTick;
        TimerTask.InitTimer();
    }

    void Write(string line) => mInterface.Log(Tag, line);
}
