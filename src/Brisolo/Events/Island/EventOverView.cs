using Vantrel.Statics;

namespace Brisolo;

/// <summary>Asks whoever is still at an event that is over whether he really wants to leave: the next run begins from nothing.</summary>
public sealed class EventOverView : Window
{
    const float PictureSize = 150;

    SceneObject outfitIsLost = null!;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.EVENT_OVER_TITLE.Locale(), hasCross: false, width: 560);
        body.AddPicture("Island", "IconPineapple", PictureSize);
        body.AddParagraph("Text", LocaleKey.EVENT_OVER.Locale());
        outfitIsLost = body.AddParagraph("OutfitIsLost", LocaleKey.EVENT_OVER_SKIN.Locale(), TextSizes.Small).Soft().Object;
        SceneObject answers = body.AddRow("Answers");
        answers.AddButton("LeaveButton", ButtonColor.Red, LocaleKey.EXIT_EVENT.Locale()).OnClick(WorldMapManager.LeaveEvent).Object.Wide();
        CloseButton = answers.AddButton("StayButton", ButtonColor.Green, LocaleKey.EVENT_OVER_STAY.Locale()).OnClick(Close);
        CloseButton.Object.Wide();
    }

    protected override void OnOpen() =>
        outfitIsLost.Active = GameFeatures.Get<EventStageQuestManager>().Quests.Exists(static quest => quest is { IsForSkin: true, State: not EQuestState.Rewarded });
}
