using Vantrel.Util;

namespace Vantrel.UI;

/// <summary>A component that owns the pool for one kind of interface piece. Its owner sets it up, then calls <see cref="Init"/>.</summary>
public abstract class BaseObjectPool<T, TEnum> : Component
    where T : Component
    where TEnum : struct, Enum
{
    T? _templateTarget;
    SceneObject? _parent;
    int _createCount;

    /// <summary>The kind that it serves.</summary>
    public TEnum EumType { get; private set; }

    protected ObjectPool<T>? Pool { get; private set; }

    public virtual void SetTemplateTarget(T template) => _templateTarget = template;

    /// <summary>Where the pieces lie; without it, below the pool itself.</summary>
    public void SetParent(SceneObject parent) => _parent = parent;

    public void SetCapacity(int capacity) => _createCount = capacity;

    public void SetEnumType(TEnum enumType) => EumType = enumType;

    /// <summary>Makes the pool, once.</summary>
    public virtual void Init()
    {
        if (Pool != null)
            return;
        if (!_templateTarget.Exists())
        {
            Log.Error("BaseObjectPool Init Error, _templateTarget is null");
            return;
        }

        Pool = new ObjectPool<T>(_templateTarget, _parent ?? Object, _createCount);
        OnInit();
        _templateTarget = null;
    }

    /// <summary>A full pool grows.</summary>
    public T? Get()
    {
        if (Pool == null)
            Log.Error("_pool is null");
        return Pool?.Get(increaseCapacity: true);
    }

    public void Return(T item) => Pool?.Return(item);

    public void ReturnAll() => Pool?.ReturnAll();

    public void Clear() => Pool?.Clear(trimExcess: false);

    public void Release()
    {
        _parent = null;
        Clear();
    }

    protected abstract void OnInit();
}
