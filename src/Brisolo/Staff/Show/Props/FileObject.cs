using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The folder on the desk. It drops in, and a sheet for everybody slides out of it just far enough to show his grade.</summary>
sealed class FileObject : IDrawObject
{
    const float DropSeconds = 0.55f;
    const float SlideSeconds = 0.3f;
    const float SecondsBetweenSheets = 0.12f;
    const float OpenSeconds = 0.45f;
    const float FanDegrees = 15;            // between two sheets
    const float Peek = 0.3f;                // metres

    static readonly Vector3 Above = new(0.5f, 2.2f, 0.4f);
    static readonly Vector3 Opened = new(0, 0, 172);

    readonly SceneObject folder, cover;
    readonly ResumeInFile[] _resumes;
    readonly Action ready;
    int _drawCount;
    Tween motion;

    internal FileObject(SceneObject set, Action ready)
    {
        this.ready = ready;
        folder = DrawProps.Add(set, "Folder", DrawProps.FolderBack, DrawSetModel.Folder);
        cover = DrawProps.Add(folder, "Cover", DrawProps.FolderCover, DrawProps.FolderSpine);
        _resumes = [.. Enumerable.Range(0, DrawRoad.MostStaff).Select(depth => new ResumeInFile(folder, depth))];
    }

    /// <summary>The main staff's sheet lies on top, in the middle of the fan.</summary>
    public void Set(IReadOnlyList<EStaffGradeType> grades)
    {
        _drawCount = grades.Count;
        Rest(isOpen: false);
        foreach ((int sheet, ResumeInFile resume) in _resumes.Index())
            resume.Set(sheet < _drawCount ? grades[^(sheet + 1)] : EStaffGradeType.None);
        (folder.LocalPosition, folder.LocalAngles) = (DrawSetModel.Folder + Above, new Vector3(0, -50, 0));
    }

    public void ExecuteFirstAction()
    {
        motion = Tweens.Sequence()
            .Then(folder.TweenLocalPosition(DrawSetModel.Folder, DropSeconds).Ease(Ease.InQuad)).With(folder.TweenLocalAngles(default, DropSeconds))
            .Call(static () => Singletons.soundManager.PlayFXWithTaptic(SoundId.Trash))
            .Then(folder.PunchScale(new Vector3(0.12f, 0, 0.12f), SlideSeconds, swings: 2));
        for (int sheet = _drawCount - 1; sheet >= 0; sheet--)
        {
            ResumeInFile resume = _resumes[sheet];
            float turn = FanDegrees * ((sheet + 1) / 2) * (sheet % 2 == 0 ? 1 : -1);
            motion.Call(() => resume.SlideOut(turn, Peek, SlideSeconds)).Wait(SecondsBetweenSheets);
        }

        motion.Wait(SlideSeconds).OnDone(ready);
    }

    /// <summary>It can hardly wait.</summary>
    public void ExecuteSecondAction() => motion = folder.TweenScale(1.05f, SlideSeconds * 2).Ease(Ease.InOutSine).Loop(kind: LoopKind.BackAndForth);

    public void ExecuteThirdAction(EStaffGradeType grade) => Rest(isOpen: false);

    public void ExecuteFourthAction() => motion = cover.TweenSpin(Opened, OpenSeconds);

    public void Skip() => Rest(isOpen: true);

    void Rest(bool isOpen)
    {
        motion.Kill();
        (folder.LocalPosition, folder.LocalAngles, folder.LocalScale) = (DrawSetModel.Folder, default, Vector3.One);
        cover.LocalAngles = isOpen ? Opened : default;
    }
}
