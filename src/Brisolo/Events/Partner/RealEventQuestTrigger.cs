using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells the quests of the lucky draw what was done for them.</summary>
public static class RealEventQuestTrigger
{
    public static event Action<ERealEventQuestConditionType, int>? Occurred;

    public static void EventOccurred(ERealEventQuestConditionType condition, int count)
    {
        if (Zt.WebRequest.IsInternetReachable)
            Guard.Try(() => Occurred?.Invoke(condition, count));
    }

    internal static void Reset() => Occurred = null;
}
