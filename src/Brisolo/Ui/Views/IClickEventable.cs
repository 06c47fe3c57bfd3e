namespace Vantrel.UIv2;

/// <summary>Hears of the buttons and switches of a view.</summary>
public interface IClickEventable
{
    void OnButtonEvent(Button button);

    void OnToggleEvent(Toggle toggle);
}
