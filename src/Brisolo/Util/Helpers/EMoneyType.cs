namespace Common;

/// <summary>How money is shown: a note, a stack, a bag on the floor, and on which ground.</summary>
public enum EMoneyType
{
    Basic,
    Stack,
    GrowthOffer,
    Offline,
    Floor,
    RectBlackOutline,
    RectDisable,
    Skill,
    PhoneOrderButton,
    OfflineInStore,
    Rect,
}
