using System.Text.Json.Nodes;
using Brisolo.Game.Util;

namespace Brisolo;

/// <summary>The file of all stages, kept in memory as it lies on the disk.</summary>
public sealed partial class GameManager
{
    const string StageDataFile = "InstanceSaveData";

    /// <summary>Each stage's record under its id.</summary>
    public JsonObject StageData { get; private set; } = [];

    public void StageDataLoad() => StageData = FileIOUtil.LoadObject(StageDataFile) ?? StageData;

    public void StageDataSave() => FileIOUtil.Save(StageDataFile, JsonText.Of(StageData));
}
