using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells the quests of every day what was done for them.</summary>
public static class RollingQuestEventTrigger
{
    public static event Action<ERollingQuestType, int>? Occurred;

    public static void EventOccurred(ERollingQuestType type, int count) => Occurred?.Invoke(type, count);

    internal static void Reset() => Occurred = null;
}
