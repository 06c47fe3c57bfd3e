namespace Brisolo.Game.Manager;

/// <summary>What a timer tells whoever opens and closes with it.</summary>
public enum ETimerActionType
{
    OpenPeriodStart,
    OpenPeriod,
    OpenPeriodEndChange,
    OpenPeriodTimerLoop,
    OpenPeriodTimerEnd,
    ClosedPeriod,
}
