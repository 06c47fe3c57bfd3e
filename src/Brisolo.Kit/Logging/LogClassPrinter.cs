namespace Vantrel.Util;

/// <summary>Writes a class's lines to the log, each with the class and the function it comes from.</summary>
public sealed class LogClassPrinter(string className, string colorHex)
{
    const string VantrelSign = "Vantrel";

    readonly Dictionary<string, FuncLogPrinter> _funcPrinterSet = [];

    public string ClassName { get; } = className;

    public string ColorHex { get; } = colorHex.StartsWith('#') ? colorHex : "#" + colorHex;

    /// <summary>Switched off, the class and all its functions keep silent.</summary>
    public bool Enable { get; set; } = true;

    public FuncLogPrinter GetFuncPrinter(string funcName)
    {
        if (!_funcPrinterSet.TryGetValue(funcName, out FuncLogPrinter? printer))
            _funcPrinterSet[funcName] = printer = new FuncLogPrinter(this, funcName);
        return printer;
    }

    public void Log(string funcName, string log) => Write(Hearth.Log.Info, funcName, log);

    public void Warning(string funcName, string log) => Write(Hearth.Log.Warning, funcName, log);

    public void Error(string funcName, string log) => Write(Hearth.Log.Error, funcName, log);

    void Write(Action<string> write, string funcName, string log)
    {
        if (Enable)
            write($"[{VantrelSign}.{ClassName}.{funcName}] {log}");
    }
}
