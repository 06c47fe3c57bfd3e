namespace Hearth;

/// <summary>Whose save lies in a file's place. Of a file and its copy the greater one counts.</summary>
enum Owner
{
    ThisGame,

    /// <summary>The file can't be read now: a program holds it. Nothing may take its place before it was seen.</summary>
    Unknown,

    /// <summary>It makes no sense: it is damaged, or somebody has written only half of it yet.</summary>
    Nobody,

    /// <summary>Somebody has played on, as on a second computer.</summary>
    AnotherGame,
}
