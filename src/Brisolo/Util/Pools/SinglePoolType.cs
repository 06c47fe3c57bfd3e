namespace Brisolo;

/// <summary>Pooled things of which there is only one sort.</summary>
public enum SinglePoolType
{
    Staff,
    GuideArrow,
    GuideArrowUI,
    KioskBalloon,
    MoneyArea,
    TroubleCircle,
}
