namespace Rv;

/// <summary>Those who hear of one kind of news about videos. One that fails keeps it from nobody else.</summary>
sealed class VideoListeners(string name)
{
    Action<string>? handlers;

    /// <param name="multi">The handler may stand in the list more than once.</param>
    public void Add(Action<string>? handler, bool multi) => handlers = (multi ? handlers : handlers - handler) + handler;

    public void Remove(Action<string> handler) => handlers -= handler;

    public void Clear() => handlers = null;

    public void Tell(string adName)
    {
        foreach (Action<string> handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                handler(adName);
            }
            catch (Exception failure)
            {
                Log.Error($"{name} EXCPTION : ", failure);
            }
        }
    }
}
