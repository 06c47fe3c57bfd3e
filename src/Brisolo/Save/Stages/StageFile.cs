using System.Text.Json;
using System.Text.Json.Nodes;
using Brisolo.Game.Util;

namespace Brisolo.Save;

/// <summary>Reads the file of all stages: each stage's record under its id.</summary>
static class StageFile
{
    internal const string Name = "InstanceSaveData";

    /// <summary>Null when no stage was ever saved.</summary>
    internal static JsonObject? Load() => FileIOUtil.Load(Name, Parse);

    /// <summary>Every record is read on trial here: only now can the copy still take the file's place.</summary>
    static JsonObject Parse(string text)
    {
        JsonObject stages = JsonNode.Parse(text, documentOptions: new JsonDocumentOptions { AllowDuplicateProperties = false })!.AsObject();
        foreach ((string id, JsonNode? stage) in stages.ToArray())
        {
            if (stage is JsonObject { Count: > 0 } stored)
            {
                InstanceSaveData.Mend(stored);
                continue;
            }

            Repairs.Unreadable(stage?.ToJsonString() ?? "null", $"stage {id}");
            stages.Remove(id);
        }

        return stages.Count > 0 ? stages : throw new FormatException("There is no restaurant in it.");
    }
}
