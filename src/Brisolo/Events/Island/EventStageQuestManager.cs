using System.Text.Json.Nodes;
using Brisolo.Game.Helper;
using Brisolo.Save;
using Brisolo.Scripting;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The quests of the event. All count at the same time, and each pays once in a run.</summary>
public sealed class EventStageQuestManager : IFeature, ITellsState
{
    SaveFile<EventQuestFile> file = null!;

    /// <summary>A count has risen, a reward was claimed, or all was wiped.</summary>
    public event Action? Changed;

    public List<EventStageQuestInst> Quests { get; } = [];

    public bool IsAnyComplete => Quests.Exists(static quest => quest.State == EQuestState.Complete);

    /// <summary>Gives the reward of a complete quest, and tells of it. Any other quest gives nothing.</summary>
    public void Claim(EventStageQuestInst quest)
    {
        if (quest.State != EQuestState.Complete)
            return;
        quest.PaidReward();
        RewardHelper.ProcessRewardReceived(
            [quest.RewardTypeEnum], [quest.RewardValue], isRewardPopup: true, isForceOpen: true, isMaxMoney: true);
        Changed?.Invoke();
        Rv.AD.OpenPlaque(Rv.AD.AdNames.sign_game);
    }

    /// <summary>The week is over: gives what was won and never fetched, and tells of it when the screen is free.</summary>
    public void GiveFinished()
    {
        EventStageQuestInst[] finished = [.. Quests.Where(static quest => quest.State == EQuestState.Complete)];
        if (finished.Length == 0)
            return;
        Array.ForEach(finished, static quest => quest.PaidReward());
        RewardHelper.ProcessRewardReceived(
            [.. finished.Select(static quest => quest.RewardTypeEnum)], [.. finished.Select(static quest => quest.RewardValue)], isRewardPopup: true, isMaxMoney: true);
        Changed?.Invoke();
    }

    public void EmptyData()
    {
        GiveFinished();
        file.Clear();
        Changed?.Invoke();
    }

    void IFeature.Load()
    {
        int stageId = gameManager.CurrentEventStageId;
        file = new SaveFile<EventQuestFile>($"zy_q_gqm_qd_{stageId}");
        Quests.AddRange((QuestForEventStage.GetQuest(stageId) ?? []).Select(row => new EventStageQuestInst(row, file)));
        EventStageQuestEventTrigger.Occurred += Count;
    }

    void ITellsState.TellState(JsonObject state) => state["eventQuests"] = new JsonObject(Quests.Select(static quest =>
        KeyValuePair.Create($"{quest.Row.QuestConditionTypeEnum}", (JsonNode?)new JsonObject { ["count"] = quest.Count, ["state"] = $"{quest.State}" })));

    // Counts ask for no save: the next one takes them along with the sale or the table that they count.
    void Count(EQuestConditionType condition, int count)
    {
        foreach (EventStageQuestInst quest in Quests)
        {
            if (quest.Row.QuestConditionTypeEnum != condition || quest.State != EQuestState.Running)
                continue;
            quest.Add(count);
            Changed?.Invoke();
        }
    }
}
