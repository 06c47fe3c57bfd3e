using Brisolo.Save;

namespace Brisolo;

/// <summary>What is saved of the quests of one run, by their ids.</summary>
[Within(0, 1_000_000)]
sealed class EventQuestFile
{
    public Dictionary<int, int> counts = [];
    public List<int> rewarded = [];
}
