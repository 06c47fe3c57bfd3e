namespace Zt;

/// <summary>What happens to the publisher's gift box.</summary>
public enum BoxEventType
{
    BoxClick,
    BoxShow,
    BoxClose,
    BoxReward,
    BoxProgress,
    BoxProgressFinish,
    BoxAdShow,
}
