namespace Zt;

/// <summary>One permission that was asked for, and the answer.</summary>
public sealed class PermissionItem : JsonRecord
{
    public string permission = "";
    public int grantResult = -1;
}
