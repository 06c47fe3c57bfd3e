namespace Vantrel.Util;

/// <summary>One line of the <see cref="ScreenLogPrinter"/>.</summary>
public interface IPrinterHandler
{
    string Key { get; }

    string Log { get; set; }
}
