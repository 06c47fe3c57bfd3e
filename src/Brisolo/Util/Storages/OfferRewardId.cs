namespace Brisolo;

/// <summary>What offers and levels give besides money, as pictures.</summary>
public enum OfferRewardId
{
    None,
    PlayerSpeedBuff,
    PlayerCapacityBuff,
    WorkerSpeedBuff,
    WorkerCapacityBuff,
    FastEatBuff,
    CleanBotTimePlus,
    NoAds,
    Lock,
    Unlock,
    Total,
}
