/*
 * Moves the folder by two means: poses carry the toss, and one tween or sequence in motion runs
 * the landing, the sheets, the pulse and the cover. Rest stops both and lays the folder on the
 * desk, which makes it the common start for Set, the third action and Skip. The first action ends
 * by calling ready, after the sheets have slid out.
 */
using Brisolo.Content;
using Vantrel.Statics;
using Vantrel.Util.SimpleTF;
using static Vantrel.Util.SimpleTF.SimpleTransformer2;

namespace Game.Staff;

/// <summary>The folder on the desk. It is tossed there, and a sheet for everybody slides out of it just far enough to show his grade.</summary>
sealed class FileObject : IDrawObject
{
    const float DropSeconds = 0.55f;
    const float SlideSeconds = 0.3f;
    const float SecondsBetweenSheets = 0.12f;
    const float OpenSeconds = 0.45f;
    const float FanDegrees = 15;            // between two sheets
    const float Peek = 0.3f;                // metres
    const string InHand = nameof(InHand);
    const string InAir = nameof(InAir);
    const string OnDesk = nameof(OnDesk);

    static readonly Vector3 Opened = new(0, 0, 172);

    readonly SceneObject folder, cover;
    readonly ResumeInFile[] _resumes;
    readonly SimpleTransformer2 poses;
    readonly Action ready;
    int _drawCount;
    Tween motion;

    internal FileObject(SceneObject set, Action ready)
    {
        this.ready = ready;
        poses = PropPoses.AddTo(
            set,
            "Folder",
            (InHand, DrawSetModel.Folder + new Vector3(1.4f, 2.2f, 0.4f), new Vector3(0, -50, 0)),
            (InAir, DrawSetModel.Folder + new Vector3(0.1f, 1.6f, 0.1f), default),
            (OnDesk, DrawSetModel.Folder, default));
        folder = DrawProps.Add(set, "Folder", DrawProps.FolderBack, DrawSetModel.Folder);
        cover = DrawProps.Add(folder, "Cover", DrawProps.FolderCover, DrawProps.FolderSpine);
        // The sheets are made once, for the largest draw, and Set hides those that a smaller draw
        // leaves over. A draw may therefore hold no more than DrawRoad.MostStaff grades.
        _resumes = [.. Enumerable.Range(0, DrawRoad.MostStaff).Select(depth => new ResumeInFile(folder, depth))];
    }

    /// <summary>The main staff's sheet lies on top, in the middle of the fan.</summary>
    public void Set(IReadOnlyList<EStaffGradeType> grades)
    {
        _drawCount = grades.Count;
        Rest(isOpen: false);
        // Grades are read from the end. With three of them, sheet 0 gets grades[2], sheet 2 gets
        // grades[0], and the sheets from 3 on get None.
        foreach ((int sheet, ResumeInFile resume) in _resumes.Index())
            resume.Set(sheet < _drawCount ? grades[^(sheet + 1)] : EStaffGradeType.None);
        // Has to follow Rest, which has just put the folder on the desk.
        poses.ChangeImmediate(folder, EOption.Position | EOption.Rotation, InHand);
    }

    public void ExecuteFirstAction()
    {
        poses.ChangePositionBezier(folder, EUpdateOption.Update, DropSeconds, InAir, OnDesk, PropPoses.Falling, null);
        poses.Change(folder, EOption.Rotation, DropSeconds, OnDesk, PropPoses.Braking, null, isClamped: true);
        // The sequence first waits as long as the toss lasts, so that the sound and the squash
        // fall on the landing.
        motion = Tweens.Sequence()
            .Wait(DropSeconds)
            .Call(static () => soundManager.PlayFXWithTaptic(SoundId.Trash))
            .Then(folder.PunchScale(new Vector3(0.12f, 0, 0.12f), SlideSeconds, swings: 2));
        // Runs from the lowest sheet to the topmost, so the main staff's grade is shown last.
        for (int sheet = _drawCount - 1; sheet >= 0; sheet--)
        {
            // A variable of its own for each round; the calls run later and must each find their
            // own sheet.
            ResumeInFile resume = _resumes[sheet];
            // The whole-number division pairs the sheets to the left and right of the middle:
            // sheets 0 to 4 get 0, -15, 15, -30 and 30 degrees.
            float turn = FanDegrees * ((sheet + 1) / 2) * (sheet % 2 == 0 ? 1 : -1);
            motion.Call(() => resume.SlideOut(turn, Peek, SlideSeconds)).Wait(SecondsBetweenSheets);
        }

        // The last sheet set off only 0.12 seconds ago and needs 0.3, so ready waits for it.
        motion.Wait(SlideSeconds).OnDone(ready);
    }

    /// <summary>It can hardly wait.</summary>
    public void ExecuteSecondAction() => motion = folder.TweenScale(1.05f, SlideSeconds * 2).Ease(Ease.InOutSine).Loop(kind: LoopKind.BackAndForth);

    /// <summary>
    /// Ends the pulse of the second action, which loops until it is killed.
    /// </summary>
    public void ExecuteThirdAction(EStaffGradeType grade) => Rest(isOpen: false);

    public void ExecuteFourthAction() => motion = cover.TweenSpin(Opened, OpenSeconds);

    public void Skip() => Rest(isOpen: true);

    void Rest(bool isOpen)
    {
        motion.Kill();
        poses.StopAllRoutines();
        // Scale is included because the pulse or the landing may have been stopped at any size.
        poses.ChangeImmediate(folder, EOption.Position | EOption.Rotation | EOption.Scale, OnDesk);
        cover.LocalAngles = isOpen ? Opened : default;
    }
}
