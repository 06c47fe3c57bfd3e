using Hearth;

namespace Brisolo.Desktop;

/// <summary>What the program was told on its command line.</summary>
sealed record Arguments
{
    public GameOptions Game { get; private init; } = new() { DataFolder = Storage.PlayerFolder("Brisolo") };

    public bool AsksForHelp { get; private init; }

    public bool IsHeadless { get; private init; }

    /// <summary>The script's file, or "-" for standard input.</summary>
    public string? Script { get; private init; }

    /// <summary>The picture to write with everything that can be seen in the game, instead of playing.</summary>
    public string? Gallery { get; private init; }

    /// <summary>What the names of the things in the gallery must contain.</summary>
    public string GalleryText { get; private init; } = "";

    /// <summary>The window's size in pixels; when nothing is said, it takes the shape of the screen.</summary>
    public (int Width, int Height)? Size { get; private init; }

    public static Arguments Read(string[] words)
    {
        var read = new Arguments();
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            read = word switch
            {
                "--help" => read with { AsksForHelp = true },
                "--headless" => read with { IsHeadless = true },
                "--script" => read with { Script = Next("the script's file") },
                "--data" => read with { Game = read.Game with { DataFolder = Next("a folder for the saves") } },
                "--size" => read with { Size = ReadSize(Next("a size like 720x1280")) },
                "--seed" or "--date" or "--set" or "--switch" => read with { Game = read.Game.With(word, Next("a value")) },
                "--gallery" => read with { Gallery = Next("a file for the picture"), GalleryText = NextIfAny() },
                _ => throw new ArgumentException($"Unknown argument \"{word}\"."),
            };

            string Next(string what) => NextIfAny() is { Length: > 0 } value ? value : throw new ArgumentException($"{word} needs {what} after it.");
            string NextIfAny() => i + 1 < words.Length && !words[i + 1].StartsWith("--", StringComparison.Ordinal) ? words[++i] : "";
        }

        return read;
    }

    public TextReader? OpenScript()
    {
        try
        {
            return Script switch
            {
                null => null,
                "-" => new StreamReader(Console.OpenStandardInput()),     // Console.In can't be closed while somebody waits for a line
                _ => File.OpenText(Script),
            };
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            throw new ArgumentException($"The script can't be read: {failure.Message}");
        }
    }

    static (int Width, int Height) ReadSize(string text)
    {
        string[] sides = text.Split('x');
        return sides.Length == 2 && int.TryParse(sides[0], out int width) && int.TryParse(sides[1], out int height)
            && width is >= 100 and <= 8000 && height is >= 100 and <= 8000
            ? (width, height)
            : throw new ArgumentException($"The size is written like 720x1280, not \"{text}\".");
    }
}
