namespace Brisolo;

/// <summary>For each kind of rolling quest: who it is about, and its small sign. Both in the order of the kinds.</summary>
public enum RollingQuestId
{
    Delivery = 1,
    Streamer,
    TroubleCall,
    TroubleSleep,
    VIP,
    DeliveryIcon,
    StreamerIcon,
    TroubleCallIcon,
    TroubleSleepIcon,
    VIPIcon,
}
