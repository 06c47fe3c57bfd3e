namespace Brisolo;

/// <summary>A part of the scene of which there is one. It is found when somebody first asks for it, never made.</summary>
public abstract class Singleton<T> : Component
    where T : Singleton<T>
{
    static T? instance;

    public static T? Instance => instance.Exists() ? instance : instance = Scenes.Find<T>();
}
