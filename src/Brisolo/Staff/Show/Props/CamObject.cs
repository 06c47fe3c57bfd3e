/*
 * Keeps one current shot and lays it on the rig and camera in every late frame. The action methods
 * only start a tween that replaces the shot step by step, while Set and Skip put one in place at
 * once. Since OnLateFrame reads nothing but that shot, a cut and a glide take the same path to the
 * screen.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The camera of the show. It glides from shot to shot, and fits each into a screen of any shape.</summary>
sealed class CamObject : Component, IDrawObject
{
    const float GlideSeconds = 0.85f;
    const float LeanSeconds = 1.2f;

    static readonly Shot OverDesk = new(DrawSetModel.Folder + new Vector3(0, 0, 0.12f), Pitch: 50, new Vector2(2.9f, 2.5f));
    static readonly Shot AtFolder = OverDesk with { Pitch = 58, Extent = new Vector2(1.9f, 1.9f) };
    static readonly Shot WholeStage = new(new Vector3(0, 1.75f, 1), Pitch: 20, new Vector2(5.8f, 5.7f));
    static readonly Shot ForLegend = WholeStage with { Aim = new Vector3(0, 2, 1), Pitch = 17, Extent = new Vector2(5.5f, 5.6f) };
    static readonly Shot BesideResume = new(new Vector3(0, 1.75f, 0), Pitch: 18, new Vector2(5.9f, 4.8f), RoomForResume: 1);

    Camera camera = null!;
    Shot shot = OverDesk;
    Tween glide;

    internal static CamObject AddTo(SceneObject set) => new SceneObject("Rig", set).Add<CamObject>(static rig =>
        rig.camera = new SceneObject("ShowCamera", rig.Object).Add<Camera>(static camera => camera.Background = Inks.Ink));

    public void Set(IReadOnlyList<EStaffGradeType> grades)
    {
        // A glide left running would overwrite the new shot at its next step.
        glide.Kill();
        shot = OverDesk;
    }

    public void ExecuteFirstAction() => GlideTo(AtFolder, LeanSeconds);

    public void ExecuteThirdAction(EStaffGradeType grade) => GlideTo(grade == EStaffGradeType.Legend ? ForLegend : WholeStage, GlideSeconds);

    public void ExecuteFourthAction() => GlideTo(BesideResume, GlideSeconds);

    public void Skip()
    {
        glide.Kill();
        shot = BesideResume;
    }

    protected override void OnLateFrame()
    {
        (Object.LocalPosition, Object.LocalAngles) = (shot.Aim, new Vector3(shot.Pitch, 0, 0));
        // At RoomForResume 0 the extent is fitted into the whole screen, at 1 into
        // ResumeFit.RoomLeft, and during a glide into something between. Both sizes are read anew
        // each frame, so a resized window is followed.
        RoomFit.Aim(camera, shot.Extent, Rect.Between(Vector2.Zero, Vector2.Lerp(Screen.Size, ResumeFit.RoomLeft, shot.RoomForResume)));
    }

    void GlideTo(Shot to, float seconds)
    {
        // The start must be held apart, because each step overwrites the field that it would
        // otherwise mix from. As it is the present shot, a glide that interrupts another goes on
        // from where the camera stands.
        Shot from = shot;
        glide.Kill();
        glide = Tweens.Float(0, 1, seconds, share => shot = Shot.Mix(from, to, share)).Ease(Ease.InOutSine).For(this);
    }

    /// <param name="Extent">The metres that must be in sight.</param>
    /// <param name="RoomForResume">At 1 all of it lies beside or above the résumé.</param>
    readonly record struct Shot(Vector3 Aim, float Pitch, Vector2 Extent, float RoomForResume = 0)
    {
        /// <summary>
        /// Halfway from AtFolder to WholeStage the pitch is (58 + 20) / 2 = 39 degrees.
        /// </summary>
        internal static Shot Mix(Shot from, Shot to, float share) => new(
            Vector3.Lerp(from.Aim, to.Aim, share),
            float.Lerp(from.Pitch, to.Pitch, share),
            Vector2.Lerp(from.Extent, to.Extent, share),
            float.Lerp(from.RoomForResume, to.RoomForResume, share));
    }
}
