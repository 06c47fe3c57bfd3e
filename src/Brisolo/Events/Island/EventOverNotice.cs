using Vantrel.Statics;

namespace Brisolo;

/// <summary>What every question on leaving an event says once its week is over: the next run begins from nothing.</summary>
sealed class EventOverNotice
{
    readonly SceneObject notice;
    readonly SceneObject outfitIsLost;

    internal EventOverNotice(SceneObject body)
    {
        notice = body.AddColumn("EventIsOver");
        notice.AddParagraph("Text", LocaleKey.EVENT_OVER.Locale());
        outfitIsLost = notice.AddParagraph("OutfitIsLost", LocaleKey.EVENT_OVER_SKIN.Locale(), TextSizes.Small).Soft().Object;
    }

    internal void Show(bool isOver)
    {
        notice.Active = isOver;
        outfitIsLost.Active = GameFeatures.Get<EventStageQuestManager>().Quests.Exists(static quest => quest is { IsForSkin: true, State: EQuestState.Running });
    }
}
