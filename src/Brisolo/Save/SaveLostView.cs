using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells the player that some of his progress could not be rescued. It stays until he has read it.</summary>
public sealed class SaveLostView : Window
{
    const float PictureSize = 120;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.SAVE_LOST_TITLE.Locale(), hasCross: false);
        body.AddPicture("Sorry", "IconSad", PictureSize);
        body.AddParagraph("Message", LocaleKey.SAVE_LOST.Locale());
        CloseButton = body.AddButton("CloseButton", ButtonColor.Green, LocaleKey.SAVE_LOST_BTN.Locale()).OnClick(Close);
    }
}
