namespace Brisolo.Content;

/// <summary>A station at a grade: 0 builds it, each further one is an upgrade.</summary>
public readonly record struct Purchase(string Station, int Grade)
{
    public bool IsUpgrade => Grade > 0;

    /// <summary>Reads a list such as "Counter1+1 Plot1".</summary>
    public static Purchase[] In(string list) => [.. list.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Parse)];

    public override string ToString() => IsUpgrade ? $"{Station}+{Grade}" : Station;

    static Purchase Parse(string text) => text.Split('+') is [var station, var grade] ? new(station, int.Parse(grade)) : new(text, 0);
}
