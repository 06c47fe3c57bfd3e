namespace Brisolo;

/// <summary>The line that tells a new player what to do now.</summary>
public sealed partial class UIManager
{
    const float CookAboveMiddle = 50;

    GuideText _guideText = null!;

    /// <summary>Shows the text of a key.</summary>
    public void ActiveGuide(string? id) => _guideText.Active(id);

    public void InActiveGuide() => _guideText.InActive();

    /// <summary>Lets an arrow circle the cook, who is always in the middle. Everything else lies over it.</summary>
    public void AddGuideArrow(SceneObject arrow)
    {
        arrow.SetParent(Places.Edges, keepWorldPose: false);
        arrow.SiblingIndex = 0;
        arrow.GetOrAdd<UiRect>().Pin(Anchor.Center, 0, CookAboveMiddle);
    }
}
