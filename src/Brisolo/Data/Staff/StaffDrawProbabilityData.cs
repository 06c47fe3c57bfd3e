namespace Vantrel.Statics;

/// <summary>The chance of a grade in a pack.</summary>
public sealed class StaffDrawProbabilityData : Data
{
    public int grade_type;
    public int pack_grade_type;
    public float probability;

    static StaffDrawProbabilityData() => DataBase.Cleared += Data.Clear;

    public static OrderedDictionary<int, StaffDrawProbabilityData> Data { get; } = [];

    /// <summary>The first row that names both counts; 0 when none does.</summary>
    public static float GetProbability(EDrawPackType packType, EStaffGradeType gradeType) =>
        Data.Values.FirstOrDefault(row => row.pack_grade_type == (int)packType && row.grade_type == (int)gradeType)?.probability ?? 0;

    public override void ParseJson() => Data.Add(id, this);
}
