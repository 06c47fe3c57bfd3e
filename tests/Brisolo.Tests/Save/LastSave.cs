using System.Text.Json.Nodes;
using Brisolo.Game.Util;

namespace Brisolo.Tests.Save;

/// <summary>
/// What lies on the disk of the first restaurant and of the purses, but for the time of the save, and for how the
/// cook and the workers stand: they may have taken a step since.
/// </summary>
static class LastSave
{
    static readonly string[] Passing = ["lastConnectTime", "playTime", "playerLastPosition", "playerLastAngle", "zoneWorkerLastPosition"];

    public static string Read() => Record(0) + FileIOUtil.Load("StageMoneySave");

    public static string Record(int stageId)
    {
        Storage.Flush();
        JsonObject record = FileIOUtil.LoadObject("InstanceSaveData")?[$"{stageId}"]?.AsObject() ?? [];
        Array.ForEach(Passing, key => record.Remove(key));
        return record.ToString();
    }
}
