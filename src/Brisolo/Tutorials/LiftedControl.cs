namespace Game.Tutorial;

/// <summary>
/// A live control that is drawn and pressed above the dim. It never leaves its parent, so its place, its order and what a
/// press does stay as they are.
/// </summary>
sealed class LiftedControl
{
    readonly SortingOverride sorting;
    readonly List<Button> buttons;

    internal LiftedControl(SceneObject control)
    {
        Object = control;
        sorting = control.GetOrAdd<SortingOverride>();
        (sorting.Order, sorting.Enabled) = (TutorialManager.SORTING_ORDER + 1, false);
        buttons = control.GetAllInChildren<Button>(includeHidden: true);
        buttons.ForEach(button => button.Clicked += NotePress);
    }

    internal SceneObject Object { get; }

    internal bool WasPressed { get; private set; }

    /// <summary>The window that it lies in; none at the edge of the screen.</summary>
    internal Window? Window => Object.GetInParents<Window>();

    /// <summary>The first of its buttons that works, and that a finger reaches.</summary>
    internal Button? Pressable => buttons.Find(static button => button.CanBePressed && IsReached(button));

    internal bool IsLifted { set => sorting.Enabled = value; }

    internal void PutBack()
    {
        if (!Object.Exists())
            return;
        IsLifted = false;
        buttons.ForEach(button => button.Clicked -= NotePress);
    }

    static bool IsReached(Button button)
    {
        Vector2 middle = button.Object.Get<UiRect>()!.ScreenRect.Center;
        return Rect.Between(Vector2.Zero, Screen.Size).Contains(middle) && CanvasInput.TopmostAt(middle)?.GetInParents<Button>() == button;
    }

    void NotePress() => WasPressed = true;
}
