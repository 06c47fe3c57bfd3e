using Brisolo.Content;

namespace Brisolo;

/// <summary>Circles the cook and points to something that is out of sight.</summary>
public sealed class GuideArrowUI : Component
{
    static readonly Color[] _arrowColors = [Inks.Pink, Inks.Green, "#F2604F", "#FF9A3D"];

    public Image _image = null!;

    public void SetArrow(int index) => SetArrow(_arrowColors.ElementAtOrDefault(index) is { A: > 0 } color ? color : _arrowColors[0]);

    public void SetArrow(Color color) => _image.Color = color;
}
