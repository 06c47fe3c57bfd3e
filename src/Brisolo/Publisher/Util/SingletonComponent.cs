namespace Rv;

/// <summary>
/// A part of the publisher's layer, of which there is one. It is made when somebody first asks for it and outlives
/// all scenes; of two that stand in scenes, the first to wake stays.
/// </summary>
public abstract class SingletonComponent<T> : Component
    where T : SingletonComponent<T>, new()
{
    static T? _inst;

    public static T inst => _inst.Exists() ? _inst : new SceneObject(typeof(T).FullName!).Add<T>();

    protected override void OnWake()
    {
        if (!_inst.Exists())
        {
            _inst = (T)this;
            Object.KeepAcrossScenes();
        }

        foreach (T other in Scenes.FindAll<T>())
        {
            if (other != _inst)
                other.Object.Destroy();
        }
    }
}
