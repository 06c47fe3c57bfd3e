using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// A dragged map stays under the finger, whatever the frame rate, and drifts on when it is let go; wheel and pinch zoom. It
/// lies on the ground below the pins, and takes over a press that began on one of them.
/// </summary>
public sealed partial class WorldMapControl : IDraggable
{
    const float NearestRate = 0.5f;         // of the usual size
    const float WidestRate = 1.7f;
    const float ZoomPerNotch = 1.15f;
    const float PINCH_SENSITIVITY = 10;     // per second: how fast the size follows wheel and fingers
    const float DRAG_SENSITIVITY = 5;       // per second: how fast a drifting map comes to rest
    const float SpeedSmoothing = 20;        // per second
    const float TapReach = 12;              // canvas pixels

    float wantedRate = 1;
    Vector2 zoomPoint;
    Vector3 drift;
    CanvasPress? held;
    Vector2 heldAt;

    /// <summary>The ground was pressed and let go on the spot.</summary>
    public event Action? Tapped;

    bool IDraggable.WantsDrag(CanvasPress press) => true;

    void IPressable.OnPressBegan(CanvasPress press) => (held, heldAt, drift) = (press, press.Start, default);

    void IPressable.OnPressHeld(CanvasPress press)
    {
        if (press != held)
            return;
        Vector3 step = GroundAt(heldAt) - GroundAt(press.Point);
        heldAt = press.Point;
        if (IsBlocked || Input.Touches.Count > 1 || Clock.Delta == 0)
            return;
        drift = Vector3.Lerp(step / Clock.Delta, drift, MathF.Exp(-SpeedSmoothing * Clock.Delta));
        Move(step);
    }

    void IPressable.OnPressEnded(CanvasPress press)
    {
        held = null;
        if (Vector2.Distance(press.Start, press.Point) < TapReach)
            Tapped?.Invoke();
    }

    protected override void OnDisable() => held = null;

    /// <summary>What lies under the pointer, or between the fingers, stays there.</summary>
    void Zoom()
    {
        if (Input.Touches is [var one, var other] && one.Position - other.Position is var spread)
            ZoomBy((spread - one.Moved + other.Moved).Length() / Math.Max(1, spread.Length()), other.Position + (spread / 2));
        else if (Input.Pointer.Wheel != 0)
            ZoomBy(MathF.Pow(ZoomPerNotch, -Input.Pointer.Wheel), Input.Pointer.Position);

        Vector3 pointedAt = GroundAt(zoomPoint);
        Show(sight with { Rate = float.Lerp(wantedRate, sight.Rate, MathF.Exp(-PINCH_SENSITIVITY * Clock.Delta)) });
        Show((sight with { Middle = sight.Middle + pointedAt - GroundAt(zoomPoint) }).WithinMap(Camera));
    }

    void ZoomBy(float factor, Vector2 point) => (wantedRate, zoomPoint) = (Math.Clamp(wantedRate * factor, NearestRate, WidestRate), point);

    void Drift()
    {
        if (held != null)
            return;
        if (CanvasInput.IsTouched(Object))
            drift = default;    // a pin was pressed, and stays under the finger
        if (drift.LengthSquared() < 0.01f)
            return;
        float left = MathF.Exp(-DRAG_SENSITIVITY * Clock.Delta);
        Move(drift * (1 - left) / DRAG_SENSITIVITY);
        drift *= left;
    }

    void Move(Vector3 step)
    {
        if (step == default)
            return;
        Show((sight with { Middle = sight.Middle + step }).WithinMap(Camera));
        StageMoneyCheck();
    }

    /// <summary>The purse that is shown is that of the restaurant nearest to the middle.</summary>
    void StageMoneyCheck()
    {
        if (MapPlan.NearestTo(sight.Middle) is var nearest && nearest != Map.FocusStageIndex && Map.PurseFollowsCamera)
            Map.MoneyChange(nearest);
    }

    Vector3 GroundAt(Vector2 point) => sight.Middle + MapSight.OnGround(point - (Screen.Size / 2), Camera.UnitsPerPixel);
}
