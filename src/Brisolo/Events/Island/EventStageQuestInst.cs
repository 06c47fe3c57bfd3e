using Brisolo.Game.Helper;
using Brisolo.Save;
using Brisolo.Shop;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>One quest of an event as it stands now. It keeps nothing itself, so a file that is wiped resets it.</summary>
public sealed class EventStageQuestInst
{
    const int PresentOrder = 3;         // the shop's present in which rewards of money are counted

    readonly SaveFile<EventQuestFile> file;

    internal EventStageQuestInst(QuestForEventStage row, SaveFile<EventQuestFile> file) => (Row, this.file) = (row, file);

    public QuestForEventStage Row { get; }

    public int QuestId => Row.id;

    public ERewardType RewardTypeEnum => Row.RewardTypeEnum;

    public bool IsForSkin => RewardHelper.IsSkin(RewardTypeEnum);

    /// <summary>Money is that of the player's newest restaurant.</summary>
    public int RewardValue => int.CreateSaturating(MathF.Ceiling(Row.reward_value_multiple
        * (RewardTypeEnum == ERewardType.Money ? TimeRewardHelper.GetAmountByOpenedHighStage(PresentOrder) : 1)));

    /// <summary>What a claim would bring now.</summary>
    public Prize Prize => new Prize(RewardTypeEnum, RewardValue, IsMaxMoney: true).Arriving;

    /// <summary>Never beyond the target.</summary>
    public int Count => Math.Min(file.Value.counts.GetValueOrDefault(QuestId), Row.target_value);

    public EQuestState State => IsRewarded ? EQuestState.Rewarded : Count >= Row.target_value ? EQuestState.Complete : EQuestState.Running;

    // An outfit is won only once, in whichever run.
    bool IsRewarded => file.Value.rewarded.Contains(QuestId) || (IsForSkin && skinManager.HasSkin((int)RewardTypeEnum));

    internal void Add(int count) =>
        file.Value.counts[QuestId] = Math.Min(Row.IsStackableCondition ? Count + count : Math.Max(Count, count), Row.target_value);

    internal void PaidReward()
    {
        file.Value.rewarded.Add(QuestId);
        file.Save();
    }
}
