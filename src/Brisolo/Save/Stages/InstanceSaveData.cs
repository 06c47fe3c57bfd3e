using System.Text.Json.Nodes;
using Brisolo.Save;

namespace Brisolo;

/// <summary>
/// Everything a restaurant remembers from one start of the game to the next. The game copies the live stage into it
/// before each save, and applies it when the stage is set up. Its values are in InstanceSaveData.Values.cs, their
/// place in the file in InstanceSaveData.Layout.cs.
/// </summary>
public sealed partial class InstanceSaveData
{
    /// <summary>
    /// Somebody has bought something here. Until then a restaurant earns nothing by itself, and nothing distracts from
    /// building it. The oldest records count no sales, but tell of what was bought with them.
    /// </summary>
    public bool HasSold => sellFoodCount.Count > 0 || sellPackageCount > 0 || stageStarLevel > 0 || zoneWorkerCount[0] > 0;

    string Key => TextForms.Int.Write(stageId);

    /// <summary>Writes the record into the file of all stages.</summary>
    public void Save()
    {
        // Wherever the player is not, the time tells how much has been earned meanwhile.
        if (gameManager.Offline.IsBeingPlayed(stageId) || lastConnectTime == default)
            lastConnectTime = Calendar.UtcNow;
        if (gameManager.StageData.Count == 0)
            gameManager.StageDataLoad();
        gameManager.StageData[Key] = Write();
        oldKeys.Forget();
        CopyStars();
        gameManager.StageDataSave();
    }

    /// <summary>For a stage that is not being played: nothing else in it changes while it earns.</summary>
    public void SaveLastConnectTime()
    {
        if (gameManager.StageData[Key] is not JsonObject stored)
        {
            Save();
            return;
        }

        foreach (SaveField field in Layout.Where(static field => field.Key.StartsWith(nameof(lastConnectTime), StringComparison.Ordinal)))
            stored[field.Key] = field.Write(this);
        gameManager.StageDataSave();
    }

    /// <summary>Fills the record from the file; a stage that was never saved there gets what older versions left in the preferences.</summary>
    public void Load()
    {
        if (gameManager.StageData.Count == 0)
            gameManager.StageDataLoad();
        if (gameManager.StageData[Key] is JsonObject stored)
            Read(stored);
        else
            PrefsLoad();
    }

    /// <summary>Forgets what was achieved here. Only a save makes that last.</summary>
    public void Clear()
    {
        foreach (SaveField field in Layout)
            field.Clear(this);
        lastConnectTime = Calendar.UtcNow;
    }

    /// <summary>Takes the stage out of the file; the record itself stays as it is.</summary>
    public void Delete()
    {
        if (gameManager.StageData.Remove(Key))
            gameManager.StageDataSave();
        PrefsDelete();
    }

    /// <summary>Puts right what is wrong in a stored record, and tells <see cref="Repairs"/>. What this version does not know stays.</summary>
    internal static void Mend(JsonObject stored)
    {
        var trial = new InstanceSaveData();
        foreach (SaveField field in Layout.Where(field => stored.ContainsKey(field.Key)))
        {
            Repairs.Reading(field.Key);
            int before = Repairs.Count;
            if (HoldsNull(stored[field.Key]))
                Repairs.Unreadable("null");
            field.Read(trial, stored[field.Key]);
            if (Repairs.Count > before)
                stored[field.Key] = field.Write(trial);
        }
    }

    static bool HoldsNull(JsonNode? stored) => stored switch
    {
        JsonObject members => members.Any(member => HoldsNull(member.Value)),
        JsonArray elements => elements.Any(HoldsNull),
        _ => stored == null,
    };

    JsonObject Write()
    {
        var stored = new JsonObject { ["stageId"] = Key, ["playTime"] = TextForms.Int.Write((int)MathF.Ceiling(AnalyticsForStageData.PlayTime)) };
        foreach (SaveField field in Layout)
            stored[field.Key] = field.Write(this);
        return stored;
    }

    void Read(JsonObject stored)
    {
        foreach (SaveField field in Layout)
            field.Read(this, stored[field.Key]);
    }
}
