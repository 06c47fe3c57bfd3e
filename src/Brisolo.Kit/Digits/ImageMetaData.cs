namespace Vantrel.UI;

/// <summary>One glyph of a theme: where its picture is, and how it stands in a row.</summary>
public sealed record ImageMetaData(string CharacterImagePath = "")
{
    public Vector2 Pivot { get; init; } = new(0.5f, 0);

    public Vector2 Size { get; init; } = new(100);
}
