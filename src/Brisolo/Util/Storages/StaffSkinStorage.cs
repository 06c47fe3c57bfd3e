/*
 * Indexes the crew once, by skin id and by stage, and answers lookups from these two tables. The
 * Of methods always give a look, falling back on Unknown, while the Get methods can return null.
 * Pictures of grades and packs are found by a name made of a prefix and the enum member's name.
 */
using Brisolo.Content;
using Game.Staff;
using Game.StaffRoom;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Finds the looks of staff, and the pictures of grades and packs; null where there is nothing to show.</summary>
public static class StaffSkinStorage
{
    /// <summary>
    /// Two crew members with the same SkinId would make ToDictionary throw, and the whole class
    /// would be unusable.
    /// </summary>
    static readonly Dictionary<int, StaffSkinSrc> ById =
        Crews.Everybody.ToDictionary(static member => member.SkinId, static member => new StaffSkinSrc(member.Look));
    /// <summary>
    /// Has to stay below ById, since static fields are set in the order of the text and this one
    /// reads it at once. Both tables share the same objects, so a thumbnail is kept once per look.
    /// </summary>
    static readonly ILookup<int, StaffSkinSrc> ByStage = Crews.Everybody.ToLookup(static member => member.StageId, static member => ById[member.SkinId]);
    static readonly StaffSkinSrc Unknown = new(new PersonLook { Apron = "Short" });

    /// <summary>Somebody without a look of his own gets that of <see cref="StaffSkinId.Unknown"/>.</summary>
    public static StaffSkinSrc Of(StaffRoomInst? staff) => (staff == null ? null : GetStageStaffSkinData(staff.Stage, staff.Index)) ?? Unknown;

    /// <summary>
    /// No staff counts as id 0, which is Unknown.
    /// </summary>
    public static StaffSkinSrc Of(StaffInst? staff) => GetStaffSkinData(staff?.ID ?? (int)StaffSkinId.Unknown) ?? Unknown;

    public static StaffSkinSrc? GetStaffSkinData(StaffSkinId id) => GetStaffSkinData((int)id);

    public static StaffSkinSrc? GetStaffSkinData(int id) => id == (int)StaffSkinId.Unknown ? Unknown : ById.GetValueOrDefault(id);

    /// <summary>Without a stage id, those of the current stage.</summary>
    public static IReadOnlyList<StaffSkinSrc>? GetStageStaffSkinDataList(int? stageId = null) =>
        ByStage[stageId ?? gameManager.StageId].ToArray() is [_, ..] skins ? skins : null;

    public static StaffSkinSrc? GetStageStaffSkinData(int index) => GetStageStaffSkinData(gameManager.StageId, index);

    /// <summary>
    /// The index is the place among the stage's members in the order of Crews.Everybody. An unknown
    /// stage or an index out of range gives null.
    /// </summary>
    public static StaffSkinSrc? GetStageStaffSkinData(int stageId, int index) => ByStage[stageId].ElementAtOrDefault(index);

    public static Picture? GetStaffGradeSprite(EStaffGradeType grade) => Find($"StaffGrade{grade}");

    public static Picture? GetStaffGradeBackgroundSprite(EStaffGradeType grade) => Find($"StaffGround{grade}");

    public static Picture? GetStaffDrawFolderSprite(EDrawPackType pack) => Find($"StaffFolder{pack}");

    public static Picture? GetStaffDrawPackSprite(EDrawPackType pack) => Find($"StaffPack{pack}");

    static Picture? Find(string name) => Assets.Find<Picture>(Pictures.Folder + name);
}
