namespace Zt;

/// <summary>When a notification is due.</summary>
public sealed class PushPolicy : JsonRecord
{
    public string start_time = "";
}
