namespace Hearth;

/// <summary>The game's one log. It goes to standard error, so that standard output stays free for answers to scripts.</summary>
public static class Log
{
    /// <summary>Lines below this level are dropped.</summary>
    public static LogLevel Filter { get; set; } = LogLevel.Info;

    /// <summary>Every line that passed the filter, for tests and for screens that show faults.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Real errors since the game started; trace lines are none.</summary>
    public static int ErrorCount { get; private set; }

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    /// <summary>A mark that every log should have, although nothing is wrong. It never counts as an error.</summary>
    public static void Trace(string text) => Write(LogLevel.Trace, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>
    /// Logs a failure that the game survives: where it happened and what it says, and then the exception whole, with its
    /// type, its trace and whatever caused it.
    /// </summary>
    public static void Error(string where, Exception failure) => Error($"{where}{failure.Message}\n{failure}");

    internal static void Reset() => (Filter, ErrorCount) = (LogLevel.Info, 0);

    static void Write(LogLevel level, string text)
    {
        if (level < Filter && level != LogLevel.Trace)
            return;
        if (level == LogLevel.Error)
            ErrorCount++;
        Console.Error.WriteLine(text);
        Written?.Invoke(level, text);
    }
}
