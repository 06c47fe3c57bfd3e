using System.Text.Json;
using Brisolo.Content;

namespace Rv;

/// <summary>The whole channel file.</summary>
public sealed class GameConfigs
{
    const string Fallback = "def";

    static readonly JsonSerializerOptions Form = new() { IncludeFields = true };

    public ChannelConfig?[]? configs = [];

    /// <summary>An empty or broken file is as good as one without entries.</summary>
    public static GameConfigs Read(string path, string text)
    {
        GameConfigs? read = null;
        if (string.IsNullOrWhiteSpace(text))
        {
            Log.Warning("get gameconfig fail");
        }
        else
        {
            Log.Info("get gameconfig text: " + text);
            ContentFiles.TryParse(Path.ChangeExtension(path, null), () => read = JsonSerializer.Deserialize<GameConfigs>(text, Form));
        }

        return read ?? new GameConfigs();
    }

    /// <summary>Of two entries for one channel, the later holds.</summary>
    public ChannelConfig GetConfigOfChannel(string channel) => Find(channel) ?? Find(Fallback) ?? new ChannelConfig();

    ChannelConfig? Find(string channel) => string.IsNullOrWhiteSpace(channel) ? null : configs?.LastOrDefault(entry => entry?.channel == channel);
}
