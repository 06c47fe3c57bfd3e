using Brisolo.UI;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Bobs with its tip on the thing that the player is to walk to. As long as that is out of sight, an arrow on the screen
/// shows the way there.
/// </summary>
public sealed class GuideArrow : Component
{
    const float BobSeconds = 0.5f;
    const float AppearSeconds = 0.3f;
    static readonly Vector3 AtHead = new(0, 1.4f, 0);          // the pointer goes round his feet and the sign over his head

    public Image _renderer = null!;

    /// <summary>The picture of each look.</summary>
    public Picture?[] _materials = [];

    GuideArrowUI? _guideArrowUI;
    ArrowColor _arrowColor;
    Tween _tween;
    bool isFromBelow;

    /// <summary>What hovers, with its tip at its own place.</summary>
    public SceneObject Model { get; set; } = null!;

    /// <summary>What it covers, and what it points at.</summary>
    internal Rect PlaceOnScreen => Camera.Main is { } camera ? ArrowAim.Around(Object.Position, Model.Position, camera) : default;

    /// <summary>Gets the arrow ready, in the look that the publisher wants.</summary>
    public void Init()
    {
        _tween.Kill();
        // The picture faces the camera: it rises straight up on the screen, from whichever corner the restaurant is seen.
        _renderer.Rect.AnchoredPosition = default;
        _tween = _renderer.Object.TweenLocalPositionY(ArrowAim.Bob / Balloons.UnitsPerPixel, BobSeconds).Loop(-1, LoopKind.BackAndForth).Pause();
        SetArrow(RemoteConfig.AB_ARROW.RemoteConfigAsInt());
    }

    public void UnInit() => _tween.Kill();

    public void SetArrow(ArrowColor color) => SetArrow((int)color);

    public void SetArrow(int index)
    {
        bool isHidden = index == (int)ArrowColor.Transparent;
        int look = isHidden ? (int)ArrowColor.Red : index >= 0 && index < _materials.Length ? index : 0;
        _renderer.Enabled = !isHidden;
        _renderer.Picture = _materials[look];
        _arrowColor = (ArrowColor)look;
    }

    /// <param name="offsetPosition">From the arrow's own place to that of its tip.</param>
    /// <param name="isFromBelow">It points up, and hangs below its tip.</param>
    public void Active(Vector3 offsetPosition, bool isFromBelow = false)
    {
        this.isFromBelow = isFromBelow;
        _renderer.Object.Parent!.Angles = Balloons.FacingCamera with { Z = isFromBelow ? 180 : 0 };
        Model.LocalPosition = offsetPosition;
        Model.PopUp(AppearSeconds);
        Object.Active = true;
        _tween.Play();
    }

    public void InActive()
    {
        Object.Active = false;
        _tween.Pause();
    }

    protected override void OnEnable()
    {
        if (uiManager is not { } screen)
            return;
        SceneObject arrow = objectPoolManager.PopFromPoolGuideArrowUI(default);
        screen.AddGuideArrow(arrow);
        _guideArrowUI = arrow.Get<GuideArrowUI>();
        _guideArrowUI?.SetArrow((int)_arrowColor);
    }

    protected override void OnDisable()
    {
        if (_guideArrowUI.Exists())
            objectPoolManager?.PushToPoolGuideArrowUI(_guideArrowUI.Object);
        _guideArrowUI = null;
    }

    protected override void OnLateFrame()
    {
        if (!_guideArrowUI.Exists() || Camera.Main is not { } camera)
            return;
        _guideArrowUI.Object.Active = GuideManager.Instance is { showGuideArrowUI: true } && !followCamera.IsFocusing
            && GetCurrencyUIManager.Instance is not { IsShowing: true } && !IsTargetVisible(camera);
        if (_guideArrowUI.Object.Active)
            LookArrow(camera, gameManager.CurStage.Player.Object.Position);
    }

    /// <summary>A tip alone is overlooked, at the top of the screen as well as under a button.</summary>
    bool IsTargetVisible(Camera camera)
    {
        FreeView.Look();
        Vector3 middle = Model.Position + (isFromBelow ? -ArrowAim.TipToMiddle : ArrowAim.TipToMiddle);
        return FreeView.Has(camera.WorldToScreen(Object.Position)) && FreeView.Has(camera.WorldToScreen(middle));
    }

    /// <summary>The restaurant is seen across the corner: what lies ahead of the cook lies to the left of the screen's top.</summary>
    void LookArrow(Camera camera, Vector3 from)
    {
        Vector3 way = Object.Position - from;
        float degrees = float.RadiansToDegrees(MathF.Atan2(way.Z, way.X));
        _guideArrowUI!.Object.LocalRotation = Turns.FromAngles(0, 0, degrees + Balloons.FacingCamera.Y - 90);
        _guideArrowUI.Object.Position = Screen.ToCanvas(camera.WorldToScreen(from + AtHead));
    }
}
