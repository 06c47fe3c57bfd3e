using Brisolo.Content;

namespace Brisolo;

/// <summary>Circles the cook and points to something that he can't see.</summary>
public sealed class GuideArrowUI : Component
{
    const float Step = 22;                  // canvas pixels that the arrow hops towards its goal
    const float StepSeconds = 0.45f;

    public Image _image = null!;
    Tween hop;

    public void SetArrow(int index) => SetArrow(GuideArrows.Colors.ElementAtOrDefault(index) is { A: > 0 } color ? color : GuideArrows.Colors[0]);

    public void SetArrow(Color color) => _image.Color = color;

    protected override void OnWake() =>
        hop = _image.Object.TweenLocalPositionY(_image.Object.LocalPosition.Y + Step, StepSeconds).Ease(Ease.InOutSine).Loop(-1, LoopKind.BackAndForth);

    protected override void OnEnable() => hop.Play();

    protected override void OnDisable() => hop.Pause();
}
