namespace Brisolo.Scripting;

/// <summary>What the plain player does in a window that he knows.</summary>
/// <param name="Window">Its name, as it stands in the state's "popups".</param>
/// <param name="Choose">Picks one of the controls that can be pressed now, or none to wait.</param>
public sealed record WindowHabit(string Window, Func<List<SceneObject>, SceneObject?> Choose)
{
    /// <summary>He presses the first of these that he can.</summary>
    public WindowHabit(string window, params string[] buttons)
        : this(window, controls => buttons.Select(name => controls.Find(control => control.Name == name)).FirstOrDefault(static found => found != null))
    {
    }
}
