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

    /// <summary>
    /// Writes the records and the purses together: what was paid into a pad is missing from the purse, whenever the
    /// game ends. False when they could not be written, or must not be.
    /// </summary>
    public bool StageDataSave()
    {
        if (!maySave)
            return false;
        EncodedFiles.WriteTogether(
            failure => Log.Error("[StageDataSave] ", failure),
            (Purses.FileName, purses.Text),
            (StageDataFile, JsonText.Of(StageData)));
        return !Storage.IsFailing;
    }
}
