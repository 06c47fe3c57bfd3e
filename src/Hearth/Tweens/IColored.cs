namespace Hearth;

/// <summary>Something with a colour that tweens can change: a picture, a text, a model.</summary>
public interface IColored
{
    Color Color { get; set; }
}
