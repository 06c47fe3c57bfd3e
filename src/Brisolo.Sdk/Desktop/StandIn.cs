namespace Zt;

/// <summary>
/// Plays the phone's side on a desktop, where there are no adverts, no accounts and no network. It shows videos
/// through the game, writes statistics to the debug log and turns down whatever would need a server.
/// </summary>
public sealed class StandIn : IJavaSide, IJavaObject
{
    public const string Channel = "desktop";

    static readonly string[] Statistics = ["TJCustomEvent", "TJEventValue", "startLevel", "finishLevel", "failLevel", "onPageStart", "onPageEnd"];

    /// <summary>Shows the player something in place of a video, then tells once whether he stayed to the end.</summary>
    public Action<Action<bool>>? PlayVideo { get; init; }

    /// <summary>Reads a setting that the publisher's server would give.</summary>
    public Func<string, string>? ReadConfigValue { get; init; }

    /// <summary>For tests: every video ends this way, without being shown.</summary>
    public VideoOutcome? ForcedOutcome { get; set; }

    /// <summary>The positions of the videos that were opened, as they are opened.</summary>
    public event Action<string>? VideoOpened;

    public IJavaObject currentActivity => this;

    public IJavaObject? FindClass(string name) => name == AndroidBridge.ClassName ? this : null;

    public object? Call(string method, object?[] args)
    {
        switch (method, args)
        {
            case ("getChannel", _):
                return Channel;
            case ("getCustomSwitch", ["vlogo"]):
                return "1";
            case ("getConfigValue", [string key]):
                return ReadConfigValue?.Invoke(key);
            case ("isAdReady", [string position]):
                return HasVideo(position);
            case ("initGameConfig", _):
                Java.SendMessage(nameof(CoreManager), nameof(CoreManager.GetGameConfigCallBack), "0");
                break;
            case ("openAd", [string position]) when HasVideo(position):
                OpenVideo(position);
                break;
            case ("applicationExit", _):
                GameLoop.Quit();
                break;
            case ("d", [string tag, string line]):
                Log.Info($"[{tag}] {line}");
                break;
            case (_, _) when Statistics.Contains(method):
                Log.Info($"[Statistics] {method} {JsonRecord.Write(args)}");
                break;
            default:
                Refusals.Send(method, args);
                break;
        }

        return null;
    }

    // The publisher's names for rewarded videos end like this. No other advert is ever ready here.
    bool HasVideo(string position) =>
        ForcedOutcome != VideoOutcome.Unavailable
        && (position.EndsWith("_mfzs", StringComparison.Ordinal) || position.EndsWith("_mfz", StringComparison.Ordinal));

    void OpenVideo(string position)
    {
        VideoOpened?.Invoke(position);
        if (ForcedOutcome == null && PlayVideo != null)
            PlayVideo(Answer);
        else
            Answer(ForcedOutcome == VideoOutcome.Watched);

        void Answer(bool isWatched)
        {
            var result = new ADParam { adName = position, adResult = (int)(isWatched ? ADResult.Success : ADResult.Failed) };
            Java.SendMessage(nameof(ADManager), nameof(ADManager.VideoCallBack), result.ToString());
        }
    }
}
