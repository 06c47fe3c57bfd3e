namespace Vantrel.Statics;

/// <summary>How good, and how rare, a staff member is.</summary>
public enum EStaffGradeType
{
    None,
    Normal,
    Magic,
    Epic,
    Legend,
    Total,
}
