using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;
using Brisolo.Content;

namespace Rv;

/// <summary>The publisher's say in the start of the game: each shop that sells it may set some switches in a file.</summary>
public sealed class GameCtrl : SingletonComponent<GameCtrl>
{
    const string gameConfigPath = "mygameconfig";
    const string OnlineRewardKey = "zdcp";
    const float FirstOnlineRewardSeconds = 40;

    Action? onFirstLoaded;
    bool isLoading;

    /// <summary>What the file says for each channel; nothing when it is missing or broken.</summary>
    public JsonArray gameConfig { get; private set; } = [];

    public bool isFirstLoaded { get; private set; }

    /// <summary>Seconds of play between two online rewards; 0 for none.</summary>
    public float zdcp_Time { get; private set; } = FirstOnlineRewardSeconds;

    /// <summary>Whether play counts toward the next online reward.</summary>
    public bool CanOnLineTime_B { get; set; } = true;

    /// <summary>Newcomers get the first one only when their first table stands.</summary>
    public bool IsCreateTable => Preferences.GetBool("Create_Table1");

    /// <summary>
    /// Reads the channel file and calls back once, in a later frame. The game goes on whatever state the file is in.
    /// Whoever asks again after that is answered at once.
    /// </summary>
    public void LoadGame(Action onLoaded)
    {
        if (isFirstLoaded)
        {
            onLoaded();
            return;
        }

        onFirstLoaded = onLoaded;
        if (isLoading)
            return;
        isLoading = true;
        StartRoutine(LoadGameConfigs());
    }

    IEnumerator LoadGameConfigs()
    {
        yield return null;
        if (ContentFiles.ReadText(gameConfigPath) is { } text)
            ContentFiles.TryParse(gameConfigPath, () => gameConfig = JsonNode.Parse(text)?["configs"] as JsonArray ?? []);
        ReadOnlineRewardTime();
        isFirstLoaded = true;
        onFirstLoaded?.Invoke();
        onFirstLoaded = null;
    }

    void ReadOnlineRewardTime()
    {
        if (gameConfig.Count == 0 || gameConfig[0]?[OnlineRewardKey]?.ToString() is not { Length: > 0 } seconds)
            return;
        if (int.TryParse(seconds, CultureInfo.InvariantCulture, out int time))
            zdcp_Time = time;
        else
            Log.Error($"{OnlineRewardKey} is no number of seconds: \"{seconds}\".");
    }
}
