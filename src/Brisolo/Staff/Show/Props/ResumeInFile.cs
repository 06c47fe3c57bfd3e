/*
 * Keeps one sheet that is used again for draw after draw. Set puts it back inside the folder with
 * the mesh of its grade, or hides it, and SlideOut then moves and turns it with two tweens. The
 * grade is remembered between the two calls only to decide on the glitter.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>One sheet in the folder, with the colour and the stars of a grade at its head. A legend's glitters.</summary>
sealed class ResumeInFile
{
    const float Thickness = 0.007f;
    const float Topmost = 0.05f;

    readonly SceneObject sheet;
    readonly ParticleSystem glitter;
    readonly Vector3 inside;
    EStaffGradeType grade;

    internal ResumeInFile(SceneObject folder, int depth)
    {
        // Each sheet lies 0.007 below the one before, at 0.05, 0.043, 0.036 and so on, which keeps
        // their faces apart.
        inside = new Vector3(0, Topmost - (depth * Thickness), 0);
        sheet = DrawProps.Add(folder, "Sheet", null, inside);
        var head = new SceneObject("Glitter", sheet) { LocalPosition = new Vector3(0, 0.15f, 0.3f), LocalScale = new Vector3(0.5f) };
        glitter = Effects.AddTo(head, "ShineEffect")!;
    }

    /// <summary>Without a grade there is no sheet.</summary>
    internal void Set(EStaffGradeType shown)
    {
        // Comes before the reset, or a slide still running would pull the sheet out again.
        Tweens.Kill(sheet);
        glitter.Stop();
        (grade, sheet.Active, sheet.LocalPosition, sheet.LocalAngles) = (shown, shown != EStaffGradeType.None, inside, default);
        // None ends up with the normal mesh too, but its sheet is inactive.
        sheet.Get<ModelView>()!.Mesh = MeshStorage.Get(shown switch
        {
            EStaffGradeType.Magic => MeshId.MagicResume,
            EStaffGradeType.Epic => MeshId.EpicResume,
            EStaffGradeType.Legend => MeshId.LegendResume,
            _ => MeshId.NormalResume,
        });
    }

    internal void SlideOut(float degrees, float metres, float seconds)
    {
        var turn = new Vector3(0, degrees, 0);
        // The way out is turned twice as far as the sheet, which spreads the heads. A sheet at 15
        // degrees moves along 30: with 0.3 metres that is 0.15 to the side and 0.26 along the
        // folder.
        sheet.TweenLocalPosition(inside + Vector3.Transform(Vector3.UnitZ * metres, Turns.FromAngles(2 * turn)), seconds).Ease(Ease.OutBack);
        sheet.TweenLocalAngles(turn, seconds);
        soundManager.PlayFX(SoundId.Roulette1);
        if (grade == EStaffGradeType.Legend)
            glitter.Play();
    }
}
