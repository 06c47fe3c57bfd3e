/*
 * A single share from 0 to 1 drives both the cloth and the roll at its end: Unroll turns it into
 * length, place and thickness. Tweens supply the share while the carpet moves, and Lie supplies 0
 * or 1 when it must jump. IsOpen changes only when a movement has ended or Lie sets it.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The carpet that is rolled out from the door for a high grade: purple, or red for a legend.</summary>
sealed class CarpetObject : IDrawObject
{
    const float RollSeconds = 0.6f;
    const float SpentRoll = 0.45f;          // of its thickness

    static readonly Vector3 AtDoor = new(0, 0.04f, DrawSetModel.Wall);

    readonly SceneObject cloth, roll;
    EStaffGradeType _mainGrade;
    Tween motion;

    internal CarpetObject(SceneObject set) => (cloth, roll) = (DrawProps.Add(set, "Carpet", null, AtDoor), DrawProps.Add(set, "CarpetRoll", null, AtDoor));

    internal bool IsOpen { get; private set; }

    public void Set(IReadOnlyList<EStaffGradeType> grades)
    {
        _mainGrade = grades[^1];
        Lie(isOpen: false);
    }

    public void ExecuteThirdAction(EStaffGradeType grade)
    {
        if (!grade.IsHigh())
            return;
        // The meshes are given here, as the constructor adds both objects without one.
        SetGrade(grade);
        Lie(isOpen: false);
        motion = Tweens.Float(0, 1, RollSeconds, Unroll).OnDone(() => IsOpen = true);
    }

    public void ExecuteFourthAction()
    {
        // Only a carpet that has been rolled out to its end is rolled back, in 0.3 seconds, half
        // the time it took to unroll.
        if (IsOpen)
            motion = Tweens.Float(1, 0, RollSeconds / 2, Unroll).OnDone(() => IsOpen = false);
    }

    public void Skip()
    {
        SetGrade(_mainGrade);
        Lie(_mainGrade.IsHigh());
    }

    void SetGrade(EStaffGradeType grade) =>
        (cloth.Get<ModelView>()!.Mesh, roll.Get<ModelView>()!.Mesh) = grade == EStaffGradeType.Legend ? DrawProps.LegendCarpet : DrawProps.EpicCarpet;

    void Lie(bool isOpen)
    {
        motion.Kill();
        IsOpen = isOpen;
        Unroll(isOpen ? 1 : 0);
    }

    void Unroll(float share)
    {
        // The roll thins as cloth leaves it: at share 0.5 it has 0.725 of its thickness and lies
        // half of CarpetLength from the door.
        float thickness = float.Lerp(1, SpentRoll, share);
        cloth.Active = roll.Active = share > 0;
        // Keeps the length above zero, so the scale never collapses to nothing at share 0.
        cloth.LocalScale = new Vector3(1, 1, MathF.Max(share, float.Epsilon));
        (roll.LocalPosition, roll.LocalScale) = (AtDoor - (Vector3.UnitZ * share * DrawProps.CarpetLength), new Vector3(1, thickness, thickness));
    }
}
