namespace Hearth;

/// <summary>How much a line in the log matters.</summary>
public enum LogLevel
{
    Info,
    Warning,

    /// <summary>Harmless, but written to every log like an error.</summary>
    Trace,
    Error,
}
