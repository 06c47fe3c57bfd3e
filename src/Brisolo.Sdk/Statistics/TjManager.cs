using System.Globalization;

namespace Zt;

/// <summary>Sends statistics. Plain events are in <see cref="TjCalls"/>; here are those that travel as JSON.</summary>
public sealed class TjManager : MonoSingleton<TjManager, TjBase>, TjBase
{
    public void SetTjLevelId(int levelId) =>
        mInterface.SetTjParameter(JsonRecord.Write(new { level_id = levelId.ToString(CultureInfo.InvariantCulture) }));

    /// <summary>A text that is no JSON goes as a text, so that it can't add members of its own.</summary>
    public void SetTjActivityProgress(string json) =>
        mInterface.SetTjParameter(JsonRecord.Write(new { activities = JsonRecord.ReadNode(json) ?? json }));

    public void SetTjArtifact(TextMap attributes)
    {
        string json = JsonRecord.Write(attributes);
        if (attributes.Count > 0)
            SdkLog.Write("TJ", "SetTjArtifact = " + json);
        mInterface.SetTjArtifact(json);
    }

    public void SetCommonParameter(TextMap dic) => mInterface.SetCommonParameter(JsonRecord.Write(dic));

    protected override TjBase init() => new TjAndroid();
}
