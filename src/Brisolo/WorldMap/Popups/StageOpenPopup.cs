using Vantrel.Statics;

namespace Brisolo;

/// <summary>A restaurant that is earned and only waits to be opened.</summary>
public sealed class StageOpenPopup : StageSheet
{
    protected override void BuildBelow(SceneObject body)
    {
        body.AddParagraph("Text", LocaleKey.New_Cafe_Desc.Locale());
        body.AddButton("EnterButton", ButtonColor.Green, LocaleKey.Open_Store.Locale()).OnClick(StagePopupEnterOpen).Object.Wide();
    }

    void StagePopupEnterOpen()
    {
        Close();
        WorldMapManager.StageEnterADReward(StageId);
    }
}
