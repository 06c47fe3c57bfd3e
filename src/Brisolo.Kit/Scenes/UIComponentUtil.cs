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

    /// <summary>A missing object is logged; one that only lacks the component is not.</summary>
    public static T? FindComponent<T>(SceneObject? self, string path)
        where T : Component
    {
        SceneObject? child = self.OrNull()?.Find(path);
        if (child == null)
            Log.Error($"[UIv2.UIComponentUtil.FindComponent<{typeof(T).Name}>] 오브젝트를 찾지 못했습니다. path: {path}");
        return child?.Get<T>();
    }

    public static T? FindComponent<T>(Component? self, string path)
        where T : Component => FindComponent<T>(self.OrNull()?.Object, path);
}
