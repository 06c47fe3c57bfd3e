using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What the plain player knows of events. He never goes to one by himself.</summary>
static class EventChores
{
    internal static IEnumerable<Errand> Claim(Habits _) =>
        from quest in GameFeatures.Get<EventStageQuestManager>().Quests
        where quest.State == EQuestState.Complete && gameManager.IsEventStage()
        select new Errand("claim a quest") { Buttons = [EventDoor.ButtonName, EventStageQuestFormView.ClaimButtonOf(quest)] };
}
