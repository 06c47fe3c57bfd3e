using Brisolo.UI;

namespace Brisolo;

/// <summary>
/// The button that hops over a station whose look can be changed. There is one for all stations. It lies on the screen,
/// where a press on it does not steer the cook, and follows the station from there.
/// </summary>
public sealed class ChangeTypeUI : Component, IFeature
{
    const float Size = 72;
    const float Hop = 10;                   // canvas units
    const float HopSeconds = 0.5f;

    static readonly Vector3 OverHeads = new(0, 3.2f, 0);

    UiRect marker = null!;

    /// <summary>The floor that the player stepped on last, until he leaves it.</summary>
    public ChangeType? ChangeType { get => field.OrNull(); set; }

    void IFeature.LeaveStage() => ChangeType = null;

    protected override void OnStart()
    {
        marker = uiManager.Places.Edges.AddBox("ChangeLook").Pin(Anchor.Center);
        marker.Object.SiblingIndex = 0;
        Button button = marker.Object.AddIconButton("ChangeLookButton", ButtonColor.White, "IconPaint", Size)
            .OnClick(() => ChangeType?.OpenChangeTypePopup());
        button.Object.Get<UiRect>()!.Pin(Anchor.Center);
        marker.Object.Active = false;
    }

    protected override void OnLateFrame()
    {
        marker.OrNull()?.Object.Active = ChangeType is { IsLive: true, IsOffered: true } && PlayerSpot.IsPlayerFree && WindowStack.IsScreenFree
            && GetCurrencyUIManager.Instance is not { IsShowing: true };
        if (marker is not { Object.Active: true } || Camera.Main is not { } camera)
            return;

        Vector2 fromMiddle = camera.WorldToScreen(ChangeType!.Object.ToWorld(ChangeType.ButtonPlace + OverHeads)) - (Screen.Size / 2);
        float hop = Hop * (float)Math.Abs(Math.Sin(Clock.Now / (2 * HopSeconds) * Math.PI));
        marker.AnchoredPosition = new Vector2(fromMiddle.X, hop - fromMiddle.Y);
    }
}
