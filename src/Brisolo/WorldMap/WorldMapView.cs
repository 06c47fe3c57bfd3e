using Brisolo.Content;
using Game.Tutorial;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The screen of the map: the <see cref="MapWorld"/> with a pin over each restaurant, and the row of all of them below. The
/// journeys to new ones are in WorldMapView.Journeys.cs.
/// </summary>
public sealed partial class WorldMapView : Window
{
    const float PinZoom = 0.75f;            // of the usual view
    const float ZoomSeconds = 0.5f;
    const float CloseSize = 84;
    const float Margin = 20;
    const int FourthPurse = 3;

    static readonly Vector3 AboveSheet = new(0, 0, 9);     // metres: in a narrow window the sheet covers the middle

    MapWorld world = null!;
    StageRoute route = null!;
    StageSheet? sheet;
    Vector2 screenSize;

    /// <summary>One for each main stage.</summary>
    public IReadOnlyList<WorldMapStage> worldMapStages { get; private set; } = [];

    public WorldMapControl Control { get; private set; } = null!;

    /// <summary>The stage whose purse is shown.</summary>
    public int FocusStageIndex { get; private set; }

    public bool IsPopupOpen => IsStageOpening || sheet is { IsOpen: true };

    /// <summary>Where "AB_MONEY" brings a fourth purse, only choosing a restaurant changes the one that is shown.</summary>
    internal bool PurseFollowsCamera =>
        RemoteConfig.AB_MONEY.RemoteConfigAsInt() == 0
        || !worldMapStages.Any(static pin => gameManager.GetStageData(pin.stageIndex)?.money_index == FourthPurse);

    static StageOpenings Openings => gameManager.StageOpenings;

    public void SelectWorldMapStage(int stageIndex)
    {
        if (IsStageOpening || gameManager.isLoading || stageIndex >= worldMapStages.Count)
            return;
        if (sheet is { IsOpen: true })
            sheet.Close();
        MoneyChange(stageIndex);
        Teach(step: 3);
        gameManager.Offline.StageOfflineRewardInit();
        sheet = StageSheet.Open(stageIndex, closed: StagePopupClose);
        ZoomInBesideSheet();
        ShowWayOut();
    }

    /// <summary>Shows the purse of a stage, and lights the stages that share it.</summary>
    public void MoneyChange(int stageIndex)
    {
        FocusStageIndex = stageIndex;
        uiManager.Counters.ShowPurseOf(stageIndex);
        route.StageProgressBarChange(gameManager.Wallet.PurseOf(stageIndex));
    }

    protected override void Build()
    {
        int stages = Math.Min(gameManager.StageCount, Miniatures.All.Length);
        world = new MapWorld(stages);
        SceneObject ground = Object.AddGround("Map", Color.Clear).Object.Add<ClipArea>().Object;
        Control = ground.Add<WorldMapControl>(control => (control.Camera, control.Map) = (world.Camera, this));
        Control.Tapped += () => sheet?.Close();
        worldMapStages = [.. world.Stores.Select(store => WorldMapStage.Build(ground, store, this))];
        travel = new MapTravel(world, Control);
        route = new StageRoute(Object, stages, SelectWorldMapStage);
        CloseButton = Object.AddIconButton("CloseButton", ButtonColor.Red, "IconClose", CloseSize).OnClick(WorldMapManager.WorldMapClose);
        CloseButton.Object.Get<UiRect>()!.Pin(Anchor.TopLeft, Margin, Margin);
    }

    protected override void OnOpen()
    {
        for (int stageId = 0; stageId < worldMapStages.Count; stageId++)
            Openings.WorldMapOpenCheck(stageId);
        gameManager.Offline.StageOfflineRewardInit();
        ShowStages();
        int here = Math.Min(gameManager.StageId, worldMapStages.Count - 1);
        Control.LookAt(MapPlan.PlaceOf(here));
        MoneyChange(here);
        IsStageOpening = Openings.worldMapNewStage.Count > 0;
        ShowWayOut();
        Teach(IsStageOpening ? 1 : 2);
        if (IsStageOpening)
            StartRoutine(RevealNewStages());
    }

    protected override void OnClose()
    {
        sheet?.Close();
        uiManager.Counters.ShowPurse(null);
        soundManager.StopWorldMapBGM();
    }

    protected override void OnLateFrame()
    {
        route.Row.Active = PanelFit.IsWide || sheet is not { IsOpen: true };
        if (screenSize != Screen.Size)
            FitScreen();
    }

    protected override void OnEnable() => world.Object.Active = true;

    // A screen that opens over the map cuts a journey short. The stage is open already.
    protected override void OnDisable()
    {
        if (!world.Object.Exists())
            return;
        world.Object.Active = false;
        if (IsStageOpening)
            EndOpening();
    }

    static void Teach(int step)
    {
        if (TutorialManager.IsPlayingType(ETutorialType.WorldMap))
            TutorialManager.Play(ETutorialType.WorldMap, step);
    }

    void ShowStages()
    {
        foreach (WorldMapStage pin in worldMapStages)
            pin.Show(StageOpenings.IsOpen(pin.stageIndex));
        route.Show(worldMapStages);
    }

    void ShowWayOut()
    {
        CloseButton.Object.Active = !IsPopupOpen;
        route.IsUsable = !IsStageOpening;
    }

    /// <summary>In a window of another shape, too, the restaurant that was looked at stays in sight.</summary>
    void FitScreen()
    {
        screenSize = Screen.Size;
        if (IsStageOpening)
            return;
        Control.LookAt(MapPlan.PlaceOf(FocusStageIndex));
        if (sheet is { IsOpen: true })
            ZoomInBesideSheet();
    }

    void ZoomInBesideSheet() =>
        Control.WorldMapZoomIn(MapPlan.PlaceOf(FocusStageIndex) - (PanelFit.IsWide ? default : AboveSheet), PinZoom, ZoomSeconds);

    void StagePopupClose()
    {
        Control.WorldMapZoomOut(ZoomSeconds);
        ShowWayOut();
    }
}
