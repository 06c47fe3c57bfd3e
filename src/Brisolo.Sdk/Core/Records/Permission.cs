namespace Zt;

/// <summary>The answer to a request for permissions: status 0 means granted.</summary>
public sealed class Permission : JsonRecord
{
    public int requestCode;
    public int status = -1;
    public List<PermissionItem> list = [];
}
