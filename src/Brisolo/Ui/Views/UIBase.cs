namespace Vantrel.UIv2;

/// <summary>A view whose buttons and switches may all report to one place, where it tells them apart.</summary>
public class UIBase : Component, IAssignable, IClickEventable
{
    public virtual void OnButtonEvent(Button button)
    {
    }

    public virtual void OnToggleEvent(Toggle toggle)
    {
    }

    /// <summary>Sends the button's clicks to <see cref="OnButtonEvent"/>.</summary>
    protected Button Bind(Button button)
    {
        button.Clicked += () => OnButtonEvent(button);
        return button;
    }

    /// <summary>Sends the switch's changes to <see cref="OnToggleEvent"/>.</summary>
    protected Toggle Bind(Toggle toggle)
    {
        toggle.Changed += _ => OnToggleEvent(toggle);
        return toggle;
    }
}
