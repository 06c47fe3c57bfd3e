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

    /// <summary>False when the records could not be written, or must not be.</summary>
    public bool StageDataSave() => maySave && FileIOUtil.Save(StageDataFile, JsonText.Of(StageData));
}
