namespace Brisolo.Content;

/// <summary>All restaurants by their stage id. A layout is made when it is first asked for.</summary>
public static class StageLayouts
{
    static readonly SortedDictionary<int, Func<StageLayout>> All = new()
    {
        [0] = static () => FirstRestaurant.Layout,
    };

    public static IEnumerable<int> Ids => All.Keys;

    public static bool Has(int stageId) => All.ContainsKey(stageId);

    public static StageLayout Of(int stageId) => All[stageId]();

    /// <summary>Under which path <see cref="Assets"/> knows the stage.</summary>
    public static string PathOf(int stageId) => "Stage/" + NameOf(stageId);

    /// <summary>What the stage's scene object is called: "Stage01", or "StageEvent01" for the first event.</summary>
    public static string NameOf(int stageId) =>
        stageId < StageManager.EVENT_STAGE_START_ID ? $"Stage{stageId + 1:00}" : $"StageEvent{stageId - StageManager.EVENT_STAGE_START_ID + 1:00}";
}
