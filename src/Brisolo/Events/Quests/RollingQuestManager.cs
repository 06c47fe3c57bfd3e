using System.Text.Json.Nodes;
using Brisolo.Save;
using Brisolo.Scripting;
using Vantrel.Statics;
using Quest = Vantrel.Statics.RollingQuestData.RollingQuest;

namespace Brisolo;

/// <summary>
/// One quest after the other, round and round. Time counts only while the player is in a restaurant where the quest can
/// be done; when it is up the next one comes. A quest that is done waits for its claim, and one that has begun for a
/// restaurant where it can go on.
/// </summary>
public sealed class RollingQuestManager : IFeature, ITellsState
{
    SaveFile<Chain> file = null!;
    RollingQuestCard? card;
    bool isOpen;

    public static RollingQuestManager Instance => GameFeatures.Get<RollingQuestManager>();

    /// <summary>A star level of this restaurant has opened the chain, and its first customers have come.</summary>
    public bool IsPlaying => isOpen && gameManager.CurInstanceData is { HasSold: true };

    /// <summary>Null while none is shown.</summary>
    public Quest? Current => IsPlaying && QuestAt(file.Value.place) is { } quest
        && (file.Value.count >= quest.TargetValue || CanBeDoneHere(quest)) ? quest : null;

    public int Count => file.Value.count;

    public bool IsComplete => Count >= Current?.TargetValue;

    public int SecondsLeft => (int)Math.Ceiling((Current?.Time ?? 0) - file.Value.secondsPlayed);

    /// <summary>What a claim would bring now.</summary>
    public Prize Prize => Current is { } quest ? Prize.For(gameManager.StageId, (ERewardType)quest.RewardType, quest.RewardValue).Arriving : default;

    public static void Play() => Instance.isOpen = !gameManager.IsEventStage();

    /// <summary>Gives the prize and moves on in one save. False when the quest is not done.</summary>
    public bool Claim()
    {
        if (!IsComplete)
            return false;
        Prize.Give();
        MoveOn();
        return true;
    }

    void IFeature.Load()
    {
        file = new SaveFile<Chain>(nameof(RollingQuestManager));
        RollingQuestEventTrigger.Occurred += CountUp;
    }

    async Steps IFeature.Run()
    {
        while (true)
        {
            if (IsPlaying && !gameManager.isLoading)
                PassTime();
            if (Current != null)
                card ??= new RollingQuestCard(uiManager.Places.Cards, this);
            card?.Refresh();
            await Wait.NextFrame;
        }
    }

    void IFeature.LeaveStage() => isOpen = false;

    void ITellsState.TellState(JsonObject state) => state["rollingQuest"] = Current is { } quest
        ? new JsonObject { ["kind"] = $"{quest.Kind}", ["count"] = Count, ["target"] = quest.TargetValue, ["secondsLeft"] = SecondsLeft }
        : null;

    static Quest? QuestAt(int place) => RollingQuestList.Data.TryGetValue(place, out int id) ? RollingQuestData.Data.GetValueOrDefault(id) : null;

    static bool CanBeDoneHere(Quest quest) => quest.Kind switch
    {
        ERollingQuestType.VIP => gameManager.CheckVIPCustomerTime && gameManager.CheckInterstitialTime(),
        ERollingQuestType.TROUBLE_CALL or ERollingQuestType.TROUBLE_SLEEP => troubleManager.IsAppearing,
        _ => phoneOrderManager.IsOpen,
    };

    void PassTime()
    {
        if (Current is { } quest)
        {
            if (!IsComplete && (file.Value.secondsPlayed += Clock.Delta) >= quest.Time)
                MoveOn();
        }
        else if (file.Value is { count: 0, secondsPlayed: 0 })
        {
            SkipToOneForHere();
        }
    }

    /// <summary>A young restaurant has no troubles or phone orders yet. If it offers nothing at all, the chain stays where it is.</summary>
    void SkipToOneForHere()
    {
        for (int steps = 1; steps <= RollingQuestList.Data.Count; steps++)
        {
            if (QuestAt((file.Value.place + steps) % RollingQuestList.Data.Count) is { } quest && CanBeDoneHere(quest))
            {
                MoveOn(steps);
                return;
            }
        }
    }

    void MoveOn(int steps = 1)
    {
        Chain chain = file.Value;
        (chain.place, chain.count, chain.secondsPlayed) = ((chain.place + steps) % RollingQuestList.Data.Count, 0, 0);
        file.Save();
    }

    void CountUp(ERollingQuestType type, int count)
    {
        if (Current is not { } quest || quest.Kind != type || IsComplete)
            return;
        file.Value.count = Math.Min(Count + count, quest.TargetValue);
        file.Save();
    }

    [Within(0, 99_999)]
    sealed class Chain
    {
        public int place;
        public int count;
        public double secondsPlayed;
    }
}
