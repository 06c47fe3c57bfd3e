/*
 * Finds three named groups of a timeline once, at construction, and then mutes or unmutes them by
 * grade. Set gets the grade from a staff id and passes it to SelectTrack, which can also be called
 * directly.
 */
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Lets a timeline play only the group that was written for a grade.</summary>
public sealed class TimeLineTrackGroupSelector(Timeline? director)
{
    public const string TARGET_GROUP_NORMAL = "Normal";
    public const string TARGET_GROUP_EPIC = "Epic";
    public const string TARGET_GROUP_LEGEND = "Legend";

    /// <summary>
    /// The groups must already exist here, since they are not looked up again. Where several share
    /// a name, the last one counts.
    /// </summary>
    readonly TrackGroup? _trackGroupNormal = Find(director, TARGET_GROUP_NORMAL);
    readonly TrackGroup? _trackGroupEpic = Find(director, TARGET_GROUP_EPIC);
    readonly TrackGroup? _trackGroupLegend = Find(director, TARGET_GROUP_LEGEND);

    /// <summary>Selects the grade of the first of the ids, and tells it.</summary>
    public EStaffGradeType Set(IReadOnlyList<int>? sortedNewDrawStaffIds)
    {
        // A null or empty list leaves the muting as it was.
        if (sortedNewDrawStaffIds is not [var first, ..])
            return EStaffGradeType.None;
        // An id without data counts as Normal.
        EStaffGradeType grade = StaffData.Insts.GetValueOrDefault(first)?.Grade ?? EStaffGradeType.Normal;
        SelectTrack(grade);
        return grade;
    }

    public void SelectTrack(EStaffGradeType gradeType)
    {
        // All three groups are needed; if one is missing, none is changed.
        if (director == null || _trackGroupNormal == null || _trackGroupEpic == null || _trackGroupLegend == null)
        {
            Log.Error("TimeLine Track group is null");
            return;
        }

        _trackGroupNormal.IsMuted = gradeType.IsHigh();
        _trackGroupEpic.IsMuted = gradeType != EStaffGradeType.Epic;
        _trackGroupLegend.IsMuted = gradeType != EStaffGradeType.Legend;
        // Follows the muting, so that the rebuilt timeline takes it in.
        director.Rebuild();
    }

    static TrackGroup? Find(Timeline? director, string name) => director?.Groups.LastOrDefault(group => group.Name == name);
}
