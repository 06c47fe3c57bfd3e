namespace Rv;

/// <summary>A plain object of the publisher's layer, of which there is one. Its constructor may be private.</summary>
public abstract class Singleton<T>
    where T : Singleton<T>
{
    static readonly Lazy<T> _inst = new(static () => (T)Activator.CreateInstance(typeof(T), nonPublic: true)!);

    public static T inst => _inst.Value;
}
