namespace Zt;

/// <summary>Which stage of its reward an advert has reached.</summary>
public enum ADRewardStatus
{
    NoReward,
    Plaque,
    Stage1,
    Stage2,
    Stage3,
}
