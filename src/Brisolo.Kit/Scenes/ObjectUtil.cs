namespace Vantrel.Util;

/// <summary>Objects made from templates, by whoever needs one more of a kind. Places, sizes and turns count from the parent.</summary>
public static class ObjectUtil
{
    /// <summary>A copy of the object. Where nothing else is said it stands at its parent's origin, unscaled and unturned.</summary>
    public static SceneObject? Instantiate(
        SceneObject? prefab, SceneObject? parent = null, Vector3 pos = default, Vector3? scale = null, Quaternion? rot = null)
    {
        if (prefab.Exists())
            return Place(prefab.Clone(parent), pos, scale ?? Vector3.One, rot ?? Quaternion.Identity);
        Log.Error("[ObjectUtil.Instantiate] 프리팹을 찾을 수 없습니다.");
        return null;
    }

    /// <summary>The same, and gives the copy's component. A copy that has none stays in the scene.</summary>
    public static T? Instantiate<T>(SceneObject? prefab, SceneObject? parent = null, Vector3 pos = default, Vector3? scale = null, Quaternion? rot = null)
        where T : Component
    {
        if (Instantiate(prefab, parent, pos, scale, rot) is { } copy)
            return Find<T>(copy);
        Log.Error($"[ObjectUtil.Instantiate] 오브젝트 생성에 실패했습니다. type: {typeof(T).FullName}");
        return null;
    }

    public static T? Instantiate<T>(T prefab, SceneObject? parent = null, Vector3 pos = default, Vector3? scale = null, Quaternion? rot = null)
        where T : Component => Instantiate<T>(prefab.Object, parent, pos, scale, rot);

    /// <summary>
    /// The object whose template lies at the path; null, and nothing logged, when there is none. A template places its object
    /// itself, and that holds where nothing else is said.
    /// </summary>
    public static T? LoadAndInstantiate<T>(string path, SceneObject? parent = null, Vector3? pos = null, Vector3? scale = null, Quaternion? rot = null)
        where T : Component => Assets.Find<Template>(path) is { } build ? Find<T>(Place(build(parent), pos, scale, rot)) : null;

    /// <summary>A copy of what the <see cref="PrefabLoader"/> has under that id.</summary>
    public static T? LoadAndInstantiate<T>(int key, SceneObject? parent = null, Vector3 pos = default, Vector3? scale = null, Quaternion? rot = null)
        where T : Component => PrefabLoader.Instance.GetPrefab<T>(key) is { } prefab ? Instantiate(prefab, parent, pos, scale, rot) : null;

    public static void SafeDestroy(Component? component) => component.OrNull()?.Object.Destroy();

    public static void ChangeLayerWithAllChilds(SceneObject? thing, int layer)
    {
        if (!thing.Exists())
            return;
        thing.Layer = layer;
        foreach (SceneObject child in thing.Children)
            ChangeLayerWithAllChilds(child, layer);
    }

    static SceneObject Place(SceneObject thing, Vector3? pos, Vector3? scale, Quaternion? rot)
    {
        if (pos != null)
            thing.LocalPosition = pos.Value;
        if (scale != null)
            thing.LocalScale = scale.Value;
        if (rot != null)
            thing.LocalRotation = rot.Value;
        return thing;
    }

    static T? Find<T>(SceneObject made)
        where T : Component
    {
        T? component = made.Get<T>();
        if (component == null)
            Log.Error($"[ObjectUtil.Instantiate] 해당 컴포넌트를 찾을 수 없습니다. type: {typeof(T).FullName}");
        return component;
    }
}
