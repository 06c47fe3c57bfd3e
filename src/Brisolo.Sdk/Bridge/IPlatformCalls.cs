namespace Zt;

/// <summary>
/// Takes calls by name. Each manager has one table of calls, a line for each, written as extensions of its interface.
/// The manager takes that interface too, so no call has to be written a second time only to pass it on.
/// </summary>
public interface IPlatformCalls
{
    void Send(string method, params object?[] args);

    T Ask<T>(string method, params object?[] args);
}
