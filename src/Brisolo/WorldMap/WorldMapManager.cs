using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Game.Tutorial;
using Rv;

namespace Brisolo;

/// <summary>
/// The way to the map, and from there into another restaurant. What one sees is the <see cref="WorldMapView"/>, which is
/// built when it is first opened; which restaurants may be entered is known to <see cref="StageOpenings"/>.
/// </summary>
public sealed class WorldMapManager : Singleton<WorldMapManager>, IFeature, ITellsState
{
    const float LeastProgress = 0.5f;       // percent
    const float FloorReach = 1;             // metres
    const int MostThrows = 30;

    WorldMapButton button = null!;

    public static bool IsOpen => Windows.IsOpen<WorldMapView>();

    static bool IsTaught => TutorialManager.IsPlayingType(ETutorialType.WorldMap);

    static WindowStack Windows => uiManager.Windows;

    static TransitionManager Doors => transitionManager;

    /// <summary>The floor next to a point; without any, the point itself.</summary>
    public static Vector3 ClosetPoint(Vector3 point) => Navigation.FindNearest(point, FloorReach, out Vector3 floor) ? floor : point;

    /// <summary>Some floor around a point. False when the dice find none.</summary>
    public static bool RandomPoint(Vector3 center, float range, out Vector3 result)
    {
        for (int i = 0; i < MostThrows; i++)
        {
            Vector3 aside = Vector3.Transform(range * Dice.Value * Vector3.UnitZ, Turns.FromAngles(0, Dice.Range(0f, 360), 0));
            if (Navigation.FindNearest(center + aside, FloorReach, out result))
                return true;
        }

        result = default;
        return false;
    }

    /// <summary>Returns from an event to the restaurant that the player came from.</summary>
    public static void EventStageExit() => EventDoor.Leave(LeaveEvent);

    internal static void LeaveEvent()
    {
        if (gameManager.IsEventStage() && gameManager.StageChange(gameManager.PrevMainStageId))
            AD.CloseHutui();
    }

    public static void WorldMapClose()
    {
        if (IsOpen && !gameManager.isLoading && !Windows.Get<WorldMapView>()!.IsStageOpening)
            Doors.BehindDoors(WorldMapCloseNoTransition);
    }

    public static void WorldMapCloseNoTransition() => ContentsStack.Pop(EContents.WorldMap);

    /// <summary>Goes to a restaurant that is open. The change of stage closes the map.</summary>
    public static void StagePopupEnter(int stageId)
    {
        if (stageId == gameManager.StageId)
            WorldMapClose();
        else
            gameManager.StageChange(stageId);
    }

    /// <summary>Opens a restaurant that was earned, or won by a video, and goes there.</summary>
    public static void StageEnterADReward(int stageId)
    {
        if (!gameManager.StageChange(stageId))
            return;
        gameManager.StageOpenings.StageOpen(stageId);
        MyGameTj.unlock($"{stageId}");
    }

    /// <summary>On an event it leaves the event instead.</summary>
    public static void WorldMapOpen(bool isForceOpen)
    {
        if (gameManager.isLoading || !Common.Helper.ShowEnable(isForceOpen, IsTaught))
            return;
        AD.CloseHutui();
        if (gameManager.IsEventStage())
            EventStageExit();
        else
            AD.OpenPlaque(AD.AdNames.pause, onCompleted: OpenWorldMap);
    }

    /// <param name="isLoadReward">The map was won before, and its button comes without a show.</param>
    public void OpenWorldMapButton(bool isLoadReward)
    {
        button.Unlock(isCelebrated: !isLoadReward && gameManager.StageId == 0);
        TutorialManager.StartWhenFree(ETutorialType.WorldMap);
    }

    /// <summary>Gives the map to a player who has begun to build, without waiting for its star level.</summary>
    public void ActiveWorldmapButton()
    {
        if (gameManager.GetInstanceData(0)?.stageProgress >= LeastProgress)
            button.Unlock(isCelebrated: false);
    }

    void IFeature.EnterStage() => button.Refresh();

    protected override void OnWake()
    {
        Singletons.worldMapManager = this;
        button = WorldMapButton.Build(Object, static () => WorldMapOpen(isForceOpen: false));
    }

    void ITellsState.TellState(JsonObject state) => state["map"] = IsOpen;

    static void OpenWorldMap()
    {
        if (!gameManager.isLoading && Doors.BehindDoors(static () => ContentsStack.Push(EContents.WorldMap)))
            soundManager.PlayWorldMapBGM();
    }
}
