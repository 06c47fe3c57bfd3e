using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The ways over the set. The main staff has the middle of the stage, and the others stand on either side behind him.</summary>
static class DrawRoad
{
    internal const int MostStaff = 5;

    internal static readonly Vector3 Start = new(0, 0.05f, DrawSetModel.Wall + 0.6f);
    internal static readonly Vector3 Turn = Start with { Z = DrawSetModel.Wall - 0.5f };

    static readonly Vector3 _main = Start with { Z = -1.1f };
    static readonly Vector3[] _threeSubs = [Start with { X = -1.35f, Z = -0.3f }, Start with { X = 1.35f, Z = -0.3f }];
    static readonly Vector3[] _fiveSubs =
        [Start with { X = -2.15f, Z = 0.4f }, Start with { X = 2.15f, Z = 0.4f }, Start with { X = -1.15f, Z = -0.4f }, Start with { X = 1.15f, Z = -0.4f }];

    /// <summary>A high grade takes a bow in the middle, also when his own place is elsewhere.</summary>
    internal static Vector3[] GetRoad(int maxDrawCount, int index, EStaffGradeType grade) =>
        [Turn, grade.IsHigh() ? _main : GetSelfPosition(maxDrawCount, index)];

    internal static Vector3 GetSelfPosition(int maxDrawCount, int index) =>
        index == maxDrawCount - 1 ? _main : (maxDrawCount > _threeSubs.Length + 1 ? _fiveSubs : _threeSubs)[index];
}
