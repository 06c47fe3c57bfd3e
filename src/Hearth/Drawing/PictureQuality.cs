namespace Hearth;

/// <summary>How much work the picture may be. Weaker machines get coarser shadows.</summary>
public enum PictureQuality
{
    Plain = 1,
    Good = 2,
    Best = 3,
}
