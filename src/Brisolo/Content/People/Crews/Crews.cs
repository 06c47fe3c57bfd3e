using Vantrel.Statics;
using static Vantrel.Statics.EStaffGradeType;

namespace Brisolo.Content;

/// <summary>The named staff of all restaurants. The same people fill the staff rooms and, in the other staff system, are drawn.</summary>
public static partial class Crews
{
    const int SkinIdsPerGrade = 1000;

    /// <summary>By the place in a crew. The last is the manager.</summary>
    static readonly EStaffGradeType[] Grades = [Normal, Normal, Normal, Magic, Magic, Epic, Epic, Legend];

    public static IReadOnlyList<StaffMember> Everybody { get; } = [.. Gather()];

    /// <summary>The colour of a restaurant's aprons.</summary>
    public static Color ColorOf(int stageId) => Houses.ElementAtOrDefault(stageId).Uniform?.House ?? Palette.Coral;

    static IEnumerable<StaffMember> Gather()
    {
        int[] counted = new int[(int)Total];
        foreach ((int stageId, (Uniform uniform, Person[] people)) in Houses.Index())
        {
            foreach ((int index, Person person) in people.Index())
            {
                EStaffGradeType grade = Grades[index];
                int skinId = (SkinIdsPerGrade * (grade - Normal)) + ++counted[(int)grade];
                yield return new StaffMember(
                    person.Name, stageId, index, grade, skinId, grade == Legend ? uniform.DressManager(person) : uniform.Dress(person, index));
            }
        }
    }
}
