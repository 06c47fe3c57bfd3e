/*
 * Builds the focus goal button at the top left, passes its clicks to the game and switches it on
 * and off.
 */
namespace Brisolo;

/// <summary>The button that shows the player what he could build next.</summary>
public sealed partial class UIManager
{
    Button _focusGoalButton = null!;

    public void OpenFocusGoalButton() => _focusGoalButton.Object.Active = true;

    public void CloseFocusGoalButton() => _focusGoalButton.Object.Active = false;

    void BuildFocusGoalButton()
    {
        _focusGoalButton = hud.AddIconButton("FocusGoalButton", ButtonColor.Blue, "IconFlag", 72);
        _focusGoalButton.Object.Get<UiRect>()!.Pin(Anchor.TopLeft, 16, 102);
        _focusGoalButton.Clicked += static () => Game.FocusGoalButton();
        // Hidden until someone opens it; this must follow the assignment above, as it uses the
        // field.
        CloseFocusGoalButton();
    }
}
