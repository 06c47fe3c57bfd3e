/*
 * Puts a word for the step before a function's log lines and passes them to the class printer,
 * which adds the names and drops them while it is switched off. Without a parent, lines vanish
 * silently.
 */
namespace Vantrel.Util;

/// <summary>The log lines of one function: plain ones, and the steps it goes through.</summary>
public sealed class FuncLogPrinter(LogClassPrinter? parent, string funcName)
{
    public string FuncName { get; } = funcName;

    public void Begin(string? log = null) => Log("BEGIN", log);

    public void End(string? log = null) => Log("END", log);

    public void Stop(string? log = null) => Log("STOP", log);

    public void Proc(string? log = null) => Log("PROC", log);

    public void Call(string callFuncName, string? log = null) => Log("CALL | " + callFuncName, log);

    public void Callback(string callFuncName, string? log = null) => Log("CALLBACK | " + callFuncName, log);

    /// <summary>
    /// Begin("x") logs "BEGIN | x"; null or empty text leaves the type alone, without a bar.
    /// </summary>
    public void Log(string? type, string? log) => Log(string.IsNullOrEmpty(log) ? type ?? "" : $"{type} | {log}");

    public void Log(string log) => parent?.Log(FuncName, log);

    public void Warning(string log) => parent?.Warning(FuncName, log);

    public void Error(string log) => parent?.Error(FuncName, log);
}
