using Vantrel.Statics;

namespace Brisolo.Content;

/// <summary>
/// One of the named staff: in his restaurant's staff room by <paramref name="Index"/>, among those who are drawn by
/// <paramref name="SkinId"/>.
/// </summary>
public sealed record StaffMember(string Name, int StageId, int Index, EStaffGradeType Grade, int SkinId, PersonLook Look);
