namespace Vantrel.UI.Util;

/// <summary>Lets the pattern of the tiled image on its object drift.</summary>
public sealed class FlowingRawImage : Component
{
    Image? _rawImage;

    /// <summary>Tiles a second, see <see cref="Image.TileShift"/>.</summary>
    public Vector2 FlowingSpeed { get; set; } = new(-0.1f, 0.1f);

    protected override void OnStart() => _rawImage = Object.Get<Image>();

    protected override void OnFrame()
    {
        // Whole tiles look like none, and would add up until the shift is too coarse for a frame.
        if (_rawImage != null)
            _rawImage.TileShift += (FlowingSpeed * Clock.Delta) - Vector2.Truncate(_rawImage.TileShift);
    }
}
