using Vantrel.Statics;

namespace Vantrel.SequentialRewards;

/// <summary>One of several rewards that are taken in turn. The last may look grander.</summary>
public interface IRewardItem
{
    ERewardType RewardType { get; }

    int RewardAmount { get; }

    Picture? GetIcon(bool isLastReward);

    Vector2 GetIconSize(bool isLastReward);

    Picture? GetTextIcon();

    Vector2 GetTextIconSize();

    string GetText();
}
