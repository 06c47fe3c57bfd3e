using System.Globalization;
using System.Text.Json.Nodes;
using Brisolo.Game.Util;
using Brisolo.Save;
using Vantrel.Statics;
using Vantrel.Util;

namespace Game.StaffRoom;

/// <summary>Who is unlocked and at which level, as it is stored: for each stage two lists of numbers, by staff index.</summary>
sealed class RosterFile
{
    const string FILE_NAME = "StaffRoomManager";
    const string KEY_STAFF_UNLOCK = "KEY_STAFF_UNLOCK_";
    const string KEY_STAFF_LEVEL = "KEY_STAFF_LEVEL_";

    /// <summary>1 for unlocked.</summary>
    internal OrderedDictionary<int, List<int>> Unlocks { get; } = [];

    internal OrderedDictionary<int, List<int>> Levels { get; } = [];

    /// <summary>Null when there is none. A file that makes no sense is set aside, and its copy is read.</summary>
    internal static RosterFile? Load() => FileIOUtil.Load(FILE_NAME, Parse);

    /// <summary>Makes the records as the lists say. Entries without a record stay in the lists, for a version that has one.</summary>
    internal void Restore()
    {
        foreach (StaffRoomInst staff in StaffRoomData.Insts.Values)
        {
            staff.SetUnlock(ListOf(Unlocks, staff.Stage)[staff.Index]);
            staff.SetLevel(ListOf(Levels, staff.Stage)[staff.Index]);
        }
    }

    internal void Keep(StaffRoomInst staff)
    {
        ListOf(Unlocks, staff.Stage)[staff.Index] = staff.IsUnlock ? 1 : 0;
        ListOf(Levels, staff.Stage)[staff.Index] = staff.Level;
    }

    internal void Write()
    {
        var members = new JsonObject();
        Add(members, KEY_STAFF_UNLOCK, Unlocks);
        Add(members, KEY_STAFF_LEVEL, Levels);
        FileIOUtil.Save(FILE_NAME, JsonText.Of(members));
    }

    static RosterFile Parse(string text)
    {
        var file = new RosterFile();
        foreach ((string name, string numbers) in FileIOUtil.MembersOf(text))
        {
            Repairs.Reading(name);
            (string key, var lists) = name.Contains(KEY_STAFF_UNLOCK, StringComparison.Ordinal)
                ? (KEY_STAFF_UNLOCK, file.Unlocks)
                : (KEY_STAFF_LEVEL, file.Levels);
            string rest = name.Replace(key, "", StringComparison.Ordinal);
            if (rest != name && numbers.Length > 0 && int.TryParse(rest, CultureInfo.InvariantCulture, out int stageId))
                JoinedForms.Ints.Read(numbers, lists.GetOrNew(stageId));
        }

        return file;
    }

    static void Add(JsonObject members, string key, OrderedDictionary<int, List<int>> lists)
    {
        foreach (int stageId in lists.Keys.Union(Enumerable.Range(0, gameManager.GetMaxStageLevel + 1)).ToArray())
            members[FormattableString.Invariant($"{key}{stageId}")] = JoinedForms.Ints.Write(ListOf(lists, stageId));
    }

    /// <summary>A stage's list, with an entry for each of its staff.</summary>
    static List<int> ListOf(OrderedDictionary<int, List<int>> lists, int stageId)
    {
        List<int> list = lists.GetOrNew(stageId);
        while (list.Count < StaffRoomData.GetStageStaffCount(stageId))
            list.Add(0);
        return list;
    }
}
