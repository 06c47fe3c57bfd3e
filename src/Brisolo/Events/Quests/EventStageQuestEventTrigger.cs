using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells the quests of an event what was done for them.</summary>
public static class EventStageQuestEventTrigger
{
    public static event Action<EQuestConditionType, int>? Occurred;

    public static void EventOccurred(EQuestConditionType condition, int count) => Occurred?.Invoke(condition, count);

    internal static void Reset() => Occurred = null;
}
