namespace Brisolo;

/// <summary>The line that tells a new player what to do now.</summary>
public sealed partial class UIManager
{
    GuideText _guideText = null!;

    /// <summary>Shows the text of a key.</summary>
    public void ActiveGuide(string? id) => _guideText.Active(id);

    public void InActiveGuide() => _guideText.InActive();

    public void AddGuideArrow(SceneObject arrow) => Places.AddGuideArrow(arrow);
}
