namespace Hearth;

/// <summary>How much a line in the log matters.</summary>
public enum LogLevel
{
    Info,
    Warning,
    Error,
}
