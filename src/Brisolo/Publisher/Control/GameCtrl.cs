using System.Globalization;
using Zt;

namespace Rv;

/// <summary>The publisher's say in the start of the game: each shop that sells it may set some switches in a file.</summary>
public sealed partial class GameCtrl : SingletonComponent<GameCtrl>
{
    public const string OnlineRewardKey = "zdcp";

    const string gameConfigPath = "mygameconfig.json";
    const int GameConfigVersion = 1;
    const float FirstOnlineRewardSeconds = 40;

    Action? onFirstLoaded;
    bool isLoading;

    public static bool isTallScreen => Screen.WindowSize.Y >= 2 * Screen.WindowSize.X;

    /// <summary>This channel's entry; the defaults until the file has been read.</summary>
    public ChannelConfig channelConfig { get; private set; } = new();

    public bool isFirstLoaded { get; private set; }

    /// <summary>Seconds of play between two online rewards; 0 for none.</summary>
    public float zdcp_Time { get; private set; } = FirstOnlineRewardSeconds;

    /// <summary>Whether play counts toward the next online reward.</summary>
    public bool CanOnLineTime_B { get; set; } = true;

    /// <summary>Newcomers get the first one only when their first table stands.</summary>
    public bool IsCreateTable => Preferences.GetBool("Create_Table1");

    public bool GameStart { get; set; }

    /// <summary>Seconds played since <see cref="GameStart"/>, without those spent on adverts.</summary>
    public float inGameTime { get; set; }

    /// <summary>
    /// Reads the channel file and calls back once, in a later frame. The game goes on whatever state the file is in.
    /// Whoever asks again after that is answered at once.
    /// </summary>
    public void LoadGame(Action? onLoaded)
    {
        GameTest.ChanelSetting(Platform.GetChannel());
        if (isFirstLoaded)
        {
            onLoaded?.Invoke();
            return;
        }

        onFirstLoaded = onLoaded;
        if (isLoading)
            return;
        isLoading = true;
        LoadStreamingAsset(gameConfigPath, onGameConfigLoaded);
        GameTest.IsVideoIconShow();
    }

    /// <summary>Asks for the publisher's settings, which arrive in a later frame or not at all.</summary>
    public void InitShowStore() => CoreManager.Instance?.InitGameConfig(GameConfigVersion, isSuccess =>
    {
        Log.Info("=====request.result=>" + isSuccess);
        if (isSuccess)
            ReadOnlineRewardTime();
    });

    protected override void OnFrame()
    {
        if (GameStart && !AD.isVideoShowing && !AD.showingPlaque)
            inGameTime += Clock.Delta;
        RunGiftsDown();
    }

    // Leaving needs no such line: the game loop saves the preferences when it quits.
    protected override void OnFocus(bool focused)
    {
        if (!focused)
            Preferences.Save();
    }

    void onGameConfigLoaded(string text)
    {
        string channel = Platform.GetChannel();
        channelConfig = GameConfigs.Read(gameConfigPath, text).GetConfigOfChannel(channel);
        Log.Info($"{channel} {channelConfig}");
        GameTest.CheckTestProjectId(Platform.GetPrjid());
        GameTest.Apply(channel, channelConfig);
        isFirstLoaded = true;
        onFirstLoaded?.Invoke();
        onFirstLoaded = null;
    }

    void ReadOnlineRewardTime()
    {
        if (CoreManager.Instance?.GetConfigValue(OnlineRewardKey) is not { Length: > 0 } seconds)
            return;
        if (int.TryParse(seconds, CultureInfo.InvariantCulture, out int time))
            zdcp_Time = time;
        else
            Log.Error($"{OnlineRewardKey} is no number of seconds: \"{seconds}\".");
    }
}
