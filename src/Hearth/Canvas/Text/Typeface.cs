using System.Text;

namespace Hearth;

/// <summary>Which of the computer's fonts a text is drawn with. Letters that it lacks come from any other.</summary>
public sealed class Typeface(string name, char sample)
{
    /// <summary>For labels that have none of their own, and for letters in pictures.</summary>
    public static Typeface Default { get; set; } = new("Latin", 'a');

    public string Name => name;

    /// <summary>A font that lacks this letter will not do.</summary>
    public Rune Sample => new(sample);

    /// <summary>The first that is installed is taken.</summary>
    public string[] Families { get; init; } = [];

    /// <summary>Tags such as "zh-Hant", the best first: the same letter is written differently from country to country.</summary>
    public string[] Languages { get; init; } = [];

    /// <summary>What the player is told to do on a computer that has no such font.</summary>
    public string Advice { get; init; } = "";
}
