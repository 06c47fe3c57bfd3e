using System.Text.Json.Nodes;
using Brisolo.OnBoarding;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// Lets the player choose the looks of his stations, one station at a time: the camera goes there, and stays for as long
/// as the <see cref="LookPanel"/> is open.
/// </summary>
public sealed class UpgradeObjectView : Component, IFeature, ITellsState
{
    /// <summary>Seconds for which the camera rests on the chosen look, when it has another visit to make.</summary>
    public const float upgradeFocusTime = 1;

    // What the camera looks at, from the station: the panel lies below it on a high screen, and beside it on a wide one.
    static readonly Vector3 NarrowPreviewOffset = new(-2.8f, 0, -2.8f);
    static readonly Vector3 WidePreviewOffset = new(2.8f, 0.5f, -2.8f);

    readonly Queue<LookChoice> waiting = new();

    /// <summary>A panel is up, or waits for its turn.</summary>
    public bool IsOpen => waiting.Count > 0 || IsActiveAnyone();

    static WindowStack Windows => uiManager.Windows;

    static Vector3 PreviewOffset => PanelFit.IsWide ? WidePreviewOffset : NarrowPreviewOffset;

    static bool LevelsComeFirst => StarLevelManager.GetReservedViewCount > 1;

    public bool IsActiveAnyone() => Windows.IsOpen<LookPanel>();

    /// <summary>Other windows wait for the camera, too. This one is what the camera has come for.</summary>
    public bool IsEnablePopup() =>
        Windows.Shown.Count == 0 && !LevelsComeFirst && !CafeOpening.isOnBoarding && transitionManager is not { isTransitioning: true };

    /// <summary>Asks for the look of a grade that was paid on this pad.</summary>
    public void Open(GradeArea zone) => Ask(new LookChoice(zone, isNewGrade: true));

    public void Open(GradeArea zone, float delay) => StartRoutine(OpenAfter(zone, delay));

    /// <summary>Offers the other looks of the grade that the pad's station has.</summary>
    public void OpenChangeType(GradeArea zone) => Ask(new LookChoice(zone, isNewGrade: false));

    /// <summary>Holds the cook and sends the camera to a pad's station; <paramref name="open"/> is called as it sets off.</summary>
    public static void Focus(GradeArea zone, Action<GradeArea> open)
    {
        followCamera.following = false;
        followCamera.Focus(new FocusInfo(zone.Station.Object)
        {
            TargetOffset = PreviewOffset,
            NextDelay = upgradeFocusTime,
            GoAction = () => open(zone),
        });
    }

    void IFeature.LeaveStage() => waiting.Clear();

    void ITellsState.TellState(JsonObject state) => state["choosingLook"] = IsOpen;

    protected override void OnStart() => followCamera.AddCover(() => waiting.Count > 0 && !LevelsComeFirst);

    protected override void OnFrame()
    {
        ShowNext();
        KeepStationInSight();
    }

    void Ask(LookChoice choice)
    {
        waiting.Enqueue(choice);
        ShowNext();
    }

    void ShowNext()
    {
        if (waiting.Count > 0 && IsEnablePopup() && waiting.Dequeue() is { IsAsked: true } choice)
            Show(choice);
    }

    static void Show(LookChoice choice)
    {
        // A panel that fails to open must not keep the pad away for good.
        if (Windows.Open<LookPanel>(panel => panel.Show(choice)) == null && choice.IsAsked)
            choice.Decline();
    }

    /// <summary>The panel changes its place with the shape of the window, and the camera what it looks at.</summary>
    static void KeepStationInSight()
    {
        Vector3 offsetOfOtherShape = PanelFit.IsWide ? NarrowPreviewOffset : WidePreviewOffset;
        if (MyCamera.Instance.OrNull()?.OffsetPosition != offsetOfOtherShape)
            return;
        followCamera.ChangeOffsetPosition(PreviewOffset);
        followCamera.MoveCamera();
    }

    async Steps OpenAfter(GradeArea zone, float delay)
    {
        await Yielders.WaitForSeconds(delay);
        Open(zone);
    }
}
