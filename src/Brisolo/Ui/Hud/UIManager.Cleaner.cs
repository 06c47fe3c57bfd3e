namespace Brisolo;

/// <summary>The button of the cleaning robot. It is not on the screen yet.</summary>
public sealed partial class UIManager
{
    public bool IsCleanerOpen { get; private set; }

    public void OpenCleanerButton(bool isAnimation) => IsCleanerOpen = true;

    public void CloseCleanerButton() => IsCleanerOpen = false;
}
