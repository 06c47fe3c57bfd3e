namespace Game.Staff;

/// <summary>The show of a draw: the folder is presented, the player taps, the staff walks in, and the résumé of the best is laid out.</summary>
public sealed class DrawDirection
{
    readonly DrawDirectionView _view;
    readonly Resume _resume;
    readonly DrawDirectionObjectController _objects = DrawDirectionObjectController.Build();

    internal DrawDirection(DrawDirectionView view, Resume resume)
    {
        (_view, _resume) = (view, resume);
        _objects.ReadyEvent += SecondDirection;

        // The résumé stays until a new result replaces it: a draw that is refused must leave its buttons.
        resume.Init(
            static () => StaffManager.Draws.Controller.OneDraw(isReDraw: true),
            static () => StaffManager.Draws.Controller.MultiDraw(isReDraw: true),
            OnConfirmResume);
    }

    public EDirectionStep Step { get; private set; }

    /// <summary>The last of the ids is the main staff.</summary>
    public void Show(IReadOnlyList<int> sortedNewDrawStaffIds, EDrawPlaceType placeType)
    {
        int main = sortedNewDrawStaffIds[^1];
        _resume.Set(sortedNewDrawStaffIds.Count, main, placeType, Helper.CountDuplicatesForId(sortedNewDrawStaffIds, main));
        Active();
        _objects.Set(sortedNewDrawStaffIds);
        FirstDirection();
    }

    public void ThirdDirection()
    {
        if (Step != EDirectionStep.Second)
            return;
        Step = EDirectionStep.Third;
        _view.ShowAfterTouch();
        _objects.ThirdDirection(ShowResumeDirection, OnSkipDirection);
    }

    /// <summary>Also the natural end, so that a show that was skipped and one that was not end alike.</summary>
    public void OnSkipDirection()
    {
        ShowResumeDirection();
        _resume.Skip();
        _objects.Skip();
    }

    internal void Active() => _objects.Object.Active = true;

    internal void InActive() => _objects.OrNull()?.Object.Active = false;

    void FirstDirection()
    {
        Step = EDirectionStep.First;
        VirtualJoystick.Instance?.JoystickClear();
        _view.Open();
        _objects.FirstDirection();
    }

    void SecondDirection()
    {
        if (Step != EDirectionStep.First)
            return;
        Step = EDirectionStep.Second;
        _view.ShowTouchButton();
        _objects.SecondDirection();
    }

    void ShowResumeDirection()
    {
        if (Step == EDirectionStep.Resume)
            return;
        Step = EDirectionStep.Resume;
        _resume.Show();
        _view.CloseSkipButton(_resume.ConfirmButton);
    }

    void OnConfirmResume()
    {
        _resume.Close();
        StaffManager.CloseDraw();
    }
}
