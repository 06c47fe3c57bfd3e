namespace Zt;

/// <summary>A notification, with whatever the game wants back when it is tapped.</summary>
public sealed class PushBody : JsonRecord
{
    public Msg msg = new();
    public Dictionary<string, string> extra = [];
}
