namespace Zt.Extend;

/// <summary>A plain object of which there is one, made when it is first asked for.</summary>
public abstract class Singleton<T>
    where T : Singleton<T>, new()
{
    static readonly Lock mLock = new();
    static T? mInstance;

    /// <summary>When making it fails, nothing is kept, and the next request tries again.</summary>
    public static T Instance
    {
        get
        {
            lock (mLock)
                return mInstance ??= CreateSingleton();
        }
    }

    /// <summary>Forgets it: the next request makes a new one.</summary>
    public static void Dispose() => mInstance = null;

    protected virtual void OnSingletonInit()
    {
    }

    static T CreateSingleton()
    {
        var made = new T();
        made.OnSingletonInit();
        return made;
    }
}
