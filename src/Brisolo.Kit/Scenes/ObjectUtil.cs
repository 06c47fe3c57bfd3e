namespace Vantrel.Util;

/// <summary>Objects made from templates, by whoever needs one more of a kind.</summary>
public static class ObjectUtil
{
    /// <summary>A copy of the object that carries this component, at the origin of its parent; gives the copy's component.</summary>
    public static T? Instantiate<T>(T prefab, SceneObject? parent = null)
        where T : Component
    {
        SceneObject copy = prefab.Object.Clone(parent);
        copy.LocalPosition = Vector3.Zero;
        copy.LocalScale = Vector3.One;
        copy.LocalRotation = Quaternion.Identity;
        return Find<T>(copy);
    }

    /// <summary>The object whose template lies at the path. Null, and nothing logged, when there is none.</summary>
    public static T? LoadAndInstantiate<T>(string path, SceneObject? parent = null)
        where T : Component => Assets.Find<Template>(path) is { } build ? Find<T>(build(parent)) : null;

    static T? Find<T>(SceneObject made)
        where T : Component
    {
        T? component = made.Get<T>();
        if (component == null)
            Log.Error($"[ObjectUtil.Instantiate] 해당 컴포넌트를 찾을 수 없습니다. type: {typeof(T).FullName}");
        return component;
    }
}
