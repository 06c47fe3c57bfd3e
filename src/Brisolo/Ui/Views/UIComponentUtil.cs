namespace Vantrel.UIv2;

/// <summary>Finds the parts of a view by their path.</summary>
public static class UIComponentUtil
{
    /// <summary>Null when there is nothing at the path, whose steps are separated by slashes.</summary>
    public static SceneObject? FindChild(SceneObject? self, string path)
    {
        if (self.Exists())
            return self.Find(path);
        Log.Error("[UIv2.UIComponentUtil.FindChild] self 파라메터가 null 입니다.");
        return null;
    }
}
