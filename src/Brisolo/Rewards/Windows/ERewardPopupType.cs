namespace Brisolo;

/// <summary>Which window tells of a reward.</summary>
public enum ERewardPopupType
{
    Reward,
    SkinUnlock,
    total,
}
