/*
 * Builds a window with a title, a picture, a paragraph and one closing button, while subclasses
 * supply the words. Build leaves the paragraph empty, and OnOpen fills it.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Bad news about the saves. It stays until the player has read it.</summary>
public abstract class SaveNotice : Window
{
    const float PictureSize = 120;

    Label message = null!;

    protected abstract string Title { get; }

    protected abstract string Message { get; }

    protected override void Build()
    {
        SceneObject body = AddFrame(Title, hasCross: false);
        body.AddPicture("Sorry", "IconSad", PictureSize);
        message = body.AddParagraph("Message", "");
        CloseButton = body.AddButton("CloseButton", ButtonColor.Green, LocaleKey.SAVE_LOST_BTN.Locale()).OnClick(Close);
    }

    /// <summary>
    /// Read on opening, because SaveStoppedView picks its text by the state of Storage.
    /// </summary>
    protected override void OnOpen() => message.Text = Message;
}
