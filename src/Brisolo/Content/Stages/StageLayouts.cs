namespace Brisolo.Content;

/// <summary>All restaurants by their stage id. A layout is made when it is first asked for.</summary>
public static class StageLayouts
{
    static readonly SortedDictionary<int, IRestaurant> Later = new()
    {
        // 1: at the harbour
        [1] = new FishShack(),

        // 2: on the boulevard
        [2] = new Cafe(),

        // 3: in the park
        [3] = new Pizzeria(),

        // 4: in the snow
        [4] = new Lodge(),

        // 5: at the night market
        [5] = new NoodleHouse(),

        // 6: in the desert
        [6] = new DesertTacos(),

        // 7: in the blossom garden
        [7] = new BlossomHouse(),

        // 8: at the fair
        [8] = new FairSweets(),

        // 9: on a roof over the city
        [9] = new SkyGrill(),

        // 1000: on the island, for events
        [StageManager.EVENT_STAGE_START_ID] = new BeachBar(),
    };

    static readonly Dictionary<int, StageLayout> Made = [];

    public static IEnumerable<int> Ids => Later.Keys.Prepend(0);

    public static bool Has(int stageId) => stageId == 0 || Later.ContainsKey(stageId);

    public static StageLayout Of(int stageId) =>
        stageId == 0 ? FirstRestaurant.Layout : Made.GetValueOrDefault(stageId) ?? (Made[stageId] = Blueprint.LayOut(Later[stageId], stageId));

    /// <summary>Without laying the restaurant out. One that is not there has the first one's.</summary>
    public static Theme ThemeOf(int stageId) => Later.GetValueOrDefault(stageId)?.Theme ?? FirstRestaurant.Layout.Theme;

    /// <summary>Without even making its theme: customers bring the clothes of restaurants that nobody has visited today.</summary>
    public static Func<PersonLook, PersonLook>[] FashionsOf(int stageId) => Later.GetValueOrDefault(stageId)?.Fashions ?? Fashion.AtFirst;

    /// <summary>Degrees around the upright axis from which it is seen.</summary>
    public static int CameraAngleOf(int stageId) => Later.GetValueOrDefault(stageId)?.CameraAngle ?? MyCamera.UsualSide;

    /// <summary>Under which path <see cref="Assets"/> knows the stage.</summary>
    public static string PathOf(int stageId) => "Stage/" + NameOf(stageId);

    /// <summary>What the stage's scene object is called: "Stage01", or "StageEvent01" for the first event.</summary>
    public static string NameOf(int stageId) =>
        stageId < StageManager.EVENT_STAGE_START_ID ? $"Stage{stageId + 1:00}" : $"StageEvent{stageId - StageManager.EVENT_STAGE_START_ID + 1:00}";
}
