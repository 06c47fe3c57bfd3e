namespace Hearth;

/// <summary>What came of one try to read a file or its copy.</summary>
sealed class Reading<T>
{
    internal Health Health { get; private init; }

    internal string Text { get; private init; } = "";

    internal T? Value { get; private init; }

    /// <summary>What is wrong with it, for the log.</summary>
    internal string Faults { get; private init; } = "";

    internal static Reading<T> Of(Func<string?> fetch, Func<string, T> read)
    {
        using var repairs = new Repairs();
        try
        {
            if (fetch() is not { } text)
                return new() { Health = Health.Missing, Faults = "It is missing." };
            return new() { Text = text, Value = read(text), Health = repairs.Health, Faults = repairs.ToString() };
        }
        catch (Exception failure)
        {
            return new()
            {
                Health = failure is IOException or UnauthorizedAccessException ? Health.Inaccessible : Health.Unreadable,
                Faults = failure.Message,
            };
        }
    }
}
