/*
 * PushBody starts with one of these, its texts empty.
 */
namespace Zt;

/// <summary>What a notification shows.</summary>
public sealed class Msg : JsonRecord
{
    public string title = "";
    public string subtitle = "";
    public string body = "";
    public string img = "";
}
