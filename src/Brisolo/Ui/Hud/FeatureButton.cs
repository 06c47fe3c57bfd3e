using Game.Tutorial;

namespace Brisolo;

/// <summary>
/// The button of a feature that comes and goes. It shows only while the player has unlocked it and the feature has said
/// what it <see cref="Opens"/>, so a feature that is switched off, or takes a break, leaves no dead button behind.
/// </summary>
public sealed class FeatureButton
{
    readonly Button button;
    readonly ETutorialType? tutorial;

    internal FeatureButton(SceneObject column, string name, string icon, ETutorialType? tutorial = null)
    {
        button = column.AddHudButton(name, icon, () => Opens?.Invoke());
        (Caption, RedDot, this.tutorial) = (button.AddCaption(), button.Object.AddRedDot(), tutorial);
        button.Object.Active = RedDot.Active = false;
    }

    /// <summary>Set by the feature while it runs.</summary>
    public Action? Opens
    {
        get;
        set
        {
            field = value;
            Refresh(isAnimation: false);
        }
    }

    public bool IsUnlocked { get; private set; }

    public bool IsShown => button.Object.Active;

    public Label Caption { get; }

    public SceneObject RedDot { get; }

    public void Unlock(bool isUnlocked, bool isAnimation = false)
    {
        IsUnlocked = isUnlocked;
        Refresh(isAnimation);
    }

    /// <summary>As "1d 02h 05m". The <see cref="Caption"/> then has the text for the feature's own window.</summary>
    public void ShowTimeLeft(TimeSpan left) => Caption.WriteDays((float)Math.Max(0, left.TotalMinutes));

    void Refresh(bool isAnimation)
    {
        bool wasShown = IsShown;
        button.Object.Active = IsUnlocked && Opens != null;
        if (IsShown && !wasShown)
            button.Object.SiblingIndex = button.Object.Parent!.Children.Count - 1;
        if (IsShown && !wasShown && isAnimation)
            uiManager.ShowBtn(button.Object.Get<UiRect>()!);
        if (IsShown && tutorial is { } type)
            TutorialManager.StartWhenFree(type);
    }
}
