/*
 * Keeps the level, experience and place of all staff in one JSON array. StaffLoad copies the
 * entries into StaffData.Insts. StaffSave only marks a change and asks Storage to save; the file
 * itself is written by Write, which StaffCollection calls from its own Save.
 */
using System.Text.Json.Nodes;
using Brisolo.Game.Util;
using Brisolo.Save;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The staff file: an entry for everybody who can be drawn, with all its numbers as texts.</summary>
public sealed class InventoryController
{
    public const string FileName = "zy_q_ic_qd_n_Staff";

    static readonly StoredRange Place = new(StaffInst.Nowhere, StoredRange.Count.Most);

    bool hasChanged;

    /// <summary>The file reaches the disk together with the purse that paid for the change.</summary>
    public void StaffSave()
    {
        hasChanged = true;
        Storage.Save();
    }

    internal static void StaffLoad()
    {
        // Parse builds the whole array before anybody is changed, so one bad entry cannot leave
        // half of the file applied.
        foreach (Entry entry in FileIOUtil.Load(FileName, Parse, nameBefore: "StaffInventory") ?? [])
        {
            // An id without a row in the table is skipped, and is gone from the file after the
            // next Write that saves.
            if (StaffData.Insts.GetValueOrDefault(entry.Id) is not { } staff)
                continue;
            (staff.IsUnlock, staff.Exp, staff.Level) = (entry.IsUnlock, entry.Exp, Math.Min(entry.Level, staff.MaxLevel));
            (staff.EquipStageId, staff.EquipSlotIndex) = (entry.StageId, entry.Slot);
        }
    }

    internal void Write()
    {
        if (hasChanged)
            FileIOUtil.Save(FileName, JsonText.Of(new JsonArray([.. StaffData.Insts.Values.Select(EntryOf)])));
        // Cleared only after the file is saved: if Save throws, the mark stays and the next Write
        // tries again.
        hasChanged = false;
    }

    static JsonNode EntryOf(StaffInst staff) => new JsonObject
    {
        ["ID"] = TextForms.Int.Write(staff.ID),
        ["Level"] = TextForms.Int.Write(staff.Level),
        ["Exp"] = TextForms.Int.Write(staff.Exp),
        ["Unlock"] = staff.IsUnlock.ToString(),
        ["EquipStageId"] = TextForms.Int.Write(staff.EquipStageId),
        ["EquipSlotIndex"] = TextForms.Int.Write(staff.EquipSlotIndex),
    };

    /// <summary>
    /// Write lists everybody in the table, unlocked or not, so an empty array counts as unreadable.
    /// </summary>
    static Entry[] Parse(string text) => JsonNode.Parse(text) is JsonArray { Count: > 0 } entries
        ? [.. entries.Select(ParseEntry)]
        : throw new FormatException("There is nobody in it.");

    static Entry ParseEntry(JsonNode? entry)
    {
        return new Entry(
            StoredRange.Amount.Read(Member("ID")),
            StoredRange.Count.Read(Member("Level")),
            StoredRange.Amount.Read(Member("Exp")),
            bool.Parse(Member("Unlock")),
            Place.Read(Member("EquipStageId")),
            Place.Read(Member("EquipSlotIndex")));

        string Member(string name)
        {
            Repairs.Reading(name);
            // The text "5" and the number 5 both come out as 5 here, so either form is read.
            return entry?[name]?.ToString() ?? throw new FormatException($"An entry has no {name}.");
        }
    }

    sealed record Entry(int Id, int Level, int Exp, bool IsUnlock, int StageId, int Slot);
}
