namespace Zt;

/// <summary>The other side of the bridge, and its way back into the game.</summary>
public static class Java
{
    /// <summary>The SDK begins anew and forgets what it knew of the side before.</summary>
    internal static event Action? Connected;

    public static IJavaSide Side { get; private set; } = new StandIn();

    public static void Connect(IJavaSide side)
    {
        Side = side;
        AndroidBridge.Dispose();
        Connected?.Invoke();
    }

    /// <summary>Has a method of the manager on the named object called with one text, in a later frame.</summary>
    public static void SendMessage(string objectName, string method, string text) => Mailbox.Post(objectName, method, text);
}
