namespace Vantrel.Util;

/// <summary>A pooled item that wants to be told when it is made, taken, returned and destroyed.</summary>
public interface IPoolObject
{
    IPoolBase? OwnPool { get; set; }

    void OnGenerate() { }

    void OnGet() { }

    void OnReturn() { }

    void OnTerminate() { }
}
