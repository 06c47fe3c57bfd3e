using Brisolo.UI;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Bobs over the thing that the player is to walk to. As long as that is out of sight, an arrow on the screen shows the
/// way there.
/// </summary>
public sealed class GuideArrow : Component
{
    const float BobHeight = 1;              // metres
    const float BobSeconds = 0.5f;
    const float AppearSeconds = 0.3f;
    const float Margin = 40;                // canvas pixels at the edge of the screen in which nothing counts as seen
    static readonly Vector3 AtHead = new(0, 1.4f, 0);          // the pointer goes round his feet and the sign over his head
    static readonly Vector3 TipToMiddle = new(0, 1.2f, 0);     // at the top of the screen a tip alone is overlooked
    static readonly Vector3 RestingPlace = new(0, 5, 0);
    static readonly Vector3 HighPlace = new(0, 5.9f, 0);

    public Image _renderer = null!;

    /// <summary>The picture of each look.</summary>
    public Picture?[] _materials = [];

    Vector3 _modelInitPosition;
    GuideArrowUI? _guideArrowUI;
    ArrowColor _arrowColor;
    Tween _tween;

    /// <summary>What hovers, with its tip at its own place.</summary>
    public SceneObject Model { get; set; } = null!;

    /// <summary>Gets the arrow ready, in the look that the publisher wants.</summary>
    public void Init()
    {
        _tween.Kill();
        _tween = Object.TweenLocalPositionY(BobHeight, BobSeconds).Loop(-1, LoopKind.BackAndForth).Pause();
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
        _modelInitPosition = look == (int)ArrowColor.Green ? HighPlace : RestingPlace;
        _arrowColor = (ArrowColor)look;
    }

    public void Active(Vector3 offsetPosition)
    {
        Model.LocalPosition = _modelInitPosition + offsetPosition;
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
        if (!_guideArrowUI.Exists())
            return;
        // Without the bobbing, which would let the pointer blink at the edge of the screen.
        Vector3 foot = Object.Position with { Y = 0 };
        bool isSeen = IsTargetVisible(Camera.Main, foot) && IsTargetVisible(Camera.Main, foot + Model.LocalPosition + TipToMiddle);
        _guideArrowUI.Object.Active = !isSeen && GuideManager.Instance is { showGuideArrowUI: true } && !followCamera.IsFocusing
            && GetCurrencyUIManager.Instance is not { IsShowing: true };
        if (_guideArrowUI.Object.Active)
            LookArrow(gameManager.CurStage.Player.Object.Position);
    }

    static bool IsTargetVisible(Camera? camera, Vector3 target)
    {
        Vector2 place = camera?.WorldToScreen(target) ?? default;
        return place.X > Margin && place.Y > Margin && place.X < Screen.Size.X - Margin && place.Y < Screen.Size.Y - Margin;
    }

    /// <summary>The restaurant is seen across the corner: what lies ahead of the cook lies to the left of the screen's top.</summary>
    void LookArrow(Vector3 from)
    {
        Vector3 way = Object.Position - from;
        float degrees = float.RadiansToDegrees(MathF.Atan2(way.Z, way.X));
        _guideArrowUI!.Object.LocalRotation = Turns.FromAngles(0, 0, degrees + Balloons.FacingCamera.Y - 90);
        if (Camera.Main is { } camera)
            _guideArrowUI.Object.Position = Screen.ToCanvas(camera.WorldToScreen(from + AtHead));
    }
}
