namespace Hearth.Desktop;

/// <summary>A drawn letter: white, so that it can take any colour, and where its image lies around the letter's foot.</summary>
readonly record struct LetterImage(AtlasImage Image, Vector2 Offset)
{
    internal bool IsEmpty => Image.Texture == 0;
}
