using System.Collections;
using System.Text.Json.Nodes;
using Brisolo.Content;

namespace Rv;

/// <summary>The publisher's say in the start of the game: each shop that sells it may set some switches in a file.</summary>
public sealed class GameCtrl : SingletonComponent<GameCtrl>
{
    const string gameConfigPath = "mygameconfig";

    Action? onFirstLoaded;
    bool isLoading;

    /// <summary>What the file says for each channel; nothing when it is missing or broken.</summary>
    public JsonArray gameConfig { get; private set; } = [];

    public bool isFirstLoaded { get; private set; }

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
        isFirstLoaded = true;
        onFirstLoaded?.Invoke();
        onFirstLoaded = null;
    }
}
