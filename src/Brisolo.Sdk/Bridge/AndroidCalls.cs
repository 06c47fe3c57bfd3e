namespace Zt;

/// <summary>Turns each call into one call over the bridge.</summary>
public abstract class AndroidCalls : IPlatformCalls
{
    public void Send(string method, params object?[] args) => AndroidBridge.Instance.CallFun(method, args);

    public T Ask<T>(string method, params object?[] args) => AndroidBridge.Instance.CallFun<T>(method, args);
}
