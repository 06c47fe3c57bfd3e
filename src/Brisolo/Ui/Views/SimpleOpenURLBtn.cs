namespace Vantrel.UIv2;

/// <summary>Opens a web address in the player's browser when its button is clicked.</summary>
public sealed class SimpleOpenURLBtn : Component
{
    string _url = "";
    Button? _button;

    public static SimpleOpenURLBtn AddTo(Button button, string url) => button.Object.Add<SimpleOpenURLBtn>(link =>
    {
        (link._button, link._url) = (button, url);
        button.Clicked += () => link.OnClickButton_OpenUrlEvent(button);
    });

    public void OnClickButton_OpenUrlEvent(Button button)
    {
        if (button == _button && _url.Length > 0)
            WebAddress.Open(_url);
    }
}
