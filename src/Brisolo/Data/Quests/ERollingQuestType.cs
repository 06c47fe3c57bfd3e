namespace Vantrel.Statics;

/// <summary>What the quests of every day ask for.</summary>
public enum ERollingQuestType
{
    None,
    DELIVERY,
    STREAMER,
    TROUBLE_CALL,
    TROUBLE_SLEEP,
    VIP,
    Total,
}
