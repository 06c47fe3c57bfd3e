using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// A restaurant's pin. It lies on the screen and follows its <see cref="MapStore"/>, so that it can be read at any zoom: the
/// name below, and above it the cook, the money that waits, or a padlock.
/// </summary>
public sealed class WorldMapStage : Component
{
    const float Width = 10;                 // metres of the map that take a press
    const float Height = 10.5f;
    const float LogoSize = 52;
    const float FullSizeUpTo = 0.033f;      // metres a pixel
    const float SmallestScale = 0.7f;
    const float HopHeight = 10;             // canvas pixels
    const float HopsPerSecond = 0.8f;

    static readonly Vector3 MiddleOfStore = new(0, 0.3f, 0);

    MapStore store = null!;
    Camera camera = null!;
    UiRect rect = null!;
    UiRect worldMap3DCurStagePin = null!;
    WorldMapOfflineReward worldMap3DStageRewardPin = null!;
    SceneObject worldMap3DStageClosePin = null!;
    Image stageTitle = null!;

    public int stageIndex => store.StageId;

    /// <summary>A new restaurant is open a moment before the map shows it so.</summary>
    public bool IsShownOpen => store.IsOpen;

    internal static WorldMapStage Build(SceneObject ground, MapStore store, WorldMapView map)
    {
        SceneObject thing = ground.AddGround($"Stage{store.StageId + 1}Pin", Color.Clear).Rect.Pin(Anchor.Center).Object;
        thing.AddPress(() => map.SelectWorldMapStage(store.StageId));
        return thing.Add<WorldMapStage>(pin =>
        {
            (pin.store, pin.camera, pin.rect) = (store, map.Control.Camera, thing.Get<UiRect>()!);
            pin.AddSigns(thing.AddBox("Above").Pin(Anchor.Top).Sized(0, 0).Object, map);
        });
    }

    internal void Show(bool isOpen)
    {
        store.IsOpen = isOpen;
        worldMap3DCurStagePin.Object.Active = stageIndex == gameManager.StageId;
        worldMap3DStageRewardPin.Object.Active = isOpen && stageIndex != gameManager.StageId && gameManager.InstanceData[stageIndex].HasSold;
        worldMap3DStageClosePin.Active = !isOpen && StageOpenings.IsOpen(stageIndex - 1);
        stageTitle.Object.Active = isOpen;
    }

    internal void Reveal()
    {
        Show(isOpen: true);
        store.Celebrate();
        stageTitle.Object.PopUp(0.5f);
        soundManager.PlayFX(SoundId.BuildComplete);
    }

    protected override void OnLateFrame()
    {
        Vector2 fromMiddle = camera.WorldToScreen(store.Object.Position + MiddleOfStore) - (Screen.Size / 2);
        rect.AnchoredPosition = fromMiddle with { Y = -fromMiddle.Y };

        // Seen from afar the signs shrink a little, or those of neighbours would cover one another.
        float scale = Math.Clamp(FullSizeUpTo / camera.UnitsPerPixel, SmallestScale, 1);
        Object.LocalScale = new Vector3(scale);
        rect.SizeDelta = new Vector2(Width, Height) / camera.UnitsPerPixel / scale;
        if (worldMap3DCurStagePin.Object.Active)
            worldMap3DCurStagePin.AnchoredPosition = new Vector2(0, HopHeight * MathF.Abs(MathF.Sin(MathF.PI * HopsPerSecond * (float)(Clock.Now % 10))));
    }

    void AddSigns(SceneObject above, WorldMapView map)
    {
        worldMap3DCurStagePin = above.AddBox("Here").Sized(0, 0);
        SceneObject here = worldMap3DCurStagePin.Object.AddBalloon(208, 68).Object;
        here.AddPicture("Cook", "IconCook", 56).Rect.Pin(Anchor.Left, 10);
        here.AddText("Text", LocaleKey.Current_Location.Locale(), TextSizes.Body).Rect.Stretch(left: 62, right: 10);
        worldMap3DStageRewardPin = WorldMapOfflineReward.Build(above, stageIndex, map);
        worldMap3DStageClosePin = above.AddBox("Closed").Sized(0, 0).Object;
        worldMap3DStageClosePin.AddBalloon(76, 72).Object.AddPicture("Lock", "IconLock", 54);

        stageTitle = Object.AddPanel("Title", "DarkPill");
        stageTitle.Rect.Pin(Anchor.Bottom, 0, -LogoSize / 3);
        stageTitle.Object.Add<RowLayout>(row => (row.Padding, row.Spacing) = (new Padding(4, 22, 3, 3), 8));
        stageTitle.Object.Add<ContentFitter>();
        if (StageLayouts.Has(stageIndex))
            stageTitle.Object.AddPicture("Logo", $"Stage{stageIndex}Logo", LogoSize);
        stageTitle.Object.AddLabel("Name", StageSheet.NameOf(stageIndex), TextSizes.Body).Color = Color.White;
    }
}
